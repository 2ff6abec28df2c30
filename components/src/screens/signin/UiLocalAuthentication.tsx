/*
 * Draws what useLocalAuthentication decides. Where the phone cannot recognise anybody it shows
 * nothing; otherwise it shows a button if the sign-in is switched on, or else a modal that asks
 * about setting it up. Presses and answers go straight back to the hook, which is given the
 * caller's callbacks. Only the wording and the icon depend on whether the phone uses a face or a
 * finger.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { YesNoModal } from '@components/kit/modals';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { LocalAuthSvg } from './LocalAuthIcons';
import { type LocalAuthenticationProps, useLocalAuthentication } from './useLocalAuthentication';

interface LocalAuthenticationModalProps {
  faceId: boolean;
  isVisible: boolean;
  onYes: () => void;
  onNo: () => void;
}

/**
 * Visibility and both answer handlers pass through the rest props to YesNoModal unchanged.
 */
export function LocalAuthenticationModal({ faceId, ...answers }: LocalAuthenticationModalProps) {
  const { t } = useTranslation();
  return (
    <YesNoModal
      title={t(faceId ? 'authentication.ask-face-id' : 'authentication.ask-fingerprint')}
      content={t('authentication.may-change-later-modal')}
      icon={<LocalAuthSvg isFace={faceId} />}
      {...answers}
    />
  );
}

type Props = LocalAuthenticationProps & { style?: StyleProp<ViewStyle> };

/** Offers the face or fingerprint sign-in, or asks whether to set it up. */
export function UiLocalAuthentication({ style, ...props }: Props) {
  const { t } = useTranslation();
  const { isPossible, isFace, isSwitchedOn, isAsking, acceptSetUp, declineSetUp, pressButton } =
    useLocalAuthentication(props);
  // Stands after the hooks, which must run on each render, and outranks isSwitchedOn: a stored
  // marker alone brings up no button.
  if (!isPossible) return null;

  // The modal stays mounted while nothing is asked and is hidden by isVisible; switching the
  // sign-in on replaces it with the button.
  return (
    <View style={[styles.container, style]}>
      {!isSwitchedOn && (
        <LocalAuthenticationModal
          faceId={isFace}
          isVisible={isAsking}
          onYes={acceptSetUp}
          onNo={declineSetUp}
        />
      )}
      {isSwitchedOn && (
        <UiTouchable onPress={pressButton} style={styles.button}>
          <LocalAuthSvg isFace={isFace} style={styles.icon} />
          <TextMedium>{t(isFace ? 'authentication.face-id' : 'authentication.fingerprint')}</TextMedium>
        </UiTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: Spacing.S32, marginBottom: Spacing.S16, alignItems: 'center' },
  button: { alignItems: 'center' },
  icon: { marginBottom: Spacing.S16 },
});
