import { type ReactNode, useEffect, useReducer, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Animated,
  Modal,
  type ModalProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Colors } from '@core/constants/Colors';
import { onUncovered, reportUncovered } from '@core/platform/covers';
import { useNativeDriver } from './entrances';
import { reportHiddenModal } from './hiddenModal';
import { PressGuard, useIgnoreSecondPress } from './pressGuard';
import { BorderRadius, Spacing } from './tokens';

const SLIDE_MS = 300;
const BACKDROP_OPACITY = 0.4;

/** Follows `isVisible` from 0 to 1 and back. What slides is drawn until it is back at 0. */
function useSlide(isVisible: boolean) {
  const [isDrawn, setDrawn] = useState(isVisible);
  const [progress] = useState(() => new Animated.Value(0));
  const wasVisible = useRef(false);
  const ignoreSecondPress = useIgnoreSecondPress();
  if (isVisible && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (!isVisible && !wasVisible.current) return;
    wasVisible.current = isVisible;
    // It would land on what the dialog has covered.
    if (!isVisible) ignoreSecondPress();
    const toValue = isVisible ? 1 : 0;
    Animated.timing(progress, { toValue, duration: SLIDE_MS, useNativeDriver }).start(({ finished }) => {
      if (!finished || isVisible) return;
      setDrawn(false);
      reportHiddenModal();
    });
  }, [isVisible, progress, ignoreSecondPress]);

  return { isDrawn, progress };
}

interface UiModalProps {
  isVisible?: boolean;
  /** Names the dialog to screen readers. */
  label?: string;
  /** Of the frame around the content. */
  style?: StyleProp<ViewStyle>;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  children?: ReactNode;
}

/**
 * A dialog that slides down into place and up out of it. It shows exactly while `isVisible` holds: a tap on the
 * backdrop or the back button only calls its handler. On iOS it waits until nothing else lies over the app.
 */
export function UiModal(props: UiModalProps) {
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  return <SlidingModal key={attempt} {...props} onDropped={tryAgain} />;
}

/** Lives while the phone is to show it, and learns whether it does. */
function PhoneModal({ onDropped, ...props }: ModalProps & { onDropped: () => void }) {
  const [isShown, setShown] = useState(false);
  useEffect(() => (isShown ? reportUncovered : onUncovered(onDropped)), [isShown, onDropped]);
  return <Modal {...props} onShow={() => setShown(true)} />;
}

function SlidingModal({
  isVisible = false,
  label,
  style,
  onBackdropPress,
  onBackButtonPress,
  children,
  onDropped,
}: UiModalProps & { onDropped: () => void }) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { isDrawn, progress } = useSlide(isVisible);
  if (!isDrawn) return null;

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, BACKDROP_OPACITY] });
  return (
    <PhoneModal
      onDropped={onDropped}
      transparent
      visible
      aria-label={label}
      statusBarTranslucent
      animationType="none"
      onRequestClose={() => onBackButtonPress?.()}
    >
      <PressGuard isInView={isVisible} style={{ flex: 1 }}>
        <Animated.View style={[styles.backdrop, { opacity }]}>
          {onBackdropPress && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('button.back')}
              style={StyleSheet.absoluteFill}
              onPress={onBackdropPress}
            />
          )}
        </Animated.View>
        <Animated.View
          style={[styles.frame, style, { pointerEvents: 'box-none', transform: [{ translateY }] }]}
        >
          {children}
        </Animated.View>
      </PressGuard>
    </PhoneModal>
  );
}

/** The white card of every modal. */
export const modalContentStyles: ViewStyle = {
  backgroundColor: 'white',
  paddingTop: Spacing.S40,
  paddingHorizontal: Spacing.S24,
  justifyContent: 'center',
  alignItems: 'center',
  borderRadius: BorderRadius.default,
  borderColor: 'rgba(0, 0, 0, 0.1)',
  shadowColor: Colors.shadow,
  shadowOffset: { width: 0, height: 3 },
  shadowRadius: 3,
  shadowOpacity: 0.06,
};

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.backdrop },
  frame: { flex: 1, justifyContent: 'center' },
});
