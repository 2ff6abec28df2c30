import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { CalculatorScreen } from '@components/screens/calculator/CalculatorScreen';
import { FeedbackDoneScreen } from '@components/screens/feedback/FeedbackDoneScreen';
import { FeedbackScreen } from '@components/screens/feedback/FeedbackScreen';
import { AssetClassDetailScreen } from '@components/screens/portfolio/AssetClassDetailScreen';
import { PortfolioScreen } from '@components/screens/portfolio/PortfolioScreen';
import { PurchaseLotsScreen } from '@components/screens/portfolio/PurchaseLotsScreen';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import { ROUTE_CALCULATOR } from '@core/constants/AppRoutes';
import { ROUTE_FEEDBACK, ROUTE_FEEDBACK_DONE } from '@core/constants/HomeRoutes';
import {
  ROUTE_PORTFOLIO,
  ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL,
  ROUTE_PURCHASE_LOTS,
  ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL,
} from '@core/constants/PortfolioRoutes';
import { feedbackDoneOptions } from './feedbackDoneOptions';

export { getPortfolioTabBarVisibility } from './portfolioTabBar';

const Stack = createNativeStackNavigator();

export function PortfolioNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={defaultStackNavigationOptions}>
      <Stack.Screen name={ROUTE_PORTFOLIO} component={PortfolioScreen} options={{ headerLeft: () => null }} />
      <Stack.Screen name={ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL} component={AssetClassDetailScreen} />
      <Stack.Screen
        name={ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL}
        component={ContractUnsuccessfullScreen}
      />
      <Stack.Screen name={ROUTE_PURCHASE_LOTS} component={PurchaseLotsScreen} />
      <Stack.Screen name={ROUTE_FEEDBACK} component={FeedbackScreen} />
      <Stack.Screen
        name={ROUTE_FEEDBACK_DONE}
        component={FeedbackDoneScreen}
        options={feedbackDoneOptions(t)}
      />
      <Stack.Screen name={ROUTE_CALCULATOR} component={CalculatorScreen} />
    </Stack.Navigator>
  );
}
