/*
 * Pins down the address text: only the first line break within the street is removed, and a
 * missing postal code or address gives the unknown text.
 */
import { translation } from '@core/language/translation';
import { addressOrUnknown } from './knownTexts';

const home = { street: 'Katu 1', postalCode: '00999', city: 'Helsinki' };

test.each([
  [home, 'Katu 1\n00999 Helsinki'],
  [{ ...home, street: 'Katu 1\nB 2\nc/o Aalto' }, 'Katu 1B 2\nc/o Aalto\n00999 Helsinki'],
  [{ ...home, postalCode: '' }, 'Ei tiedossa'],
  [null, 'Ei tiedossa'],
])('the address %j', (address, text) => expect(addressOrUnknown(address, translation.t)).toBe(text));
