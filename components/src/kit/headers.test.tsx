/*
 * Renders `TabBar` in a real tab navigator and checks that a strip as high as the lower inset
 * shows only while the bar is hidden.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TabBar } from './headers';

// With blurred navigation `TabBar` returns before it reaches the strip.
jest.mock('./screens', () => ({ useBlurredNavigation: false }));

const Tab = createBottomTabNavigator();
const SYSTEM_BAR = 48;
/**
 * Given up front, so that the insets don't have to be measured.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 740 },
  insets: { top: 24, left: 0, right: 0, bottom: SYSTEM_BAR },
};

// The tabs would go on settling after the test.
beforeEach(() => jest.useFakeTimers());

test.each([
  ['hidden', { display: 'none' } as const, expect.arrayContaining([{ height: SYSTEM_BAR }])],
  ['shown', undefined, undefined],
])("while the tab bar is %s, screens end above Android's own buttons", (_, tabBarStyle, place) => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <Tab.Navigator tabBar={(props) => <TabBar {...props} />} screenOptions={{ tabBarStyle }}>
          <Tab.Screen name="Home">{() => null}</Tab.Screen>
        </Tab.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  // Without a strip the query gives null and the style undefined, as the second row expects.
  expect(screen.queryByTestId('systemBar')?.props.style).toEqual(place);
});
