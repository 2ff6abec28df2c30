/*
 * Offers two ways out of the warning. Stopping goes through a confirmation and then leads to the
 * profile or the welcome screen; returning leads to the first ESG question and clears the ESG
 * answers. Whether the modal is open is local state, while the kind of visit and the answers live
 * in questionStore.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { ButtonAction } from '@components/kit/buttons';
import { BlurNavigationContent, Screen, ScreenWithPadding } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { Paragraph, Title } from '@components/kit/text';
import { ROUTE_WELCOME } from '@core/constants/AppRoutes';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { QUESTION_ESG_START } from '@core/questionnaire/questionIds';
import { questionStore } from '@core/stores/questionStore';
import { ConfirmLeaveOnboardingModal } from './ConfirmLeaveOnboardingModal';
import { MessageSupportLink } from './MessageSupportLink';

/** No product on offer meets the person's demands for sustainability: they change them, or stop here. */
export const EsgSuitabilityWarningScreen = observer(function EsgSuitabilityWarningScreen() {
  const { t } = useTranslation();
  const [isLeaving, setLeaving] = useState(false);
  // Read during render inside an observer, so leave works with the current value.
  const { isContractUpdate } = questionStore;

  // Runs after the confirmation. Somebody who updates a contract goes to the profile, and a
  // newcomer to the welcome screen. The ESG answers are not cleared on this way out.
  const leave = () => {
    NavigationService.navigate(isContractUpdate ? ROUTE_PROFILE : ROUTE_WELCOME);
    // Navigating does not reset local state: without this the modal would still be open if this
    // screen stayed mounted and came into view again.
    setLeaving(false);
  };

  // Needs no confirmation, as the person stays in the questions. The move to the first ESG
  // question is requested before the answers are emptied, so they are not cleared ahead of the
  // navigation.
  const startAgain = () => {
    Analytics.event('Onboarding', 'Esg info back');
    NavigationService.navigate(QUESTION_ESG_START);
    questionStore.resetEsgQuestions();
  };

  return (
    <Screen>
      <UiKeyboardAwareScrollView extraScrollHeight={50}>
        <BlurNavigationContent>
          <ScreenWithPadding>
            <EsgSuitabilityWarningContent />
            <ButtonAction
              type="secondary"
              title={t('button.stop')}
              onPress={() => setLeaving(true)}
              containerStyle={{ marginBottom: 0 }}
            />
            <ButtonAction title={t('button.return-to-questions')} onPress={startAgain} />
            <ConfirmLeaveOnboardingModal visible={isLeaving} onYes={leave} onNo={() => setLeaving(false)} />
          </ScreenWithPadding>
        </BlurNavigationContent>
      </UiKeyboardAwareScrollView>
    </Screen>
  );
});

/**
 * The second paragraph shares its text with the warning about daily importance, so a change to
 * that translation shows in both places.
 */
function EsgSuitabilityWarningContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('questions.esg-suitability-warning-title')}</Title>
      <Paragraph>{t('questions.esg-suitability-warning-text1')}</Paragraph>
      <Paragraph style={{ marginBottom: 0 }}>{t('questions.daily-importance-text2')}</Paragraph>
      <MessageSupportLink />
    </>
  );
}
