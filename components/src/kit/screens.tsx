import {
  createContext,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useContext,
  useLayoutEffect,
} from 'react';
import {
  Animated,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Colors } from '@core/constants/Colors';
import { isIos } from '@core/platform/platformFlags';
import { useNativeDriver } from './entrances';
import { isNarrowDevice } from './layout';
import { NOTES_ROOM, UiKeyboardAwareScrollView, UiScrollView } from './scrollViews';
import { TitleLarge } from './text';
import { Spacing } from './tokens';

type Styled = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Headers and the tab bar lie blurred over the content. */
export const useBlurredNavigation = isIos;

/** Of the blurred header, without the clock above it. */
const HEADER_HEIGHT = 48;

export const Screen = ({ style, children }: Styled) => <View style={[styles.screen, style]}>{children}</View>;

/** Whether the content begins behind a blurred header. Below a header that takes up room, all of it can be seen. */
export const BehindHeader = createContext(useBlurredNavigation);

/** How much of a screen's lower end lies behind the blurred tab bar. */
export const BehindTabBar = createContext(0);

const ClearOfHeader = ({ children }: PropsWithChildren) =>
  useContext(BehindHeader) ? (
    <SafeAreaView edges={['top']} style={{ paddingTop: HEADER_HEIGHT }}>
      {children}
    </SafeAreaView>
  ) : (
    children
  );

/** Keeps the content clear of a blurred header and tab bar. */
export function BlurNavigationContent({ style, children }: Styled) {
  const isBehindHeader = useContext(BehindHeader);
  return (
    <Screen style={[style, { marginTop: isBehindHeader ? HEADER_HEIGHT : 0 }]}>
      {useBlurredNavigation ? (
        <SafeAreaView edges={isBehindHeader ? ['top', 'bottom'] : ['bottom']} style={styles.safeArea}>
          {children}
        </SafeAreaView>
      ) : (
        children
      )}
    </Screen>
  );
}

interface ScreenWithBlurProps extends Styled {
  /** Stays above the part that scrolls. */
  fixedTop?: ReactNode;
}

/** The standard scrolling screen. */
export function ScreenWithBlur({ fixedTop, style, children }: ScreenWithBlurProps) {
  const isBehindHeader = useContext(BehindHeader);
  return (
    <Screen style={style}>
      {fixedTop && <ClearOfHeader>{fixedTop}</ClearOfHeader>}
      <BehindHeader value={isBehindHeader && !fixedTop}>
        <UiKeyboardAwareScrollView extraScrollHeight={NOTES_ROOM} contentContainerStyle={styles.grow}>
          <BlurNavigationContent>{children}</BlurNavigationContent>
        </UiKeyboardAwareScrollView>
      </BehindHeader>
    </Screen>
  );
}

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
