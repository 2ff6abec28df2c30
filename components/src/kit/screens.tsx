import { type PropsWithChildren, type ReactNode, type Ref, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Colors } from '@core/constants/Colors';
import { isNarrowDevice } from './layout';
import { TitleLarge } from './text';
import { Spacing } from './tokens';

type Styled = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Headers and the tab bar lie blurred over the content. */
export const useBlurredNavigation = Platform.OS === 'ios';

/** The phone's own animation engine keeps moving while the app is busy; a browser has none. */
export const useNativeDriver = Platform.OS !== 'web';

export const Screen = ({ style, children }: Styled) => <View style={[styles.screen, style]}>{children}</View>;

/** Keeps the content clear of a blurred header and tab bar. */
export const BlurNavigationContent = ({ style, children }: Styled) => (
  <Screen style={[style, { marginTop: useBlurredNavigation ? 48 : 0 }]}>
    {useBlurredNavigation ? <SafeAreaView style={styles.safeArea}>{children}</SafeAreaView> : children}
  </Screen>
);

export const UiScrollView = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView showsVerticalScrollIndicator={false} {...props} keyboardShouldPersistTaps="always" />
);

/** Keeps the focused input above the keyboard. */
export const UiKeyboardAwareScrollView = (props: ScrollViewProps) => (
  <UiScrollView automaticallyAdjustKeyboardInsets {...props} keyboardDismissMode="on-drag" />
);

/** The standard scrolling screen. */
export const ScreenWithBlur = ({ style, children }: Styled) => (
  <Screen style={style}>
    <UiScrollView contentContainerStyle={styles.grow}>
      <BlurNavigationContent>{children}</BlurNavigationContent>
    </UiScrollView>
  </Screen>
);

interface ScreenWithPaddingProps extends Styled {
  noVerticalPadding?: boolean;
  noHorizontalPadding?: boolean;
}

export function ScreenWithPadding({
  noVerticalPadding,
  noHorizontalPadding,
  style,
  children,
}: ScreenWithPaddingProps) {
  const isNarrow = isNarrowDevice();
  const paddingVertical = noVerticalPadding ? 0 : isNarrow ? Spacing.S8 : Spacing.S16;
  const paddingHorizontal = noHorizontalPadding ? 0 : isNarrow ? Spacing.S16 : Spacing.S24;
  return <Screen style={[{ paddingVertical, paddingHorizontal }, style]}>{children}</Screen>;
}

export const ScreenWithBottomPadding = ({ children }: PropsWithChildren) => (
  <Screen style={{ paddingBottom: Spacing.S40 }}>{children}</Screen>
);

export const ScreenWithScrollView = ({ children }: PropsWithChildren) => (
  <Screen>
    <UiScrollView contentContainerStyle={{ paddingBottom: 100 }}>{children}</UiScrollView>
  </Screen>
);

interface ScreenAnimatedTitleProps {
  title: string;
  /** Under the large title. */
  captionElement?: ReactNode;
  /** Receives the scroll offset; a `NavTitle` in the header reads it. */
  scrollY: Animated.Value;
  setScrollRef?: Ref<ScrollView>;
  scrollViewProps?: ScrollViewProps;
  hideBigTitle?: boolean;
  children?: ReactNode;
}

/** A large title that hands over to a small one in the header as it scrolls away. */
export const ScreenAnimatedTitle = ({
  title,
  captionElement,
  scrollY,
  setScrollRef,
  scrollViewProps,
  hideBigTitle,
  children,
}: ScreenAnimatedTitleProps) => (
  <Screen>
    <Animated.ScrollView
      ref={setScrollRef}
      {...scrollViewProps}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={1}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver })}
      contentContainerStyle={styles.animatedContent}
    >
      <BlurNavigationContent>
        {!hideBigTitle && (
          <>
            <TitleLarge style={{ marginBottom: captionElement ? Spacing.S8 : Spacing.S32 }}>
              {title}
            </TitleLarge>
            {captionElement}
          </>
        )}
        {children}
      </BlurNavigationContent>
    </Animated.ScrollView>
  </Screen>
);

const gentle = Easing.bezier(0, 0, 0.25, 1);

/** Fades and grows its content into place, once. */
export function Appear({ style, children }: Styled) {
  const [opacity] = useState(() => new Animated.Value(0.2));
  const [scale] = useState(() => new Animated.Value(0.8));

  useEffect(() => {
    Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: 1000, easing: gentle, useNativeDriver }),
      Animated.timing(scale, { toValue: 1, duration: 600, easing: gentle, useNativeDriver }),
    ]).start();
  }, [opacity, scale]);

  return <Animated.View style={[{ opacity, transform: [{ scale }] }, style]}>{children}</Animated.View>;
}

/** Lets its content down into place, once. */
export function SlideDown({ style, children }: Styled) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [translateY] = useState(() => new Animated.Value(-25));

  useEffect(() => {
    Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: 1000, easing: gentle, useNativeDriver }),
      Animated.timing(translateY, { toValue: 0, duration: 600, easing: gentle, useNativeDriver }),
    ]).start();
  }, [opacity, translateY]);

  return <Animated.View style={[{ opacity, transform: [{ translateY }] }, style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  safeArea: { flexGrow: 1, paddingBottom: 88 },
  grow: { flexGrow: 1 },
  animatedContent: { flexGrow: 1, paddingBottom: Spacing.S32 },
});
