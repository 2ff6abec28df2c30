import { StatusBar } from 'expo-status-bar';
import { observer } from 'mobx-react-lite';
import { useColorScheme, View } from 'react-native';
import { isAndroid } from '@core/platform/platformFlags';
import { appStore } from '@core/stores/appStore';
import { onBackground, onForeground } from './appChecks';
import { AppNavigator } from './AppNavigator';
import { MaintenanceScreen } from './MaintenanceScreen';
import { UpdateAppStoreModal, UpdateModal } from './UpdateModals';
import { useAppState } from './useAppState';

const mapStatusBarStyle = (colorScheme?: string | null) =>
  colorScheme === 'dark' || isAndroid ? 'light' : 'dark';

export const AppContainer = observer(function AppContainer() {
  const colorScheme = useColorScheme();
  useAppState({ onForeground, onBackground });

  if (appStore.maintenance) return <MaintenanceScreen maintenance={appStore.maintenance} />;
  return (
    <View style={{ flex: 1 }}>
      <StatusBar style={mapStatusBarStyle(colorScheme)} />
      <AppNavigator />
      <UpdateModal />
      <UpdateAppStoreModal />
    </View>
  );
});
