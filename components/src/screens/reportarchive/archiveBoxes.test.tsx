/*
 * Checks which choices the boxes of the archive keep and which they drop when their data changes.
 * A rerender with other props stands for a change of year, so the state inside the component
 * carries over from step to step. The texts looked for are Finnish.
 */
import { Picker } from '@react-native-picker/picker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PublicationServiceDocument } from '@core/backend/reports/archive';
import type { MonthReport } from './archiveFiles';
import { CollapsibleReportList } from './CollapsibleReportList';
import { MonthsBox } from './MonthsBox';
import { QuartalPanel } from './QuartalPanel';

// Timers move only when a test calls runAllTimers, so what waits on them must be run by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Worked out at run time, as the box treats the running year unlike the others.
 */
const thisYear = new Date().getFullYear();

/**
 * The date doubles as the file id: equal dates give equal statements in new objects, other dates
 * give other documents.
 */
const statement = (endDate: string): PublicationServiceDocument => ({
  type: 'PublicationService',
  reportId: 'YearlyBankStatement',
  documentFileId: endDate,
  customerId: 1,
  endDate,
  name: 'Tilit',
});

/**
 * Keeps the order given, so 3, 1, 2 shows that the month is chosen by its number and not by its
 * place.
 */
const monthsOf = (year: number, ...months: number[]): MonthReport[] =>
  months.map((month) => ({ year, month, filename: 'a.pdf', path: '/a.pdf' }));

const own = 'portfolio.wealth-own';
const insurance = 'portfolio.insurance';
/**
 * The label reads "Valitse kuukausi: Maaliskuu", and the part after the colon is the month.
 */
const chosenMonth = () => screen.getByLabelText(/^Valitse kuukausi/).props.accessibilityLabel.split(': ')[1];
/**
 * Gives null where getBy would throw, so it can also show that there is no report.
 */
const report = () => screen.queryByText('Kuukausiraportti');

test('opens on the latest month of this year and on the first one of any other', () => {
  const { rerender } = render(<MonthsBox isSmall months={{ [own]: monthsOf(thisYear, 3, 1, 2) }} />);
  expect(chosenMonth()).toBe('Maaliskuu');
  rerender(<MonthsBox isSmall months={{ [own]: monthsOf(thisYear - 1, 3, 1, 2) }} />);
  expect(chosenMonth()).toBe('Tammikuu');
});

test('keeps the month when the category changes, and the category when the year changes', () => {
  const months = { [own]: monthsOf(2020, 1, 2), [insurance]: monthsOf(2020, 2) };
  const { rerender } = render(<MonthsBox isSmall months={months} />);
  fireEvent.press(screen.getByText('Vakuutusvarallisuus'));
  act(() => jest.runAllTimers());
  // Insurance has only February here, yet January stays chosen, so there is no report to show.
  expect([chosenMonth(), report()]).toEqual(['Tammikuu', null]);

  // The two categories have different months, so June can only come from insurance having been
  // kept.
  rerender(<MonthsBox isSmall months={{ [own]: monthsOf(2019, 5), [insurance]: monthsOf(2019, 6) }} />);
  expect(chosenMonth()).toBe('Kesäkuu');
  expect(report()).toBeTruthy();
  // This year has no insurance at all, so the box falls back on own wealth and its July.
  rerender(<MonthsBox isSmall months={{ [own]: monthsOf(2018, 7) }} />);
  expect(chosenMonth()).toBe('Heinäkuu');
});

test('the wheel of an iPhone only proposes a month', () => {
  render(<MonthsBox isSmall months={{ [own]: monthsOf(2020, 1, 2, 3) }} />);
  fireEvent.press(screen.getByLabelText(/^Valitse kuukausi/));
  // Turns the wheel to 3 by its own event. The field has to say January until the button is
  // pressed.
  fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', 3);
  expect(chosenMonth()).toBe('Tammikuu');
  fireEvent.press(screen.getByText('Valitse'));
  act(() => jest.runAllTimers());
  expect(chosenMonth()).toBe('Maaliskuu');
});

test('an open list closes for other statements only', () => {
  const draw = (...endDates: string[]) => (
    <CollapsibleReportList title="Vuositiliotteet" items={endDates.map(statement)} />
  );
  const { rerender } = render(draw('2021-03-05'));
  fireEvent.press(screen.getByText('Vuositiliotteet'));
  // New objects with the same content must not close the list.
  rerender(draw('2021-03-05'));
  expect(screen.getByText('Tilit - 5.3.2021')).toBeTruthy();
  rerender(draw('2020-03-05'));
  // The list closed when the 2020 statement came, and the return of the first one must not open it
  // again.
  rerender(draw('2021-03-05'));
  expect(screen.queryByText(/^Tilit/)).toBeNull();
});

test('the quarter stays when the year changes, also one without statements', () => {
  const draw = (...endDates: string[]) => (
    <QuartalPanel title="Luettelot" statements={endDates.map(statement)} />
  );
  // Opens on Q4, although Q1 has statements too.
  const { rerender } = render(draw('2021-01-01', '2021-03-31', '2021-12-31'));
  fireEvent.press(screen.getByText('Luettelot'));
  expect(screen.getByText('31.12.2021')).toBeTruthy();
  // Q2 has none, so its button is disabled and the press must leave Q4 in place.
  fireEvent.press(screen.getByText('Q2'));
  expect(screen.getByText('31.12.2021')).toBeTruthy();
  fireEvent.press(screen.getByText('Q1'));
  expect(screen.getByText('1.1.2021')).toBeTruthy();

  // Q1 stays selected while the only statement belongs to Q2, so the open list is empty.
  rerender(draw('2020-06-30'));
  expect(screen.queryByText(/2020/)).toBeNull();
  fireEvent.press(screen.getByText('Q2'));
  expect(screen.getByText('30.6.2020')).toBeTruthy();
});
