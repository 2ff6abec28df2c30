import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { TFunction } from 'i18next';
import { CloseTo2StepsBack } from '@components/screens/app/CloseButtons';

/** What was sent cannot be gone back to: the one way out closes the form as well. */
export const feedbackDoneOptions = (t: TFunction): NativeStackNavigationOptions => ({
  title: t('feedback.form'),
  headerLeft: () => null,
  headerRight: () => <CloseTo2StepsBack />,
  gestureEnabled: false,
});
