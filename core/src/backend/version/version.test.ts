/*
 * Tests the comparison of version numbers, then the fallbacks of the app status against faked
 * replies.
 */
import { catchRequests } from '@core/http/catchRequests';
import { emptyMaintenanceNotice, emptyWarningNotice, hasOldVersion } from './version';
import { versionApi } from './versionApi';

// Parts compare as numbers: 1.10.0 is newer than 1.9.0, though as text it would sort first. In
// '1.60.5-beta' the last part is no number and counts as 0, which makes it equal to 1.60.0.
test.each([
  ['1.61.0', '1.60.5', true],
  ['2.0.0', '1.99.99', true],
  ['1.10.0', '1.9.0', true],
  ['1.60.5', '1.60.5', false],
  ['1.60', '1.60.0', false],
  ['1.60.5-beta', '1.60.0', false],
  ['', '0.0.0', false],
])('%p is newer than %p: %p', (version, installed, expected) => {
  expect(hasOldVersion(version, installed)).toBe(expected);
});

// The cast gets undefined past the type check; splitting it then throws.
test('a missing version is no version', () => {
  expect(() => hasOldVersion(undefined as never, '1.60.5')).toThrow();
});

const ongoing = { ...emptyWarningNotice, ongoing: true, header: 'Huoltokatko' };

// The header in the 'neither' case must vanish, because a notice that is not ongoing is replaced
// as a whole.
test.each([
  ['a break without a warning', { body: ongoing }, { ...ongoing, warning: emptyWarningNotice }],
  ['a warning alone', { body: { ongoing: false, warning: ongoing } }, { ongoing: false, warning: ongoing }],
  ['neither', { body: { ongoing: false, header: 'Ei näy' } }, emptyMaintenanceNotice],
  ['no object', { body: 'null' }, emptyMaintenanceNotice],
  ['a failing service', { status: 500 }, emptyMaintenanceNotice],
])('the app status: %s', async (_, answer, expected) => {
  catchRequests(() => answer);
  expect(await versionApi.maintenance()).toMatchObject(expected);
});
