/*
 * Renders the chart box with the real store, translations and conversion of the history, and
 * checks the texts a customer would read. Each test starts from the same clock, portfolio and five
 * points; showHistory replaces the points, and choose goes through the picker as a finger would.
 * As appStore is shared between the tests, beforeEach sets again what they change.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { subDays } from 'date-fns/subDays';
import { WidthProvider } from '@components/kit/layout';
import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import { toYieldHistory } from '@core/backend/reports/yieldHistory';
import { formatDateDash } from '@core/helpers/formatDates';
import '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { PointerArea } from './PointerArea';
import { PortfolioChartBox } from './PortfolioChartBox';

/**
 * Four different sums, so that the text tells which period was looked up.
 */
const marketValueChange = { oneMonth: 10, oneYear: 20, yearToDate: 30, total: 40 };

const setValue = (marketValue: number) =>
  appStore.setPortfolio({ marketValue, purchaseValue: 0, marketValueChange, assetClasses: [] });

const showChart = () =>
  render(
    <WidthProvider value={360}>
      <PortfolioChartBox />
    </WidthProvider>,
  );

/** The index at some days before today. */
function showHistory(...points: [daysAgo: number, value: number][]) {
  const twrTimeSerie = points.map(([daysAgo, value]) => ({
    date: `${formatDateDash(subDays(new Date(), daysAgo))}T00:00:00`,
    value,
  }));
  appStore.yieldHistory = toYieldHistory({ twrTimeSerie });
}

/**
 * Finds the opener by the label of the past year, so it works only while that scale is selected.
 */
function choose(scale: string) {
  fireEvent.press(screen.getByText('1 vuosi'));
  fireEvent.press(screen.getByText(scale));
  // Covers the 300 ms of the list's fade and the 50 ms before onChange.
  act(() => void jest.advanceTimersByTime(400));
}

beforeEach(() => {
  // Months count from zero: this is noon on 16 June 2025. The dates made by showHistory depend on
  // it.
  jest.useFakeTimers({ now: new Date(2025, 5, 16, 12) });
  appStore.showPicker = false;
  setValue(1000);
  appStore.reportingPortfolioList = [];
  // Within the past year the index goes from 110 to 121, which is +10 %; from the beginning it
  // goes from 100 to 121, which is +21 %.
  showHistory([1500, 100], [900, 80], [300, 110], [20, 132], [1, 121]);
});

test('shows the change in euros and in percent over the chosen scale', () => {
  showChart();
  expect(screen.getByText('+20 €')).toBeTruthy();
  expect(screen.getByText('+10,00 %')).toBeTruthy();

  choose('Alusta asti');
  expect(screen.getByText('+40 €')).toBeTruthy();
  expect(screen.getByText('+21,00 %')).toBeTruthy();
});

test('knows no euro change for six months', () => {
  showChart();
  choose('6 kuukautta');
  // Six months begin with the point of 20 days ago: 121 / 132 is 8.33 % down.
  expect(screen.getByText('-8,33 %')).toBeTruthy();
  expect(screen.queryByText(/€/)).toBeNull();
});

test('a new history is shown on the scale chosen before, from 2022 on for restricted portfolios', () => {
  showChart();
  choose('Alusta asti');
  act(() => showHistory([2000, 100], [900, 150], [1, 180]));
  expect(screen.getByText('+80,00 %')).toBeTruthy();
  act(() => void (appStore.reportingPortfolioList = [{ isRestricted: true } as ReportingPortfolio]));
  // The point of 2000 days ago lies before 2022 and drops out, so the change counts from 150 to
  // 180.
  expect(screen.getByText('+20,00 %')).toBeTruthy();
});

test('offers only scales that have a line to show', () => {
  // The last two points lie in this year, which is enough for a line; none lies in the past month.
  showHistory([300, 100], [100, 101], [60, 102]);
  showChart();
  fireEvent.press(screen.getByText('1 vuosi'));
  expect(screen.getByText('Vuoden alusta')).toBeTruthy();
  expect(screen.queryByText('1 kuukausi')).toBeNull();
});

test('a scale without points keeps the picker', () => {
  showHistory([900, 100], [800, 101]);
  showChart();
  expect(screen.getByText('0,00 %')).toBeTruthy();
  choose('Alusta asti');
  expect(screen.getByText('+1,00 %')).toBeTruthy();
});

test.each([
  ['the index has not moved', () => showHistory([2, 100], [1, 100])],
  ['there is one point', () => showHistory([1, 120])],
  ['the portfolio is worth nothing', () => setValue(0)],
])('shows nothing while %s', (_, prepare) => {
  prepare();
  showChart();
  expect(screen.toJSON()).toBeNull();
});

test('the cursor tells the value and the date of the nearest point, and nothing beyond the last one', () => {
  showChart();
  const moveTo = (x?: number) => act(() => screen.UNSAFE_getByType(PointerArea).props.onMove(x));
  moveTo(0);
  expect(screen.getByText('0 %')).toBeTruthy();
  // The day 300 days back, where the past year's series starts. Its index of 110 reads as 0 %, as
  // the change counts from the first point shown.
  expect(screen.getByText('20.8.2024')).toBeTruthy();
  moveTo(10_000);
  expect(screen.queryByText('0 %')).toBeNull();
});
