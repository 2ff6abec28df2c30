/*
 * Tells the person why the service may not suit them and offers a way to contact customer service.
 * The one way on is the button, which records an event and leads back to the question about daily
 * importance, where the answer can be changed.
 */
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph, Title } from '@components/kit/text';
import { NavigationService } from '@core/navigation/navigationService';
import { QUESTION_DAILY_IMPORTANCE } from '@core/questionnaire/questionIds';
import { MessageSupportLink } from './MessageSupportLink';

/** The service may not suit a person whose daily living depends on the money. */
export function DailyImportanceInfo() {
  const { t } = useTranslation();
  // Names the question as its target instead of going one step back, so it does not depend on
  // which screen led here.
  const goBack = () => {
    Analytics.event('Onboarding', 'Daily importance info back');
    NavigationService.navigate(QUESTION_DAILY_IMPORTANCE);
  };
  return (
    <>
      <QuestionContainer>
        <DailyImportanceContent />
      </QuestionContainer>
      <ButtonAbsolute title={t('button.return')} onPress={goBack} />
    </>
  );
}

/**
 * The last paragraph drops its bottom margin because the support link belongs right below it.
 */
function DailyImportanceContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('questions.daily-importance-title')}</Title>
      <Paragraph>{t('questions.daily-importance-text1')}</Paragraph>
      <Paragraph style={{ marginBottom: 0 }}>{t('questions.daily-importance-text2')}</Paragraph>
      <MessageSupportLink />
    </>
  );
}
