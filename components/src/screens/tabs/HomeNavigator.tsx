import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { ScreenWithBlur } from '@components/kit/screens';
import { TitleLarge } from '@components/kit/text';
import { ROUTE_FEEDBACK, ROUTE_FEEDBACK_DONE, ROUTE_HOME } from '@core/constants/HomeRoutes';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { appStore } from '@core/stores/appStore';

const Stack = createNativeStackNavigator();

const withoutTabBar: readonly string[] = [ROUTE_FEEDBACK, ROUTE_FEEDBACK_DONE];

export const getHomeTabBarVisibility = (route = '') => !withoutTabBar.includes(route);

const HomeScreen = () => (
  <ScreenWithBlur>
    <TitleLarge>{appStore.customerFirstName}</TitleLarge>
    <TitleLarge>{formatCurrency(appStore.portfolioMarketValue)}</TitleLarge>
  </ScreenWithBlur>
);

export const HomeNavigator = () => (
  <Stack.Navigator screenOptions={defaultStackNavigationOptions}>
    <Stack.Screen name={ROUTE_HOME} component={HomeScreen} options={{ headerShown: false }} />
  </Stack.Navigator>
);
