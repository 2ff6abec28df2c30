/*
 * Turns a type, a size and a state into a button and puts it in its place: pinned to the bottom of
 * a screen, above a second button or between other content. Colours come from buttonLooks, and
 * ButtonPressable takes the press, so handlers run on a later turn. The variants of UiButton
 * differ in containerStyle, which places the outer view, while the look belongs to the pressable
 * inside. ButtonAbsolute also takes its bottom margin from the BehindTabBar context.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useContext } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { IconCheckCircle } from '@components/icons/MainIcons';
import { Colors } from '@core/constants/Colors';
import { buttonHeights, buttonLooks, type ButtonType, outlined } from './buttonLooks';
import { ButtonPressable } from './buttonPressable';
import { isNarrowDevice } from './layout';
import { BehindTabBar } from './screens';
import { TextBold } from './text';
import { BorderRadius, Spacing } from './tokens';

export interface UiButtonProps {
  title?: string;
  onPress?: () => void;
  type?: ButtonType;
  size?: 'default' | 'small';
  /** Takes no press; the look stays. The grey look is the type "disabled". */
  disabled?: boolean;
  /**
   * Puts a spinner in place of the title and reports the button as busy. Presses still reach the
   * handler unless the button is disabled as well.
   */
  loading?: boolean;
  iconCheck?: boolean;
  /** Fill and label of a primary button. */
  backgroundColor?: string;
  textColor?: string;
  /**
   * Applied before the look, so it can change padding or corners, but not the fill, the border
   * width or the height.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  /**
   * Places the view around the button. The pinned variants set it themselves, so one passed to
   * them has no effect.
   */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function UiButton({
  title,
  onPress,
  type = 'primary',
  size = 'default',
  disabled = false,
  loading = false,
  iconCheck,
  backgroundColor,
  textColor,
  buttonStyle,
  containerStyle,
  textStyle,
}: UiButtonProps) {
  const look = buttonLooks[type];
  const isPrimary = type === 'primary';
  // The prop blocks presses and leaves the colours alone; the type does both.
  const isDisabled = disabled || type === 'disabled';
  // Later styles win, so the order of the list decides. A small primary button with
  // backgroundColor 'plum' first gets Colors.primary from its look, then 'plum' over it, and last
  // the height 46; for any other type 'plum' is passed over. The title is also the accessibility
  // label, so the button keeps its name while the spinner hides the text.
  return (
    <View style={containerStyle}>
      <ButtonPressable
        accessibilityLabel={title}
        accessibilityState={{ disabled: isDisabled, busy: loading }}
        disabled={isDisabled}
        onPress={onPress}
        style={[
          styles.body,
          buttonStyle,
          look.body,
          isPrimary && backgroundColor ? { backgroundColor } : null,
          { height: buttonHeights[size] ?? buttonHeights.default },
        ]}
      >
        {!loading && (
          <TextBold color={(isPrimary && textColor) || look.label} style={[styles.label, textStyle]}>
            {title}
          </TextBold>
        )}
        {iconCheck === true && <IconCheckCircle color={Colors.white} style={styles.check} />}
        {loading && <ActivityIndicator color={look.spinner} />}
      </ButtonPressable>
    </View>
  );
}

interface ButtonAbsoluteProps extends UiButtonProps {
  withoutGradient?: boolean;
}

/**
 * The stops share one grey and differ only in opacity, so content fades out without a change of
 * tint.
 */
const fade = ['rgba(247,247,247,0)', 'rgba(247,247,247,0.7)', 'rgba(247,247,247,1)'] as const;

/** What the pinned button takes from the lower end of a screen. */
export const fadingStripHeight = () => (isNarrowDevice() ? 80 : 128);

/**
 * Has to be a function: `styles` is created further down, so it can't be read while the module
 * loads. ButtonCover calls it as well, to lie exactly where the button stood.
 */
export const pinnedPlace = () => (isNarrowDevice() ? styles.pinnedNarrow : styles.pinned);

/** The main action of a screen, pinned to its bottom. What scrolls under it fades out. */
export function ButtonAbsolute({ withoutGradient, ...props }: ButtonAbsoluteProps) {
  // The margin is given once, to the outermost view: the button itself when there is no gradient,
  // otherwise the strip, which carries the button along.
  const marginBottom = useContext(BehindTabBar);
  if (withoutGradient) return <UiButton {...props} containerStyle={[pinnedPlace(), { marginBottom }]} />;
  return (
    <View style={[styles.strip, { height: fadingStripHeight(), marginBottom }]}>
      <LinearGradient colors={fade} style={styles.fade} />
      <UiButton {...props} containerStyle={[pinnedPlace(), styles.opaque]} />
    </View>
  );
}

export const UiButtonAppAbsolute = ButtonAbsolute;

/** Leaves room for a second button under it. */
export const ButtonAbsoluteWithSecondary = (props: UiButtonProps) => (
  <UiButton {...props} containerStyle={[pinnedPlace(), { bottom: 70 }]} />
);

/**
 * The caller's style comes last, so it can replace the vertical margins.
 */
export const ButtonAction = ({ containerStyle, ...props }: UiButtonProps) => (
  <UiButton {...props} containerStyle={[styles.action, containerStyle]} />
);

/** A compact bordered button around any content. */
export const ButtonSecondaryWithChildren = ({
  onPress,
  accessibilityLabel,
  children,
}: PropsWithChildren<{ onPress?: () => void; accessibilityLabel?: string }>) => (
  <ButtonPressable accessibilityLabel={accessibilityLabel} onPress={onPress} style={styles.compact}>
    {children}
  </ButtonPressable>
);

/**
 * Equal distances left and right stretch the button across the screen without a width. It is
 * called while `styles` is created, so it has to be defined above it.
 */
const pinned = (side: number, bottom: number): ViewStyle => ({
  position: 'absolute',
  left: side,
  right: side,
  bottom,
});

/**
 * The clipped overflow keeps the content within the rounded corners. The check mark is placed
 * absolutely, so the label stays centred over the full width. `opaque` lies behind the pinned
 * button with the same corners, so that what scrolls below doesn't show through a transparent
 * look.
 */
const styles = StyleSheet.create({
  body: {
    borderRadius: BorderRadius.default,
    justifyContent: 'center',
    alignItems: 'stretch',
    paddingHorizontal: Spacing.S16,
    overflow: 'hidden',
  },
  label: { textAlign: 'center' },
  check: { position: 'absolute', right: Spacing.S16 },
  pinned: pinned(Spacing.S24, Spacing.S40),
  pinnedNarrow: pinned(Spacing.S16, Spacing.S20),
  opaque: { backgroundColor: Colors.background, borderRadius: BorderRadius.default },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: Spacing.S24,
    // What shows through the strip can be pressed.
    pointerEvents: 'box-none',
  },
  // On Android a gradient takes the touches that the view around it lets through.
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  action: { marginVertical: Spacing.S40 },
  compact: {
    borderRadius: BorderRadius.default,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.S8,
    paddingHorizontal: Spacing.S10,
    overflow: 'hidden',
    ...outlined(Colors.text),
  },
});
