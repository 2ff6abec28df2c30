import bundledChromium from '@sparticuz/chromium';
import { chromium } from '@playwright/test';

/** The package unpacks its browser when first asked. Two who ask at once would write one file together. */
export async function unpackBrowser() {
  if (process.platform === 'linux') await bundledChromium.executablePath();
}

/** An installed Chrome where there is one; on a bare Linux machine the one that ships inside a package. */
export async function launchBrowser() {
  if (process.platform !== 'linux') return chromium.launch({ channel: 'chrome' });
  return chromium.launch({ executablePath: await bundledChromium.executablePath(), args: ['--no-sandbox'] });
}
