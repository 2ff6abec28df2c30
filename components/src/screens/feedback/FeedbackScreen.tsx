/*
 * Wraps the feedback form in a full screen that scrolls around the keyboard, and opens the screen
 * with the thanks once the answer has been sent.
 */
import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { BlurNavigationContent, Screen } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { ROUTE_FEEDBACK_DONE } from '@core/constants/HomeRoutes';
import { FeedbackForm } from './FeedbackForm';

export function FeedbackScreen() {
  const { t } = useTranslation();
  const steps = useFlowSteps();
  const screen = useScreenNavigation();
  // A layout effect sets the header title before the screen is painted, so no other title shows
  // first. Because t is a dependency, the title is set again when the language changes.
  useLayoutEffect(() => screen.setOptions({ title: t('feedback.form') }), [screen, t]);

  return (
    <Screen>
      <UiKeyboardAwareScrollView>
        <BlurNavigationContent>
          <PaddingHorizontal>
            <FeedbackForm
              question={t('feedback.question')}
              onSuccess={() => steps.open(ROUTE_FEEDBACK_DONE)}
            />
          </PaddingHorizontal>
        </BlurNavigationContent>
      </UiKeyboardAwareScrollView>
    </Screen>
  );
}
