import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { screenLayout } from '@components/screens/app/screenLayout';
import { portfolioRoutes } from './portfolioRoutes';

export { getPortfolioTabBarVisibility } from './portfolioTabBar';

const Stack = createNativeStackNavigator();

export function PortfolioNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={defaultStackNavigationOptions} screenLayout={screenLayout}>
      {portfolioRoutes.map(({ name, screen, preset, title, adjustments }) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={screen}
          options={{ ...preset?.(t), ...(title && { title: t(title) }), ...adjustments }}
        />
      ))}
    </Stack.Navigator>
  );
}
