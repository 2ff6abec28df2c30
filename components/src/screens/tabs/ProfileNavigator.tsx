import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { ProfileScreen } from '@components/screens/profile/ProfileScreen';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import { ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL } from '@core/constants/PortfolioRoutes';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';

const Stack = createNativeStackNavigator();

/** Every other screen of the tab is a step of a flow. */
export const getProfileTabBarVisibility = (route = '') => route === '' || route === ROUTE_PROFILE;

export const ProfileNavigator = () => (
  <Stack.Navigator screenOptions={defaultStackNavigationOptions}>
    <Stack.Screen name={ROUTE_PROFILE} component={ProfileScreen} options={{ headerLeft: () => null }} />
    <Stack.Screen name={ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL} component={ContractUnsuccessfullScreen} />
  </Stack.Navigator>
);
