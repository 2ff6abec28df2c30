import { type PropsWithChildren, type ReactNode, type Ref, useLayoutEffect } from 'react';
import {
  Animated,
  Platform,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Colors } from '@core/constants/Colors';
import { useNativeDriver } from './entrances';
import { isNarrowDevice } from './layout';
import { UiScrollView } from './scrollViews';
import { TitleLarge } from './text';
import { Spacing } from './tokens';

type Styled = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Headers and the tab bar lie blurred over the content. */
export const useBlurredNavigation = Platform.OS === 'ios';

export const Screen = ({ style, children }: Styled) => <View style={[styles.screen, style]}>{children}</View>;

/** Keeps the content clear of a blurred header and tab bar. */
export const BlurNavigationContent = ({ style, children }: Styled) => (
  <Screen style={[style, { marginTop: useBlurredNavigation ? 48 : 0 }]}>
    {useBlurredNavigation ? <SafeAreaView style={styles.safeArea}>{children}</SafeAreaView> : children}
  </Screen>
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
export function ScreenAnimatedTitle({
  title,
  captionElement,
  scrollY,
  setScrollRef,
  scrollViewProps,
  hideBigTitle,
  children,
}: ScreenAnimatedTitleProps) {
  // A screen that was replaced while it loaded comes back at its top, and its title with it.
  useLayoutEffect(() => scrollY.setValue(0), [scrollY]);
  return (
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
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  safeArea: { flexGrow: 1, paddingBottom: 88 },
  grow: { flexGrow: 1 },
  animatedContent: { flexGrow: 1, paddingBottom: Spacing.S32 },
});
