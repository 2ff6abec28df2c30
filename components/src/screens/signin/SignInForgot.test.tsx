/*
 * Checks where a person lands when a bank identification returns to the app by a link. The
 * device's links, the in-app browser and the reset request are mocked, so a test delivers the link
 * by hand to the listeners the screen has registered. It opens a small navigator, presses the link
 * on the screen, delivers a query and compares the current route and its parameters with what is
 * expected. The session and the stored bank visit are the real state that decides whether a return
 * still counts.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { authentication } from '@core/backend/authentication/authenticationService';
import { navigationRef, NavigationService } from '@core/navigation/navigationService';
import { userStore } from '@core/stores/userStore';
import { SignInForgot } from './SignInForgot';

// The initial link is the same notfound in all tests here, so a screen that followed it without a
// begun visit would leave SignIn at once.
jest.mock('react-native/Libraries/Linking/Linking', () => ({
  __esModule: true,
  default: {
    getInitialURL: jest.fn(async () => 'vantrel://?result=notfound'),
    addEventListener: jest.fn(),
  },
}));
// Opening resolves right away and brings no result, so the outcome has to arrive as a link.
jest.mock('@core/platform/inAppBrowser', () => ({
  openInAppBrowser: async () => 'opened',
  dismissInAppBrowser: async () => undefined,
}));

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const onError = jest.fn();
/**
 * Defined once outside open, so the navigator gets the same component type each time.
 */
const SignIn = () => <SignInForgot onError={onError} />;

/**
 * Made new before each test. A listener is in it from its registration until its removal, so a
 * link reaches only screens that still listen.
 */
let listeners: Set<(event: { url: string }) => void>;

/**
 * The set is copied before the loop, because a listener may remove itself or add another while it
 * is called.
 */
const openLink = (query: string) =>
  act(async () => [...listeners].forEach((listener) => listener({ url: `vantrel://?${query}` })));

/**
 * The press has to come first: a link without it leads nowhere, as a test below shows.
 */
async function identify(query: string) {
  await act(async () => fireEvent.press(screen.getByRole('link')));
  await openLink(query);
}

const open = () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="SignIn" component={SignIn} />
        <Stack.Screen name="CustomerNotFound" component={Nothing} />
        <Stack.Screen name="ChangePassword" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The empty act lets pending promises settle, among them the read of the initial link, before a
  // test looks at the route.
  return act(async () => undefined);
};

/**
 * Leaves the parameters out when there are none, so a bare route compares equal to a list of one
 * entry.
 */
const shown = () => {
  const { name, params } = navigationRef.getCurrentRoute()!;
  return params ? [name, params] : [name];
};

beforeEach(() => {
  listeners = new Set();
  jest.mocked(Linking.addEventListener).mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  jest
    .spyOn(authentication, 'resetInfo')
    .mockImplementation(async (token) =>
      token === 'known' ? { success: true, email: 'aino@kovra.example' } : { success: false },
    );
});

test('the return that opened the app is followed once, however often the screen is built', async () => {
  // Stored before the screen opens, with the present time, so the initial link counts as the
  // answer to a visit just begun.
  await AsyncStorage.setItem('bankVisit', JSON.stringify({ flow: 'password', begun: Date.now() }));
  await open();
  expect(shown()).toEqual(['CustomerNotFound']);
  // The second screen finds the same initial link again, so staying on SignIn shows that it wasn't
  // followed twice.
  screen.unmount();
  await open();
  expect(shown()).toEqual(['SignIn']);
});

/**
 * The query carries the address as uusi%40kovra.example, and the parameter has it decoded. Where
 * the query lacks username and customerid, empty strings are expected.
 */
const newLogin = { mode: 'new', email: 'uusi@kovra.example', token: 'known', customerid: '7' };

// In the row for a forgotten password the link names another address than the reply of resetInfo,
// and the one from the reply is expected.
test.each<[query: string, shown: [route: string, params?: object]]>([
  ['result=notfound&token=known', ['CustomerNotFound']],
  ['result=new&token=known&username=uusi%40kovra.example&customerid=7', ['ChangePassword', newLogin]],
  ['result=new&token=known', ['ChangePassword', { ...newLogin, email: '', customerid: '' }]],
  [
    'token=known&username=somebody@else.example',
    ['ChangePassword', { mode: 'forgotpassword', email: 'aino@kovra.example', token: 'known' }],
  ],
  ['result=ok&token=unknown', ['SignIn']],
  ['result=ok', ['SignIn']],
  ['result=error&token=known', ['SignIn']],
])('the bank returns with %s', async (query, expected) => {
  // The mock is shared by all rows, so it is cleared for the count below: one error where the
  // person stays on SignIn, none where they are led on.
  onError.mockClear();
  await open();
  await identify(query);
  expect(shown()).toEqual(expected);
  expect(onError).toHaveBeenCalledTimes(expected[0] === 'SignIn' ? 1 : 0);
});

test('a link that nobody here asked for leads nowhere, and a second identification leads on again', async () => {
  await open();
  await openLink('token=known');
  expect(shown()).toEqual(['SignIn']);
  // The second round would fail if the first left something behind that kept a later return from
  // being followed.
  for (let time = 0; time < 2; time++) {
    await identify('result=notfound');
    expect(shown()).toEqual(['CustomerNotFound']);
    act(() => NavigationService.navigate('SignIn'));
  }
});

test('whoever has begun to sign in meanwhile is not led away', async () => {
  // Ends the session while the reply is still under way, so the reply succeeds but belongs to a
  // session that is over, and it must not open ChangePassword.
  jest.mocked(authentication.resetInfo).mockImplementation(async () => {
    userStore.endSession();
    return { success: true, email: 'aino@kovra.example' };
  });
  await open();
  await identify('token=known');
  expect(shown()).toEqual(['SignIn']);
});
