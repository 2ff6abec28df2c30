/*
 * Runs the loading hooks against a mocked reports service and checks the `loading` and `error`
 * flags they give to screens. The first test covers empty replies, which count as success for lots
 * and as failure for a token. The second walks one hook through cancellation, failure and success
 * by way of `setRetry`.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import * as service from '@core/backend/reports/reportsService';
import { ErrorCode } from '@core/http/serviceResult';
import { useCombinedIndexByTicker, usePdfToken, usePurchaseLots } from './reportLoaders';

// The service's functions are replaced by mocks, so each test has to set the replies it needs.
jest.mock('@core/backend/reports/reportsService');
const reports = jest.mocked(service);

// Both replies say success and both are empty; the outcome differs because an empty array is
// truthy and an empty string is not.
test('no purchase lots are a success, an empty token is a failure', async () => {
  reports.getPurchaseLotsByTicker.mockResolvedValue({ success: true, response: [] });
  reports.getTransactionToken.mockResolvedValue({ success: true, response: '' });
  const lots = renderHook(() => usePurchaseLots('SHARE'));
  const token = renderHook(() => usePdfToken());
  await waitFor(() => expect(lots.result.current).toMatchObject({ loading: false, error: false }));
  await waitFor(() => expect(token.result.current).toMatchObject({ loading: false, error: true }));
});

test('a cancelled index stays loading until its retry ends', async () => {
  reports.getFilteredCombinedIndex.mockRejectedValueOnce(ErrorCode.ABORTERROR);
  const { result } = renderHook(() => useCombinedIndexByTicker('SHARE'));
  // Lets the rejected promise settle first; otherwise `loading` would be true merely because
  // nothing had ended yet.
  await act(async () => undefined);
  expect(result.current).toMatchObject({ loading: true, error: false });

  // An error other than the cancellation does end the load, which shows that the hook was still
  // able to finish.
  reports.getFilteredCombinedIndex.mockRejectedValueOnce(ErrorCode.TIMEOUT);
  await act(async () => result.current.setRetry(true));
  expect(result.current).toMatchObject({ loading: false, error: true });

  reports.getFilteredCombinedIndex.mockResolvedValueOnce({ performance: 3 });
  await act(async () => result.current.setRetry(true));
  expect(result.current).toMatchObject({ loading: false, error: false, combinedIndex: { performance: 3 } });
});
