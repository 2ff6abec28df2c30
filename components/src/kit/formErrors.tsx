/*
 * Shows what is wrong with a form as a whole: a box with a given reason, and a notice above the
 * submit button. The notice needs both an error and a touched field, so a form nobody has touched
 * stays quiet. Box and notice each pass their text to `useAnnouncement` and spread the result onto
 * their row. Apart from these, `Wiggle` turns one animated value into a sideways shake of its
 * content.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { IconExclamationCircle } from '@components/icons/CircleIcons';
import { Colors } from '@core/constants/Colors';
import { useAnnouncement } from './announcement';
import { UiButton, type UiButtonProps } from './buttons';
import { useNativeDriver } from './entrances';
import { ErrorMessages } from './errorMessages';
import { FlexRow } from './layout';
import { TextBold, TextDefault } from './text';
import { BorderRadius, Spacing } from './tokens';

interface ErrorMessageProps {
  /**
   * A finished text: it is shown without being translated.
   */
  message: string;
  style?: StyleProp<ViewStyle>;
  hideIcon?: boolean;
}

/** Says under a form why it was refused. */
export const ErrorMessage = ({ message, style, hideIcon }: ErrorMessageProps) => (
  <FlexRow accessible {...useAnnouncement(message)} style={[styles.box, style]}>
    <TextDefault type="h5" color={Colors.error} style={styles.message}>
      {message}
    </TextDefault>
    {!hideIcon && <IconExclamationCircle color={Colors.error} />}
  </FlexRow>
);

/**
 * Either one left out counts as empty, and then no notice appears.
 */
interface FormErrorsProps {
  /** The form's `errors` and `touchedFields`. */
  errors?: object;
  /**
   * Only the number of its keys matters, so the touched field need not be the one with the error.
   */
  touched?: object;
}

/** What counts as an error: a text, and an object or list with any entry. */
const flatErrorMessageValues = (errors: object = {}) =>
  Object.values(errors).filter(
    (error: unknown) =>
      typeof error === 'string' || Object.values(error ?? {}).some((entry) => entry != null),
  );

/** Points out that some field still needs attention. */
export function AllFormErrors({ errors, touched = {} }: FormErrorsProps) {
  const { t } = useTranslation();
  // A list such as [undefined, { email: … }] counts as an error, while [] and [undefined] don't.
  const isShown = flatErrorMessageValues(errors).length > 0 && Object.keys(touched).length > 0;
  const text = isShown ? t(ErrorMessages.checkMissingInformation) : undefined;
  // Has to stay above the early return, as hooks must run in the same order on every render. While
  // nothing is shown it gets undefined.
  const alert = useAnnouncement(text);
  if (!isShown) return null;
  return (
    <FlexRow accessible {...alert} style={styles.notice}>
      <IconExclamationCircle color={Colors.error} style={styles.noticeIcon} />
      <TextBold color={Colors.error}>{text}</TextBold>
    </FlexRow>
  );
}

/** A form's submit button. */
export const ButtonActionWithErrors = ({ errors, touched, ...button }: UiButtonProps & FormErrorsProps) => (
  <View style={styles.action}>
    <AllFormErrors errors={errors} touched={touched} />
    <UiButton {...button} containerStyle={styles.button} />
  </View>
);

interface WiggleProps extends PropsWithChildren {
  /** Shakes whenever it turns true; the content stays in place, and so does its focus. */
  isActive?: boolean;
}

/** Shakes its content once. */
export function Wiggle({ isActive = true, children }: WiggleProps) {
  // Made on the first render only, so that later renders don't interrupt a shake.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Without this, a second shake would run from 1 to 1 and move nothing.
    progress.setValue(0);
    if (isActive) Animated.timing(progress, { toValue: 1, duration: 500, useNativeDriver }).start();
  }, [isActive, progress]);

  // Progress 0.15 is 8 to the left, 0.35 is 8 to the right, and 0.25 between them is 0. Both ends
  // are 0, so the content rests in its own place before and after.
  const translateX = progress.interpolate({
    inputRange: [0, 0.15, 0.35, 0.55, 0.75, 0.9, 1],
    outputRange: [0, -8, 8, -6, 6, -3, 0],
  });
  return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>;
}

/**
 * `flexShrink` lets a long message wrap beside the icon instead of pushing it out.
 */
const styles = StyleSheet.create({
  box: {
    columnGap: Spacing.S10,
    padding: Spacing.S16,
    marginBottom: Spacing.S24,
    justifyContent: 'space-between',
    alignItems: 'center',
    borderWidth: 2,
    borderColor: Colors.error,
    borderRadius: BorderRadius.default,
  },
  message: { flexShrink: 1 },
  notice: {
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: Spacing.S24,
    marginBottom: Spacing.S16,
    borderRadius: BorderRadius.default,
  },
  noticeIcon: { marginRight: Spacing.S10 },
  action: { marginTop: 36 },
  button: { marginBottom: Spacing.S40 },
});
