/*
 * Tests the grouping of funds by style and the timing of repeated loads. The second part runs on
 * fake timers with a source whose list each test can fill, so a minute of waiting takes no real
 * time.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Fund } from '@core/backend/funds/fund';
import { appStore } from '@core/stores/appStore';
import { fundsByStyle } from './FundListContent';
import { useRepeatedLoad } from './useRepeatedLoad';

const fund = (ticker: string, investmentStyle?: string): Fund => ({
  ticker,
  name: ticker,
  assetClassId: 'A',
  investmentStyle,
});

// 'Y' is 0x59, 'a' 0x61 and 'Ä' 0xC4, hence the order expected here; a comparison by locale would
// put 'arvo' first.
test('groups funds by style in the order of code units, those without one last', () => {
  const funds = [
    fund('1'),
    fund('2', 'Ämpäri'),
    fund('3', 'Yhdistelmä'),
    fund('4', 'arvo'),
    fund('5', 'Yhdistelmä'),
  ];
  expect(fundsByStyle(funds).map(([style, members]) => [style, members.length])).toEqual([
    ['Yhdistelmä', 2],
    ['arvo', 1],
    ['Ämpäri', 1],
    ['', 1],
  ]);
});

describe('a list that is asked for', () => {
  let list: Fund[];
  const load = jest.fn();
  // Reads the variable at each call, so a list assigned later by load is seen.
  const source = { read: () => list, load };
  // The async variant also lets promises settle between timers, and act applies the state changes
  // that follow.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  beforeEach(() => {
    jest.useFakeTimers();
    list = [];
    // Clears the implementation as well as the calls, so counts start from zero in each test.
    load.mockReset();
  });
  afterEach(() => jest.useRealTimers());

  test('shows two seconds after its reply, or at once when it was there before', async () => {
    load.mockImplementation(async () => void (list = [fund('1')]));
    const { result } = renderHook(() => useRepeatedLoad(source));
    await pass(1999);
    expect(result.current.items).toBeUndefined();
    await pass(1);
    expect(result.current.items).toHaveLength(1);
    // A second hook finds the list filled and shows it without waiting, and the count of loads
    // stays at one.
    expect(renderHook(() => useRepeatedLoad(source)).result.current.items).toHaveLength(1);
    expect(load).toHaveBeenCalledTimes(1);
  });

  test.each([true, false])('is given up after five loads, and told as failed: %s', async (hasFailed) => {
    load.mockImplementation(async () => void (appStore.error = hasFailed));
    const { result } = renderHook(() => useRepeatedLoad(source));
    await pass(60_000);
    expect(load).toHaveBeenCalledTimes(5);
    expect(result.current).toMatchObject({ items: [], hasFailed });
    // A retry loads at once, making the sixth call without any time passing.
    act(() => result.current.retry());
    await pass(0);
    expect(load).toHaveBeenCalledTimes(6);
  });

  // The list stays empty, so a mounted hook would go on asking during that minute.
  test('is no longer asked for once its screen has gone', async () => {
    const { unmount } = renderHook(() => useRepeatedLoad(source));
    await pass(0);
    unmount();
    await pass(60_000);
    expect(load).toHaveBeenCalledTimes(1);
  });
});
