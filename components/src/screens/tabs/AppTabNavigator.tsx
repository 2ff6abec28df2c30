/*
 * Mounts the four tabs side by side and ties the tab bar to the route in view. One table gives
 * each tab its stack, icon, label and a rule for when the bar shows, and the navigator is drawn
 * from that table. The current route comes from the shared store, so a move inside a nested stack
 * can hide or bring back the bar out here. In a browser, the scenes that are not focused are also
 * hidden by style.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';
import { IconHome, IconPortfolio, IconProfile, IconReport } from '@components/icons/MainIcons';
import { AboveTabBar, shownTabBar, TabBar } from '@components/kit/headers';
import { screenLayout } from '@components/screens/app/screenLayout';
import {
  ROUTE_HOME_TAB,
  ROUTE_PORTFOLIO_TAB,
  ROUTE_PROFILE_TAB,
  ROUTE_REPORT_TAB,
} from '@core/constants/AppRoutes';
import { Colors } from '@core/constants/Colors';
import { isAtHome } from '@core/navigation/navigationService';
import { closeAppByBackButton } from '@core/platform/backButton';
import { appStore } from '@core/stores/appStore';
import { getHomeTabBarVisibility, HomeNavigator } from './HomeNavigator';
import { getPortfolioTabBarVisibility, PortfolioNavigator } from './PortfolioNavigator';
import { getProfileTabBarVisibility, ProfileNavigator } from './ProfileNavigator';
import { getReportTabBarVisibility, ReportNavigator } from './ReportNavigator';

const Tab = createBottomTabNavigator();

/** In a browser the other tabs lie under the one in view, and the Tab key would lead through all their buttons. */
const outOfReach: object = Platform.select({ web: { visibility: 'hidden' }, default: {} });

/**
 * What one tab needs: its route name also serves as the React key, so no two entries may share
 * one.
 */
interface TabDefinition {
  route: string;
  label: string;
  navigator: ComponentType;
  icon: ComponentType<{ color?: string }>;
  /**
   * Gets the route from the store, which may be undefined. The home, report and profile rules turn
   * that into an empty string and answer true, so their bar shows before a route is known.
   */
  isBarVisible: (route?: string) => boolean;
}

/** The signed-in part of the app. All four stacks exist at once, so that a route of any tab can be opened. */
export const AppTabNavigator = observer(function AppTabNavigator() {
  const { t } = useTranslation();
  // Built inside the component because the labels go through t. The start tab is chosen by name
  // below, so reordering the entries does not change where the app opens.
  const tabs: TabDefinition[] = [
    {
      route: ROUTE_HOME_TAB,
      label: t('menu.frontpage'),
      navigator: HomeNavigator,
      icon: IconHome,
      isBarVisible: getHomeTabBarVisibility,
    },
    {
      route: ROUTE_PORTFOLIO_TAB,
      label: t('menu.portfolio'),
      navigator: PortfolioNavigator,
      icon: IconPortfolio,
      isBarVisible: getPortfolioTabBarVisibility,
    },
    {
      route: ROUTE_REPORT_TAB,
      label: t('menu.reports'),
      navigator: ReportNavigator,
      icon: IconReport,
      isBarVisible: getReportTabBarVisibility,
    },
    {
      route: ROUTE_PROFILE_TAB,
      label: t('menu.information'),
      navigator: ProfileNavigator,
      icon: IconProfile,
      isBarVisible: getProfileTabBarVisibility,
    },
  ];
  // Read during render, inside observer, so that a change of route draws the tabs again and each
  // visibility rule is asked anew.
  const { currentRoute } = appStore;
  // Set up once per mount. Whatever the call returns is handed to React as the effect's cleanup.
  useEffect(() => closeAppByBackButton(isAtHome), []);

  // The screen options are a function because focus changes while the app runs: a scene gets the
  // hidden style only while its tab is not focused, and outside the browser that style is empty.
  return (
    <Tab.Navigator
      tabBar={(props) => <TabBar {...props} />}
      initialRouteName={ROUTE_HOME_TAB}
      screenLayout={(screen) => <AboveTabBar options={screen.options}>{screenLayout(screen)}</AboveTabBar>}
      screenOptions={{
        lazy: false,
        headerShown: false,
        tabBarShowLabel: false,
        tabBarActiveTintColor: Colors.primary,
        tabBarInactiveTintColor: Colors.inactiveTint,
      }}
    >
      {tabs.map(({ route, label, navigator, icon: Icon, isBarVisible }) => (
        <Tab.Screen
          key={route}
          name={route}
          component={navigator}
          options={({ navigation }) => ({
            sceneStyle: navigation.isFocused() ? undefined : outOfReach,
            tabBarAccessibilityLabel: label,
            // The navigator passes in the active or inactive tint, so the icon must take its
            // colour from here. With labels switched off, the label above serves as the
            // accessibility text only.
            tabBarIcon: ({ color }) => <Icon color={color} />,
            tabBarStyle: isBarVisible(currentRoute) ? shownTabBar : { display: 'none' },
          })}
        />
      ))}
    </Tab.Navigator>
  );
});
