/*
 * Tries faultsInPage on two small handmade pages. The sound one is full of near misses and must
 * give an empty list, the faulty one must give exactly the faults listed, in the order in which
 * they are found: texts first, then controls, labels and pressable boxes.
 */
import { expect, test } from '../test';
import { faultsInPage } from './faultsInPage';

/**
 * One unbroken line in 50 pixels, so a longer text is cut. Styles written after it win, which is
 * how the rows below swap the overflow.
 */
const narrow = 'width: 50px; overflow: hidden; white-space: nowrap';

/** A filled field, with its label on the border. */
const field = (label: string, place = '') => `
  <div style="position: relative; width: 200px; margin-bottom: 24px">
    <input aria-label="${label}" value="filled" style="height: 40px">
    <div style="position: absolute; top: -10px"><div aria-hidden="true" style="${place}">${label}</div></div>
  </div>`;

/**
 * Dotted words pass because none starts with a known namespace. The folded text has no height to
 * be partly seen in, and the soft hyphen makes two words of one.
 */
const sound = `
  <p>kovra.fi aino@signin.fi raportti.pdf</p>
  <p style="${narrow}; text-overflow: ellipsis">a name that ends in dots</p>
  <p style="${narrow}; overflow: auto">a text that scrolls</p>
  <p style="height: 0; overflow: hidden">folded away</p>
  <p style="width: 70px">Salkku&shy;tapahtumat</p>
  <p aria-hidden="true">NaN</p>
  ${field('First name')}${field('Last name')}
  <div style="cursor: pointer"><button>pressed</button></div>`;

/**
 * The amount is cut in spite of its dots, since a figure may not end in them. City's label starts
 * 10 + 30 = 40 pixels above its field, across the gap of 24 and into Street.
 */
const faulty = `
  <p>signin.title</p>
  <p>NaN €</p>
  <p style="width: 500px">${'long '.repeat(14)}</p>
  <p style="${narrow}">cut at the side</p>
  <p style="height: 10px; overflow: hidden">cut below</p>
  <p style="${narrow}; text-overflow: ellipsis">1 234 567,89 €</p>
  <p style="width: 70px; word-wrap: break-word">Rahatapahtumat</p>
  ${field('Street')}${field('City', 'margin-top: -30px')}${field('Country', 'height: 8px; overflow: hidden')}
  <button></button>
  <div role="button">not focusable</div>
  <div style="cursor: pointer">no control</div>`;

test('finds each fault, and nothing wrong where there is none', async ({ page }) => {
  await page.setContent(sound);
  // With signin as the one namespace, signin.title counts as a key and kovra.fi does not.
  expect(await page.evaluate(faultsInPage, ['signin'])).toEqual([]);
  await page.setContent(faulty);
  expect(await page.evaluate(faultsInPage, ['signin'])).toEqual([
    expect.stringContaining('signin.title'),
    expect.stringContaining('NaN €'),
    expect.stringContaining('runs off the page'),
    '"cut at the side" is cut off',
    '"cut below" is cut off',
    '"1 234 567,89 €" is cut off',
    '"Rahatapahtumat" goes on in the next line without a hyphen',
    expect.stringContaining('no name'),
    expect.stringContaining('not focusable'),
    'the label "City" lies over "Street"',
    'the label "Country" is cut off',
    expect.stringContaining('no control'),
  ]);
});
