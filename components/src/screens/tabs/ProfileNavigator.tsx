import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { screenLayout } from '@components/screens/app/screenLayout';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { profileRoutes } from './profileRoutes';

const Stack = createNativeStackNavigator();

/** Every other screen of the tab is a step of a flow. */
export const getProfileTabBarVisibility = (route = '') => route === '' || route === ROUTE_PROFILE;

export function ProfileNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={defaultStackNavigationOptions} screenLayout={screenLayout}>
      {profileRoutes.map(({ name, screen, preset, title, adjustments }) => (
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
