/*
 * Checks which way an address leaves the app: into the browser over it, out to the phone, or not
 * at all. The real `openUrl`, `OpenLink` and `openStorePage` run, and mocks take the place of the
 * platform calls at the end, so the choices made on the way there are tested too. The table tells
 * the ways apart by counting the calls of both mocks.
 */
import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';
import { openStorePage } from '@core/platform/systemLinks';
import { OpenLink, openUrl } from './links';

jest.mock('expo-web-browser', () => ({
  openBrowserAsync: jest.fn(async () => ({ type: 'cancel' })),
  dismissBrowser: jest.fn(async () => undefined),
}));
const openBrowser = jest.mocked(WebBrowser.openBrowserAsync);
const openSystem = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

// What follows on a closed page would hold up the end of the run.
beforeEach(() => jest.useFakeTimers());
// Forgets the calls but keeps the mocked results, so the rejections set in the last test would
// reach a test placed after it.
afterEach(() => jest.clearAllMocks());

// `openUrl` looks for "http" anywhere in the address, which is why a mail address with a web
// address in its body is a browser case.
test.each([
  ['https://kovra.example/raportti.pdf?token=a', 'browser'],
  ['tel:+358000000000', 'system'],
  ['mailto:palaute@kovra.example', 'system'],
  ['mailto:palaute@kovra.example?body=https://kovra.example', 'browser'],
  ['javascript:alert(1)', 'nowhere'],
  [' JavaScript:fetch("https://kovra.example")', 'nowhere'],
  ['java\nscript:alert("http")', 'nowhere'],
  ['\u0001data:text/html,<script>//http</script>', 'nowhere'],
  ['https://kovra.example/?next=javascript:1', 'browser'],
  ['/pages/kirje?aika=9:00', 'system'],
  ['app-settings:', 'system'],
  ['intent://pay#Intent;scheme=http;end', 'nowhere'],
  ['vantrel://?result=ok&token=a', 'nowhere'],
])('%j opens in %s', async (address, place) => {
  await openUrl(address);
  // Comparing both counts also catches an address that opens twice or in both places.
  expect([openBrowser.mock.calls.length, openSystem.mock.calls.length]).toEqual([
    place === 'browser' ? 1 : 0,
    place === 'system' ? 1 : 0,
  ]);
});

test("a store's page opens, whatever its scheme", async () => {
  await openStorePage('itms-apps://apps.example/id1');
  expect(openSystem).toHaveBeenCalledWith('itms-apps://apps.example/id1');
});

test('what does not open fails without a word', async () => {
  openBrowser.mockRejectedValue(new Error('no browser'));
  openSystem.mockRejectedValue(new Error('no telephone'));
  // Gives back no promise to wait for, so a rejection that it let through would surface as an
  // unhandled one.
  OpenLink('https://kovra.example/');
  await expect(openUrl('https://kovra.example/')).resolves.toBeUndefined();
  await expect(openUrl('tel:+358000000000')).resolves.toBeUndefined();
});
