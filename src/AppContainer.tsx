/*
 * Shows the maintenance screen while the store holds a notice, otherwise the navigator and the
 * update modals. The handlers for leaving and returning are attached above that choice, so they
 * work during maintenance too: onForeground asks again and clears a notice that is no longer
 * ongoing, which brings the app back. The navigator is then mounted anew and starts from its first
 * screen.
 */
import { StatusBar } from 'expo-status-bar';
import { observer } from 'mobx-react-lite';
import { StyleSheet, useColorScheme, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@core/constants/Colors';
import { isAndroid } from '@core/platform/platformFlags';
import { appStore } from '@core/stores/appStore';
import { onBackground, onForeground } from './appChecks';
import { AppNavigator } from './AppNavigator';
import { MaintenanceScreen } from './MaintenanceScreen';
import { UpdateAppStoreModal, UpdateModal } from './UpdateModals';
import { useAppState } from './useAppState';

/**
 * Names the colour of the icons, not of the bar: dark under a light or unknown scheme, except on
 * Android.
 */
const mapStatusBarStyle = (colorScheme?: string | null) =>
  colorScheme === 'dark' || isAndroid ? 'light' : 'dark';

/** Android's clock and battery are light, and lie over the app: on its near-white screens they would not be seen. */
function StatusBarShade() {
  // The shade is as high as the top inset, takes no room in the layout and lets touches through.
  const { top } = useSafeAreaInsets();
  return <View style={[styles.shade, { height: top }]} />;
}

export const AppContainer = observer(function AppContainer() {
  const colorScheme = useColorScheme();
  useAppState({ onForeground, onBackground });

  return (
    <View style={styles.app}>
      <StatusBar style={mapStatusBarStyle(colorScheme)} />
      {appStore.maintenance ? (
        <MaintenanceScreen maintenance={appStore.maintenance} />
      ) : (
        <>
          <AppNavigator />
          <UpdateModal />
          <UpdateAppStoreModal />
        </>
      )}
      {isAndroid && <StatusBarShade />}
    </View>
  );
});

const styles = StyleSheet.create({
  app: { flex: 1 },
  shade: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.backdrop,
    opacity: 0.6,
    pointerEvents: 'none',
  },
});
