/*
 * Shows a picture with a title and a text, and a button that leads on. Nothing is asked, stored or
 * loaded here; which screen follows is left to openNextQuestion, which gets this screen's own
 * route as the starting point.
 */
import { useTranslation } from 'react-i18next';
import { pictures } from '@assets/pictures';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { IntroImage } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { ROUTE_QUESTION_INTRO } from '@core/constants/QuestionRoutes';

/** Stands between the first proposal and the questions that the final one is built on. */
export function QuestionIntroScreen() {
  // The button is a sibling of the container rather than a part of its content, and withNextButton
  // tells the container that it is there.
  const { t } = useTranslation();
  return (
    <>
      <QuestionContainer withNextButton>
        <QuestionIntroContent />
      </QuestionContainer>
      <ButtonAbsolute title={t('button.continue')} onPress={() => openNextQuestion(ROUTE_QUESTION_INTRO)} />
    </>
  );
}

/**
 * Holds only what is looked at, so the texts can change without touching the way on.
 */
function QuestionIntroContent() {
  const { t } = useTranslation();
  return (
    <>
      <IntroImage image={pictures.questionStart} />
      <Title style={{ marginTop: Spacing.S32, marginBottom: Spacing.S8 }}>{t('questions.start.title')}</Title>
      <Paragraph>{t('questions.start.description')}</Paragraph>
    </>
  );
}
