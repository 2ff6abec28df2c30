/*
 * Checks the greetings on both sides of each change of hour.
 */
import { DayTexts, dayTimeText, EveningTexts, NightTexts } from './greeting';

test.each([
  ['00:00', NightTexts],
  ['04:59', NightTexts],
  ['05:00', ['morning']],
  ['10:59', ['morning']],
  ['11:00', DayTexts],
  ['16:59', DayTexts],
  ['17:00', EveningTexts],
  ['23:59', EveningTexts],
])('at %s each greeting of the hour comes up, and no other', (time, greetings) => {
  // With 300 draws, missing one of at most four greetings is practically impossible. Without a
  // zone the time is local.
  const drawn = Array.from({ length: 300 }, () => dayTimeText(new Date(`2026-03-02T${time}:00`)));
  expect([...new Set(drawn)].sort()).toEqual([...greetings].sort());
});
