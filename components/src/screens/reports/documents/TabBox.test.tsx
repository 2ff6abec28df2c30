/*
 * Tests the tabs and the stepwise growth of TabBox, with groups built by the real tabReducer. Fake
 * timers are on throughout, so each press is followed by running them out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TabBox } from './TabBox';
import { type TabGroup, type TabItem, tabReducer } from './tabGroups';

/**
 * The ids count from 0 within each call, so two calls for one year repeat them.
 */
const documents = (tabValue: string, count: number): TabItem[] =>
  Array.from({ length: count }, (_, id) => ({ id, tabValue, title: `${tabValue} ${id}`, titleRight: '' }));

const draw = (...items: TabItem[]) => {
  const open = jest.fn();
  const titles = items.reduce(tabReducer, [] as TabGroup[]);
  render(<TabBox titles={titles} onListItemPressed={open} emptyText="Ei sopimuksia" />);
  return { open, titles };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (name: string) => {
  fireEvent.press(screen.getByText(name));
  act(() => jest.runAllTimers());
};

test('shows twenty documents more at each press, in every tab', () => {
  // The year 2021 comes in two batches, 1 + 21 = 22, and must still end up as one tab.
  const { open, titles } = draw(...documents('2021', 1), ...documents('2023', 45), ...documents('2021', 21));
  expect(titles.map(({ title, items }) => [title, items.length])).toEqual([
    ['2021', 22],
    ['2023', 45],
  ]);
  expect(screen.getByText('Näytetään 20/22')).toBeTruthy();
  press('2023');
  press('Lataa lisää');
  expect(screen.getByText('Näytetään 40/45')).toBeTruthy();
  // The second page opened under 2023 counts here too: 40 would fit, so all 22 are shown and the
  // button is gone.
  press('2021');
  expect(screen.getByText('Näytetään 22/22')).toBeTruthy();
  expect(screen.queryByText('Lataa lisää')).toBeNull();

  fireEvent.press(screen.getByLabelText('2021 20 PDF'));
  act(() => jest.runAllTimers());
  // Index 21 is the last of the group: one document from the first batch, then ids 0 to 20 from
  // the second.
  expect(open).toHaveBeenCalledWith(titles[0].items[21]);
});

test('without documents there is one line', () => {
  draw();
  expect(screen.getByText('Ei sopimuksia')).toBeTruthy();
  expect(screen.queryByText(/^Näytetään/)).toBeNull();
});
