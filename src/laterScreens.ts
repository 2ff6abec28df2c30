// Every root screen but the first ones. They load as one piece: what several pieces have in common would have to come
// with the start. Each module still runs when its screen is first opened.
export { ChangePasswordScreen } from '@components/screens/signin/ChangePasswordScreen';
export { CustomerNotFoundScreen } from '@components/screens/signin/CustomerNotFoundScreen';
export { TwoFactorNavigator } from '@components/screens/signin/TwoFactorNavigator';
export { AppTabNavigator } from '@components/screens/tabs/AppTabNavigator';
export { QuestionNavigator } from '@components/screens/tabs/QuestionNavigator';
