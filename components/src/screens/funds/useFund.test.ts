/*
 * Checks how the hook answers from the store, from cash or from findFund, which is mocked so that
 * a test decides the result and can count the requests. The screens share one fund through
 * appStore, so a second hook with the same ticker needs no request. The later tests change the
 * ticker on a mounted hook, where an old answer could still be in its state.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Fund } from '@core/backend/funds/fund';
import { findFund } from '@core/backend/funds/fundService';
import { ErrorCode } from '@core/http/serviceResult';
import { appStore } from '@core/stores/appStore';
import { useFund } from './useFund';

jest.mock('@core/backend/funds/fundService');
const find = jest.mocked(findFund);

const fund = (ticker: string): Fund => ({ ticker, name: ticker, assetClassId: 'A' });

// The store outlives a test. A SAIMAA left in it would answer the next lookup of SAIMAA without a
// request, and mockReset drops both the counted calls and the result set earlier.
beforeEach(() => {
  find.mockReset();
  appStore.fund = undefined;
});

test('a fund is looked up once for all screens', async () => {
  find.mockResolvedValue({ success: true, response: fund('SAIMAA') });
  const first = renderHook(() => useFund('SAIMAA'));
  await waitFor(() => expect(first.result.current.fund?.name).toBe('SAIMAA'));
  // Mounted only after the first lookup has filled appStore.fund, so knownFund finds SAIMAA there
  // and the count stays at one.
  const second = renderHook(() => useFund('SAIMAA'));
  await waitFor(() => expect(second.result.current.fund?.name).toBe('SAIMAA'));
  expect(find).toHaveBeenCalledTimes(1);
  expect(appStore.loadingFund).toBe(false);
});

test('cash needs no request, and neither does no ticker', async () => {
  const cash = renderHook(() => useFund('MONEY'));
  const none = renderHook(() => useFund());
  await waitFor(() => expect(cash.result.current.fund?.name).toBe('Käteinen'));
  expect(none.result.current).toMatchObject({ fund: undefined, error: false, notFound: false });
  expect(find).not.toHaveBeenCalled();
});

test('one fund never stands in for another that is not found', async () => {
  find.mockResolvedValue({ success: true, response: fund('SAIMAA') });
  const { result, rerender } = renderHook(({ ticker }: { ticker: string }) => useFund(ticker), {
    initialProps: { ticker: 'SAIMAA' },
  });
  await waitFor(() => expect(result.current.fund?.name).toBe('SAIMAA'));
  find.mockResolvedValue({ success: false, error: ErrorCode.NETWORK });
  rerender({ ticker: 'OTHER' });
  // Checked before the new lookup has answered. The state still holds the SAIMAA lookup, and the
  // hook hides it because its ticker differs from OTHER.
  expect(result.current.fund).toBeUndefined();
  await waitFor(() => expect(result.current).toMatchObject({ fund: undefined, error: true }));
});

test('a missing fund is no error, and a retry clears an error at once', async () => {
  find.mockResolvedValue({ success: false, error: ErrorCode.NOTFOUND });
  const { result, rerender } = renderHook(({ ticker }: { ticker: string }) => useFund(ticker), {
    initialProps: { ticker: 'SHARE' },
  });
  await waitFor(() => expect(result.current).toMatchObject({ notFound: true, error: false }));

  find.mockResolvedValue({ success: false, error: ErrorCode.NETWORK });
  rerender({ ticker: 'OTHER' });
  await waitFor(() => expect(result.current).toMatchObject({ notFound: false, error: true }));

  find.mockResolvedValue({ success: true, response: fund('OTHER') });
  // retry empties the lookup before it asks again, so the error is gone by the next line although
  // the fund arrives later.
  act(() => result.current.retry());
  expect(result.current.error).toBe(false);
  await waitFor(() => expect(result.current.fund?.name).toBe('OTHER'));
});
