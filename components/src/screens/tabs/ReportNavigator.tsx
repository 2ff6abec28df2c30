import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { ScreenWithBlur } from '@components/kit/screens';
import { TitleLarge } from '@components/kit/text';
import { ROUTE_REPORT } from '@core/constants/ReportRoutes';

const Stack = createNativeStackNavigator();

function ReportScreen() {
  const { t } = useTranslation();
  return (
    <ScreenWithBlur>
      <TitleLarge>{t('menu.reports')}</TitleLarge>
    </ScreenWithBlur>
  );
}

export const ReportNavigator = () => (
  <Stack.Navigator screenOptions={defaultStackNavigationOptions}>
    <Stack.Screen name={ROUTE_REPORT} component={ReportScreen} options={{ headerLeft: () => null }} />
  </Stack.Navigator>
);
