import {
  BottomTabBar,
  BottomTabBarHeightContext,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BlurView } from 'expo-blur';
import { type PropsWithChildren, useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { IconBack } from '@components/icons/MainIcons';
import { Colors } from '@core/constants/Colors';
import { useNavigation } from '@core/navigation/navigationService';
import { isIos } from '@core/platform/platformFlags';
import { isNarrowDevice } from './layout';
import { PressGuard } from './pressGuard';
import { BehindTabBar, useBlurredNavigation } from './screens';
import { TextBold } from './text';
import { FontSize, Spacing } from './tokens';
import { UiTouchable } from './touchables';

interface HeaderTitleProps {
  children?: string;
  style?: StyleProp<TextStyle>;
}

export const HeaderTitle = ({ children, style }: HeaderTitleProps) => (
  <TextBold size={FontSize.S16} numberOfLines={1} accessibilityRole="header" style={style}>
    {children}
  </TextBold>
);

export const HeaderBackImage = () => (
  <View style={isIos ? styles.backIos : styles.back}>
    <IconBack />
  </View>
);

export function HeaderLeftBack() {
  const { t } = useTranslation();
  const { navigateBack } = useNavigation();
  return (
    <UiTouchable accessibilityLabel={t('button.back')} onPress={navigateBack}>
      <HeaderBackImage />
    </UiTouchable>
  );
}

/** Every stack starts from these. The empty right slot keeps the title in the middle. */
export const defaultStackNavigationOptions: NativeStackNavigationOptions = {
  headerStyle: { backgroundColor: useBlurredNavigation ? 'transparent' : Colors.background },
  headerTransparent: useBlurredNavigation,
  headerBlurEffect: useBlurredNavigation ? 'light' : undefined,
  headerShadowVisible: false,
  // An empty heading would still be read out.
  headerTitle: ({ children }) => (children ? <HeaderTitle>{children}</HeaderTitle> : null),
  headerTitleAlign: 'center',
  headerBackVisible: false,
  headerLeft: ({ canGoBack }) => (canGoBack ? <HeaderLeftBack /> : null),
  headerRight: () => <View />,
  // iOS 26 lays a glass bubble behind each part, the empty one too.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  headerTintColor: Colors.activeTint,
  // A swipe goes back when it starts near the edge: `end` is the greatest distance from it, `start` the least.
  gestureEnabled: true,
  fullScreenGestureEnabled: true,
  gestureResponseDistance: { end: 50 },
  animation: 'slide_from_right',
  title: '',
};

interface NavTitleProps {
  scrollY: Animated.Value;
  title: string;
  inputRange?: [number, number];
}

/** Appears in the header as the large title of the screen scrolls away. */
export const NavTitle = ({ scrollY, title, inputRange = [20, 40] }: NavTitleProps) => (
  <Animated.View
    style={[
      styles.navTitle,
      { opacity: scrollY.interpolate({ inputRange, outputRange: [0, 1], extrapolate: 'clamp' }) },
    ]}
  >
    <HeaderTitle>{title}</HeaderTitle>
  </Animated.View>
);

export const BlurContainer = ({
  alignment,
  children,
}: PropsWithChildren<{ alignment: 'top' | 'bottom' }>) => (
  <BlurView tint="light" intensity={100} style={[styles.blur, { [alignment]: 0 }]}>
    {children}
  </BlurView>
);

/** How the bar of the tabs looks while it shows. */
export const shownTabBar = useBlurredNavigation
  ? { backgroundColor: 'transparent', borderTopWidth: 0 }
  : undefined;

/** The bar of the four tabs. */
export function TabBar(props: BottomTabBarProps) {
  const { state, descriptors } = props;
  const isHidden = isTabBarHidden(descriptors[state.routes[state.index].key].options);
  const bar = (
    <PressGuard isInView={!isHidden}>
      <BottomTabBar {...props} />
    </PressGuard>
  );
  if (useBlurredNavigation) return <BlurContainer alignment="bottom">{bar}</BlurContainer>;
  return (
    <>
      {bar}
      {isHidden && <View testID="systemBar" style={[styles.systemBar, { height: props.insets.bottom }]} />}
    </>
  );
}

const isTabBarHidden = ({ tabBarStyle }: BottomTabNavigationOptions) =>
  StyleSheet.flatten(tabBarStyle as StyleProp<ViewStyle>)?.display === 'none';

/** Around each tab, for what its screens pin to their lower end. */
export function AboveTabBar({
  options,
  children,
}: PropsWithChildren<{ options: BottomTabNavigationOptions }>) {
  const height = useContext(BottomTabBarHeightContext) ?? 0;
  const isCovered = useBlurredNavigation && !isTabBarHidden(options);
  return <BehindTabBar value={isCovered ? height : 0}>{children}</BehindTabBar>;
}

const styles = StyleSheet.create({
  back: { paddingRight: Spacing.S24, paddingLeft: Spacing.S16, paddingVertical: Spacing.S8 },
  backIos: { paddingRight: Spacing.S24, paddingLeft: isNarrowDevice() ? Spacing.S16 : Spacing.S24 },
  navTitle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Without the tab bar, Android's own buttons would cover what a screen pins to its bottom.
  systemBar: { backgroundColor: Colors.background },
  blur: { position: 'absolute', left: 0, right: 0 },
});
