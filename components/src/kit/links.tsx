import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { IconArrowLeft } from '@components/icons/ArrowIcons';
import { IconExternalLink } from '@components/icons/IconExternalLink';
import { Colors } from '@core/constants/Colors';
import { useNavigation } from '@core/navigation/navigationService';
import { dismissInAppBrowser, openInAppBrowser } from '@core/platform/inAppBrowser';
import { openSystemLink } from '@core/platform/systemLinks';
import { FlexRow } from './layout';
import { TextMedium, Title } from './text';
import { BorderRadius, Spacing } from './tokens';
import { UiTouchable } from './touchables';

/** Opens a document or page without waiting for it. `target` names the window in a browser. */
export function OpenLink(url: string, target?: string) {
  openInAppBrowser(url, target).catch(() => undefined);
}

/** Web pages open over the app; telephone numbers and e-mail addresses go to the phone. */
export async function openUrl(url: string) {
  if (!url.includes('http')) return void openSystemLink(url);
  try {
    await openInAppBrowser(url);
    if (Platform.OS !== 'android') await dismissInAppBrowser();
  } catch {
    // A page that does not open shows nothing.
  }
}

/** What `openUrl` takes to call a number, however it is grouped. */
export const callAddress = (phoneNumber: string) => `tel:${phoneNumber.replace(/\s/g, '')}`;

interface UiLinkProps {
  url: string;
  text?: string;
  style?: StyleProp<ViewStyle>;
  hideIcon?: boolean;
}

const largerTouchArea = { top: 10, bottom: 10, left: 20, right: 20 };

export const UiLink = ({ url, text, style, hideIcon }: UiLinkProps) => (
  <UiTouchable
    accessibilityRole="link"
    hitSlop={largerTouchArea}
    onPress={() => void openUrl(url)}
    style={[styles.link, style]}
  >
    <TextMedium color={Colors.primary} style={styles.linkText}>
      {text || url}
    </TextMedium>
    {!hideIcon && (
      <View>
        <IconExternalLink />
      </View>
    )}
  </UiTouchable>
);

interface BackButtonProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ onPress, style }: BackButtonProps) {
  const { t } = useTranslation();
  const { navigateBack } = useNavigation();
  return (
    <UiTouchable
      accessibilityLabel={t('button.back')}
      onPress={() => (onPress ?? navigateBack)()}
      style={[styles.back, style]}
    >
      <IconArrowLeft color={Colors.white} />
    </UiTouchable>
  );
}

export const BackButtonRow = ({ title, ...props }: BackButtonProps & { title: string }) => (
  <FlexRow style={styles.row}>
    <BackButton {...props} />
    <Title style={styles.rowTitle}>{title}</Title>
  </FlexRow>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center' },
  // A long address breaks instead of widening the page.
  linkText: { flexShrink: 1, minWidth: 0, marginRight: Spacing.S8 },
  back: {
    width: 40,
    height: 32,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { alignItems: 'center' },
  rowTitle: { paddingLeft: Spacing.S16 },
});
