/*
 * Renders the calculator and reads its Finnish texts as a customer would, then checks ladders,
 * axis labels and ticks as plain functions. The translations are imported for their effect alone,
 * as elements are found by their texts. The tests share `appStore`: the first needs it without a
 * market value, and the second fills it and leaves it filled, so their order matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Portfolio } from '@core/backend/reports/portfolio';
import '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { getClosest, monthlyLadder, oneOffLadder, positionFromValue } from './amountLadders';
import { formatYLabel } from './axisLabels';
import { CalculatorContent } from './CalculatorContent';
import { roundTicks } from './roundTicks';

/**
 * Formatted amounts have no-break spaces between the thousands and before the euro sign, which
 * plain ones wouldn't match.
 */
const amount = (text: string) => text.replaceAll(' ', '\u00a0');
/**
 * Sends what the slider itself counts: a position on the ladder for amounts, the years for the
 * time.
 */
const slide = (name: string, value: number) => fireEvent(screen.getByLabelText(name), 'change', value);
const expectShown = (...texts: string[]) => {
  for (const text of texts) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
};

// 240 payments of 100 € make 24 000 €, and the remaining 17 103 € are the return. Without a
// strategy the usual 5 % applies.
test('forecasts a usual saver', () => {
  render(<CalculatorContent />);
  expectShown(amount('41 103 €'), amount('24 000 €'), amount('17 103 €'), 'JOLLE TUOTTOA (5,00 %)');
  expect(screen.queryByText('RISKITASO')).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();
});

// The 512 € fit a twelfth of 5 % added each month: 10 000 × (1 + 0.05 / 12)^12 is about 10 511.6.
// With the 20 000 € counted in, the same factor turns 30 000 € into 31 535 €.
test('follows the sliders and counts in what the customer owns', () => {
  appStore.setPortfolio({ marketValue: 20_000, assetClasses: [] } as unknown as Portfolio);
  render(<CalculatorContent />);
  slide('Kuukausisijoitus', 0);
  slide('Kertasijoitus', positionFromValue(oneOffLadder, 10_000));
  slide('Sijoitusaika', 1);
  expectShown(amount('10 512 €'), amount('10 000 €'), amount('512 €'), '1 v');

  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expectShown(amount('31 535 €'), amount('30 000 €'));
});

// 75 is 5 away from both 70 and 80, and the strict comparison in `getClosest` keeps the one found
// first.
test('the sliders reach from nothing to their highest amounts, and take the lower of two close ones', () => {
  expect([monthlyLadder.length, monthlyLadder[0], monthlyLadder.at(-1)]).toEqual([69, 0, 5000]);
  expect([oneOffLadder.length, oneOffLadder[0], oneOffLadder.at(-1)]).toEqual([33, 0, 500_000]);
  expect(getClosest(monthlyLadder, 75)).toBe(70);
});

test.each([
  [0.5, '0 €'],
  [999, '999 €'],
  [1000, '1 k€'],
  [2_500_000, '2.5 M€'],
  [-2000, '-2 k€'],
])('%d stands on the axis as %s', (value, label) => expect(formatYLabel(value)).toBe(label));

// No tick goes beyond the top: 41 103 ends at 40 000, whereas 500 is a tick itself.
test.each([
  [0, [0]],
  [41_103, [0, 10_000, 20_000, 30_000, 40_000]],
  [10_512, [0, 5000, 10_000]],
  [500, [0, 100, 200, 300, 400, 500]],
])('the axis up to %d', (top, ticks) => expect(roundTicks(top)).toEqual(ticks));
