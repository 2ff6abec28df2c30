/*
 * Builds the outer stack of screens and reports which route is shown. Nothing is drawn until the
 * visit count has been read, because it picks the first screen. From then on the stores decide
 * which screens exist: the component observes them, so signing in or out adds or removes the
 * signed-in part. Changes of the navigation state pass through onStateChange to analytics and to
 * appStore.currentRoute.
 */
import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Analytics } from '@components/kit/analytics';
import { screenLayout } from '@components/screens/app/screenLayout';
import { SignInScreen } from '@components/screens/signin/SignInScreen';
import {
  ROUTE_APP,
  ROUTE_CHANGE_PASSWORD,
  ROUTE_CUSTOMER_NOT_FOUND,
  ROUTE_QUESTIONS,
  ROUTE_SIGN_IN,
  ROUTE_TWO_FACTOR,
  ROUTE_WELCOME,
} from '@core/constants/AppRoutes';
import { Colors } from '@core/constants/Colors';
import { logUnhandledRoute, navigationRef } from '@core/navigation/navigationService';
import { isAndroid } from '@core/platform/platformFlags';
import { getVisitCount } from '@core/storage/markers';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { getActiveRouteName } from './activeRoute';
import { lazyScreen } from './lazyScreen';
import { WelcomeScreen } from './screens/welcome/WelcomeScreen';

const Stack = createNativeStackNavigator();

/**
 * One module holds the five screens below. import() loads it once and hands later calls the same
 * one, so the first screen asked for brings the code of the others with it.
 */
const laterScreens = () => import('./laterScreens');
const ChangePasswordScreen = lazyScreen(async () => (await laterScreens()).ChangePasswordScreen);
const CustomerNotFoundScreen = lazyScreen(async () => (await laterScreens()).CustomerNotFoundScreen);
const TwoFactorNavigator = lazyScreen(async () => (await laterScreens()).TwoFactorNavigator);
const QuestionNavigator = lazyScreen(async () => (await laterScreens()).QuestionNavigator);
const AppTabNavigator = lazyScreen(async () => (await laterScreens()).AppTabNavigator);

const APP_NAME = 'Kovra';
/** What comes after sign-in arrives while somebody fills in the form, not before it can be seen. */
const AFTER_FIRST_SCREEN_MS = 300;

/**
 * A copy, since DefaultTheme is the library's own shared object.
 */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.background } };

/** Android draws its own buttons over the app, on what a screen pins to its lower end. */
function useRootScreenStyle() {
  const { bottom } = useSafeAreaInsets();
  // A bottom inset of 48 becomes 48 on Android and 0 elsewhere.
  return { paddingBottom: isAndroid ? bottom : 0 };
}

function useVisitCount() {
  const [visitCount, setVisitCount] = useState<number>();
  useEffect(() => {
    // A failed read counts as one visit and so leads to the sign-in. Without the catch the count
    // would stay undefined and the screen empty.
    getVisitCount()
      .catch(() => 1)
      .then(setVisitCount);
  }, []);
  return visitCount;
}

/** The outermost screens. The signed-in part exists only while somebody is signed in. */
export const AppNavigator = observer(function AppNavigator() {
  const visitCount = useVisitCount();
  const contentStyle = useRootScreenStyle();
  // A ref, because remembering the route must not draw the navigator again.
  const lastRoute = useRef<string>(undefined);

  const onStateChange = (state?: NavigationState) => {
    if (!state) return;
    const route = getActiveRouteName(state);
    // The state also changes when only a route's parameters do; that is not another view.
    if (route !== lastRoute.current) Analytics.screenView(route);
    lastRoute.current = route;
    runInAction(() => (appStore.currentRoute = route));
  };

  // The navigator heeds initialRouteName only when it is first mounted, so a count that came later
  // would change nothing. With 0 the welcome screen opens, with 1 or more the sign-in.
  if (visitCount === undefined) return null;
  // The signed-in part needs an active customer besides the session. It and the welcome screen
  // clear contentStyle, and so go without the bottom padding.
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      onStateChange={onStateChange}
      onReady={() => setTimeout(AppTabNavigator.preload, AFTER_FIRST_SCREEN_MS)}
      documentTitle={{ formatter: () => APP_NAME }}
      // Routes are named across tabs, and some only exist while somebody is signed in.
      navigationInChildEnabled
      onUnhandledAction={logUnhandledRoute}
    >
      <Stack.Navigator
        initialRouteName={visitCount > 0 ? ROUTE_SIGN_IN : ROUTE_WELCOME}
        // What the stacks inside refuse, this one would take: a swipe on a tab's first screen would lead to the sign-in.
        screenOptions={{ headerShown: false, animation: 'none', gestureEnabled: false, contentStyle }}
        screenLayout={screenLayout}
      >
        <Stack.Screen name={ROUTE_SIGN_IN} component={SignInScreen} />
        <Stack.Screen name={ROUTE_CHANGE_PASSWORD} component={ChangePasswordScreen} />
        <Stack.Screen name={ROUTE_CUSTOMER_NOT_FOUND} component={CustomerNotFoundScreen} />
        {userStore.loggedIn && appStore.activeCustomerMaybe && (
          <Stack.Screen name={ROUTE_APP} component={AppTabNavigator} options={{ contentStyle: undefined }} />
        )}
        {appStore.isTwoFactor && <Stack.Screen name={ROUTE_TWO_FACTOR} component={TwoFactorNavigator} />}
        <Stack.Screen name={ROUTE_QUESTIONS} component={QuestionNavigator} />
        <Stack.Screen name={ROUTE_WELCOME} component={WelcomeScreen} options={{ contentStyle: undefined }} />
      </Stack.Navigator>
    </NavigationContainer>
  );
});
