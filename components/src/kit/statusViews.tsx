import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import {
  ActivityIndicator,
  Dimensions,
  Image,
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { IconPortfolioError, IconSadNotification, IconThumb } from '@components/icons/MainIcons';
import { Colors } from '@core/constants/Colors';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { ButtonAbsolute, fadingStripHeight, UiButton } from './buttons';
import { useIgnoreSecondPress } from './pressGuard';
import { ScreenWithBlur } from './screens';
import { Paragraph, TextBold, Title } from './text';
import { Spacing } from './tokens';

/** In a browser the screen is the monitor, so the window counts. */
const screenHeight = Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen').height;

interface LoadingIndicatorProps {
  /** "inline" takes only the room that it needs. */
  type?: 'inline';
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without `type` the `loading` style makes it fill its place: on a screen 844 high it asks for
 * 744. With "inline" that entry of the array is `false`, which React Native skips. `style` comes
 * last and can override either look.
 */
export const LoadingIndicator = ({ type, text, style }: LoadingIndicatorProps) => (
  <View accessibilityRole="progressbar" style={[type !== 'inline' && styles.loading, style]}>
    {text ? <TextBold style={styles.loadingText}>{text}</TextBold> : null}
    <ActivityIndicator size="large" color={Colors.gray30} />
  </View>
);

interface ErrorWithRetryProps {
  onRetry: () => void;
  iconType?: 'portfolio' | 'notification';
}

/** Stands in place of data that could not be loaded. */
export function ErrorWithRetry({ onRetry, iconType }: ErrorWithRetryProps) {
  const { t } = useTranslation();
  const ignoreSecondPress = useIgnoreSecondPress();
  // A missing `iconType` gets the notification picture too, as only "portfolio" is asked for.
  const Illustration = iconType === 'portfolio' ? IconPortfolioError : IconSadNotification;
  return (
    <View style={styles.error}>
      <Illustration color={Colors.text} style={{ marginBottom: Spacing.S24 }} />
      <Paragraph style={styles.apology}>
        {`${t('validation.error-apologize-part1')}\n ${t('validation.error-apologize-part2')}`}
      </Paragraph>
      <UiButton
        type="secondary"
        title={t('button.try-again')}
        onPress={() => {
          // Comes before `onRetry`, so that the guard is already called when the handler changes
          // what is on the screen.
          ignoreSecondPress();
          onRetry();
        }}
        containerStyle={{ marginTop: Spacing.S32 }}
      />
    </View>
  );
}

export const SuccessMessage = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.success}>
    <IconThumb style={{ marginTop: Spacing.S48, marginBottom: Spacing.S16 }} />
    <Title style={styles.centred}>{title}</Title>
    {children}
  </View>
);

/**
 * The box is as wide as its parent and 228 high whatever the picture. `contain` fits the whole
 * picture into it, so other proportions leave empty room at the edges and nothing is cropped.
 */
export const IntroImage = ({ image }: { image: ImageSourcePropType }) => (
  <View style={styles.intro}>
    <Image source={image} resizeMode="contain" style={styles.introImage} />
  </View>
);

/** The last screen of a flow. */
export function DoneScreen({
  nextScreen = ROUTE_PROFILE,
  children,
}: PropsWithChildren<{ nextScreen?: PlainRoute }>) {
  const { t } = useTranslation();
  // The close button stands outside `ScreenWithBlur`, so the empty view after the children keeps
  // `fadingStripHeight()` free at their end.
  const { navigate } = useNavigation();
  return (
    <>
      <ScreenWithBlur>
        {children}
        <View style={{ height: fadingStripHeight() }} />
      </ScreenWithBlur>
      <ButtonAbsolute title={t('button.close')} onPress={() => navigate(nextScreen)} />
    </>
  );
}

const styles = StyleSheet.create({
  loading: {
    // As high as said where the room is open, else as high as the room.
    flexGrow: 1,
    flexShrink: 1,
    height: screenHeight - 100,
    backgroundColor: Colors.background,
    alignItems: 'center',
    justifyContent: 'center',
  },
  loadingText: {
    lineHeight: 22,
    marginBottom: Spacing.S32,
    paddingHorizontal: Spacing.S16,
    textAlign: 'center',
  },
  error: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', marginTop: Spacing.S40 },
  apology: { textAlign: 'center', marginBottom: 0 },
  success: { alignItems: 'center', paddingHorizontal: Spacing.PADDING },
  centred: { textAlign: 'center' },
  intro: { alignItems: 'center' },
  introImage: { width: '100%', height: 228, marginTop: Spacing.S32 },
});
