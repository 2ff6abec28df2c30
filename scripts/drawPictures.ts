import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';

import { chromium } from '@playwright/test';
import bundledChromium from '@sparticuz/chromium';

import { pictureFiles } from './pictures/pictureFiles';

/** Draws every picture that ships with the app again, at twice the size in which it is shown. */
async function drawPictures(wanted: string) {
  const browser = await chromium.launch({
    executablePath: await bundledChromium.executablePath(),
    args: bundledChromium.args,
  });
  const page = await browser.newPage({ deviceScaleFactor: 2 });

  for (const { file, width, height, drawing } of pictureFiles) {
    if (!file.includes(wanted)) continue;
    await mkdir(dirname(file), { recursive: true });
    await page.setViewportSize({ width, height });
    await page.setContent(
      `<style>body{margin:0}svg{display:block}</style>
       <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`,
    );
    await page.screenshot(
      file.endsWith('.jpg')
        ? { path: file, type: 'jpeg', quality: 78 }
        : { path: file, type: 'png', omitBackground: true },
    );
  }

  await browser.close();
}

drawPictures(process.argv[2] ?? '');
