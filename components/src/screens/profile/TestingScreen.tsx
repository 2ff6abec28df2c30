/*
 * Draws a page with the installed version and a button for each entry in a list of actions. A
 * press starts the action's async function without waiting for it, and the function itself tells
 * how it went through an alert. The screen keeps no state: the actions work directly on push
 * permissions, the clipboard, storage and the stores.
 */
import { View } from 'react-native';
import { UiButton } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ListItem } from '@components/kit/lists';
import { BlurNavigationContent } from '@components/kit/screens';
import { Spacing } from '@components/kit/tokens';
import {
  askPushNotificationPermissions,
  setupPushNotifications,
} from '@core/backend/notifications/pushNotifications';
import { showAlert } from '@core/platform/alert';
import { copyText } from '@core/platform/clipboard';
import { installedVersion } from '@core/platform/installedVersion';
import { clearStorage, getPushNotificationToken } from '@core/storage/markers';
import { appStore, rehydrateAppStore } from '@core/stores/appStore';
import { questionStore, rehydrateQuestionStore } from '@core/stores/questionStore';

/**
 * Setup runs only once permission is granted, and a refusal ends the run without an alert. The two
 * texts therefore tell only how the setup went.
 */
async function pushNotification() {
  if (!(await askPushNotificationPermissions())) return;
  const { success } = await setupPushNotifications();
  showAlert(success ? 'Push notifikaatio setup onnistui' : 'Push notifikaatio setup epäonnistui');
}

async function writeToClipboard() {
  await copyText(await getPushNotificationToken());
  showAlert('Push notifikaatio token kopioitu leikepöydälle');
}

/**
 * The steps run strictly in turn, so the alert appears only after storage is cleared and both
 * stores have been reset and rehydrated. A step that rejects ends the run before the alert.
 */
async function clearAsyncStorage() {
  await clearStorage();
  await rehydrateAppStore();
  appStore.reset();
  questionStore.reset();
  await rehydrateQuestionStore();
  showAlert('Storage tyhjennetty');
}

/**
 * A title is also the React key of its button, so no two entries may share one.
 */
const actions = [
  { title: 'Ota push notifikaatio käyttöön', run: pushNotification },
  { title: 'Kopioi push notifikaatio token', run: writeToClipboard },
  { title: 'Tyhjennä storage', run: clearAsyncStorage },
];

/** For those who test the app; its texts are Finnish in every language. */
export const TestingScreen = () => (
  <BlurNavigationContent>
    {/* Alone, the row would take all the room there is. */}
    <View>
      <ListItem title="Versio" titleRight={installedVersion} />
    </View>
    <PaddingHorizontal style={{ paddingTop: Spacing.S24, rowGap: Spacing.S10 }}>
      {actions.map(({ title, run }) => (
        <UiButton key={title} title={title} onPress={() => void run()} />
      ))}
    </PaddingHorizontal>
  </BlurNavigationContent>
);
