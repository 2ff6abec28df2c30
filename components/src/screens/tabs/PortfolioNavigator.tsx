import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { ScreenWithBlur } from '@components/kit/screens';
import { TitleLarge } from '@components/kit/text';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import { ROUTE_PORTFOLIO, ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL } from '@core/constants/PortfolioRoutes';

export { getPortfolioTabBarVisibility } from './portfolioTabBar';

const Stack = createNativeStackNavigator();

function PortfolioScreen() {
  const { t } = useTranslation();
  return (
    <ScreenWithBlur>
      <TitleLarge>{t('menu.portfolio')}</TitleLarge>
    </ScreenWithBlur>
  );
}

export const PortfolioNavigator = () => (
  <Stack.Navigator screenOptions={defaultStackNavigationOptions}>
    <Stack.Screen name={ROUTE_PORTFOLIO} component={PortfolioScreen} options={{ headerLeft: () => null }} />
    <Stack.Screen name={ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL} component={ContractUnsuccessfullScreen} />
  </Stack.Navigator>
);
