import { median, whenSeen, withPage } from './browser';

const ROUNDS = 7;

/** Milliseconds from opening the page to the moment when the text can be seen. */
const timeToText = (appFolder: string, text: string) =>
  withPage(appFolder, async (page, demo) => {
    const opened = Date.now();
    await page.goto(demo.address, { waitUntil: 'commit' });
    return (await whenSeen(page, text)) - opened;
  });

/** By turns, so that a busy moment of the machine strikes both. */
export async function compareOpening(appFolder: string, emptyFolder: string) {
  const app: number[] = [];
  const empty: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    empty.push(await timeToText(emptyFolder, 'Empty'));
    app.push(await timeToText(appFolder, 'Kirjaudu'));
  }
  return { app: median(app), empty: median(empty) };
}
