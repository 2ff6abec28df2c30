import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppWithError } from '../src/AppWithError';
import { wire } from '../src/wiring';
import { PASSWORD } from './accounts';
import { connectApp } from './connectApp';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// The first screens of the signed-in part bring all their modules with them.
const PATIENCE = { timeout: 15_000 };

let demo: Awaited<ReturnType<typeof connectApp>>;

beforeAll(async () => {
  wire();
  demo = await connectApp();
});
afterAll(() => demo.stop());

// The browser tests see the browser's half of each platform module; this one sees the phone's.
test('leads from the start to sign-in, to the home tab and to the portfolio', async () => {
  render(<AppWithError />);
  fireEvent.changeText(await screen.findByLabelText('Sähköposti', {}, PATIENCE), 'aino@kovra.example');
  fireEvent.changeText(screen.getByLabelText('Salasana'), PASSWORD);
  fireEvent.press(screen.getByRole('button', { name: 'Kirjaudu' }));
  await screen.findByText('Vuosi päättyy vakaasti', {}, PATIENCE);

  fireEvent.press(screen.getByLabelText('Omistukset'));
  expect(await screen.findByText('Norrsken Industri Ab', {}, PATIENCE)).toBeOnTheScreen();
}, 60_000);
