/*
 * Shows the explanation as a title, five paragraphs and one button. Pressing the button records an
 * analytics event, stores the answer that the person knows discretionary asset management, and
 * moves to the route that follows that question. The question is thus answered here without its
 * options being shown.
 */
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { WarningContainer } from '@components/kit/borderContainers';
import { UiButton } from '@components/kit/buttons';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { NavigationService } from '@core/navigation/navigationService';
import { ProductKnowledgeOption } from '@core/questionnaire/answerOptions';
import { QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY } from '@core/questionnaire/questionIds';
import { nextQuestionRoute } from '@core/questionnaire/questionRouting';
import { questionStore } from '@core/stores/questionStore';

/**
 * Shown in this order. The constant assertion keeps the keys as literal types, so that they can be
 * checked as translation keys and not just as strings.
 */
const paragraphs = [
  'questions.asset-management-info-text1',
  'questions.asset-management-info-text2',
  'questions.asset-management-info-text3',
  'questions.asset-management-info-text4',
  'questions.asset-management-info-text5',
] as const;

/** Explains what the service is. Who has read it knows the service, and goes on. */
export function AssetManagementInfo() {
  const { t } = useTranslation();
  const confirm = () => {
    Analytics.event('Onboarding', 'AssetManagementInfo', 'Yes');
    // Stored before the next route is looked up, so that a route which depends on the answers
    // would find this one in place.
    questionStore.setAnswer(
      QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY,
      ProductKnowledgeOption.Knows,
    );
    const next = nextQuestionRoute(QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY);
    // Without a following route the person stays on this screen, with the answer stored.
    if (next) NavigationService.navigate(next);
  };
  return (
    <WarningContainer>
      <TextDefault type="h5" accessibilityRole="header" style={{ marginBottom: Spacing.S16 }}>
        {t('questions.asset-management-info-title')}
      </TextDefault>
      {paragraphs.map((key) => (
        <TextDefault key={key} style={{ marginBottom: Spacing.S16 }}>
          {t(key)}
        </TextDefault>
      ))}
      <UiButton
        title={t('button.yes-continue')}
        onPress={confirm}
        containerStyle={{ marginTop: Spacing.S16 }}
      />
    </WarningContainer>
  );
}
