import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '@core/constants/Colors';
import { UiButton } from './buttons';
import { reportHiddenModal } from './hiddenModal';
import { useNativeDriver } from './screens';
import { TextDefault } from './text';
import { BorderRadius, Spacing } from './tokens';

const SLIDE_MS = 300;
const BACKDROP_OPACITY = 0.4;

export interface UiModalProps {
  isVisible?: boolean;
  /** Of the frame around the content. */
  style?: StyleProp<ViewStyle>;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  children?: ReactNode;
}

/**
 * A dialog that slides down into place and up out of it. It shows exactly while `isVisible` holds: a tap on the
 * backdrop or the back button only calls its handler.
 */
export function UiModal({
  isVisible = false,
  style,
  onBackdropPress,
  onBackButtonPress,
  children,
}: UiModalProps) {
  const { height } = useWindowDimensions();
  const [isDrawn, setDrawn] = useState(isVisible);
  const [progress] = useState(() => new Animated.Value(0));
  const wasVisible = useRef(false);
  if (isVisible && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (!isVisible && !wasVisible.current) return;
    wasVisible.current = isVisible;
    const slide = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver,
    });
    slide.start(({ finished }) => {
      if (!finished || isVisible) return;
      setDrawn(false);
      reportHiddenModal();
    });
  }, [isVisible, progress]);

  if (!isDrawn) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, BACKDROP_OPACITY] });
  return (
    <Modal
      transparent
      visible
      statusBarTranslucent
      animationType="none"
      onRequestClose={() => onBackButtonPress?.()}
    >
      <Animated.View style={[styles.backdrop, { opacity }]}>
        <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={onBackdropPress} />
      </Animated.View>
      <Animated.View pointerEvents="box-none" style={[styles.frame, style, { transform: [{ translateY }] }]}>
        {children}
      </Animated.View>
    </Modal>
  );
}

interface YesNoModalProps {
  isVisible?: boolean;
  icon?: ReactNode;
  title?: string;
  content?: string;
  contentStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  onYes?: () => void;
  onNo?: () => void;
  yesText?: string;
  noText?: string;
  loading?: boolean;
  buttonDirection?: 'column' | 'row';
  hideContainer?: boolean;
}

/** Asks for an answer. Only its buttons end it. */
export function YesNoModal({ hideContainer, ...question }: YesNoModalProps) {
  const modal = (
    <UiModal isVisible={question.isVisible} style={styles.question}>
      <Question {...question} />
    </UiModal>
  );
  return hideContainer ? modal : <View>{modal}</View>;
}

const Question = ({ icon, title, content, contentStyle, children, ...buttons }: YesNoModalProps) => (
  <View style={modalContentStyles}>
    {icon && <View style={styles.icon}>{icon}</View>}
    <TextDefault type="h3" accessibilityRole="header" style={styles.centred}>
      {title}
    </TextDefault>
    <TextDefault type="t1" style={[styles.centred, styles.content, contentStyle]}>
      {content}
    </TextDefault>
    {children}
    <Answers {...buttons} />
  </View>
);

function Answers({
  onYes,
  onNo,
  yesText = 'Kyllä',
  noText = 'Ei',
  loading,
  buttonDirection,
}: YesNoModalProps) {
  const isStacked = buttonDirection === 'column';
  const small = isStacked ? 'default' : 'small';
  return (
    <View style={isStacked ? styles.stacked : styles.sideBySide}>
      {onNo && (
        <View
          style={[styles.share, isStacked ? { marginBottom: Spacing.S24 } : { marginRight: Spacing.S24 }]}
        >
          <UiButton type="secondary" size={small} title={noText} onPress={onNo} buttonStyle={styles.answer} />
        </View>
      )}
      <View style={styles.share}>
        <UiButton
          size={onNo ? small : 'default'}
          title={yesText}
          onPress={onYes}
          loading={loading}
          buttonStyle={styles.answer}
        />
      </View>
    </View>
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
  question: { marginHorizontal: Spacing.S24 },
  icon: { alignItems: 'center', marginBottom: Spacing.S16 },
  centred: { textAlign: 'center' },
  content: { marginTop: Spacing.S16 },
  sideBySide: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    marginTop: Spacing.S32,
    marginBottom: Spacing.S24,
  },
  stacked: { width: '100%', height: 136, marginTop: Spacing.S32, marginBottom: Spacing.S40 },
  share: { flex: 1 },
  answer: { paddingHorizontal: Spacing.S8 },
});
