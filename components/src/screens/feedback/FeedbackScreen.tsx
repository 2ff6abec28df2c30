import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { BlurNavigationContent, Screen } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { ROUTE_FEEDBACK_DONE } from '@core/constants/HomeRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { FeedbackForm } from './FeedbackForm';

export function FeedbackScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const screen = useScreenNavigation();
  useLayoutEffect(() => screen.setOptions({ title: t('feedback.form') }), [screen, t]);

  return (
    <Screen>
      <UiKeyboardAwareScrollView>
        <BlurNavigationContent>
          <PaddingHorizontal>
            <FeedbackForm question={t('feedback.question')} onSuccess={() => navigate(ROUTE_FEEDBACK_DONE)} />
          </PaddingHorizontal>
        </BlurNavigationContent>
      </UiKeyboardAwareScrollView>
    </Screen>
  );
}
