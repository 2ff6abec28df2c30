import { signIn } from '../e2e/signIn';
import { whenSeen, withPage } from './browser';

/** What a reply takes over a phone's network, at least. */
const REPLY_MS = 100;

/** The sign-in's own reply, and everything else at once: no app could be quicker. */
export const TWO_REPLIES_MS = 2 * REPLY_MS;

/** From pressing the button to a home tab with value, chart and feed. */
export const timeSignIn = (appFolder: string) =>
  withPage(appFolder, async (page, demo) => {
    await page.goto(demo.address);
    await page.getByRole('button', { name: 'Kirjaudu', exact: true }).waitFor();
    await page.waitForLoadState('networkidle');
    demo.backend.misbehaviour.rules = [{ match: '/api/', delayMs: REPLY_MS }];
    await signIn(page, 'aino@kovra.example');
    const pressed = Date.now();
    return (await whenSeen(page, 'Markkina-arvo', 'TUOTTO', 'Vuosi päättyy vakaasti')) - pressed;
  });
