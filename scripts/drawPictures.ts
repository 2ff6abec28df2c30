/*
 * Renders the drawings of pictureFiles to image files: each goes into the same browser page in
 * turn, which is then saved as a screenshot. Paths are relative, so it has to run from the folder
 * that holds node_modules.
 */
import { mkdir, readFile } from 'node:fs/promises';
import { dirname } from 'node:path';

import { launchBrowser } from '../e2e/launchBrowser';
import { pictureFiles } from './pictures/pictureFiles';

const FONT = 'node_modules/@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf';

/** Draws the pictures that ship with the app again, or those whose path holds the given text. */
async function drawPictures(wanted = '') {
  // Edges and letters come out alike on every machine.
  const browser = await launchBrowser('--use-angle=swiftshader', '--font-render-hinting=none');
  // A drawing of 400 by 400 units becomes a file of 800 by 800 pixels.
  const page = await browser.newPage({ deviceScaleFactor: 2 });
  const font = await readFile(FONT, 'base64');
  const style = `<style>
    @font-face { font-family: Figtree; src: url(data:font/ttf;base64,${font}) }
    body { margin: 0 }
    svg { display: block }
  </style>`;

  for (const { file, width, height, drawing } of pictureFiles) {
    if (!file.includes(wanted)) continue;
    await mkdir(dirname(file), { recursive: true });
    await page.setViewportSize({ width, height });
    await page.setContent(`${style}<svg width="${width}" height="${height}">${drawing}</svg>`);
    // Without this wait, a screenshot could show a bank's name in a substitute font.
    await page.evaluate(() => document.fonts.ready);
    // JPEG has no transparency; PNG keeps it where a drawing leaves the page bare.
    await page.screenshot(
      file.endsWith('.jpg')
        ? { path: file, type: 'jpeg', quality: 88 }
        : { path: file, type: 'png', omitBackground: true },
    );
  }

  await browser.close();
}

drawPictures(process.argv[2]);
