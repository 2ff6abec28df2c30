/*
 * Requests the updated contract and shows a retry, a spinner or the contract, in that order of
 * precedence.
 */
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { ROUTE_CONTRACT_CONFIRM } from '@core/constants/ContractRoutes';
import { ContractToSign } from './ContractContent';
import { useUpdateContract } from './useContract';

/** Has the updated contract drawn up, for the customer to read before signing. */
export function ContractConfirmDigiScreen() {
  const { url, error, retry, takeUp } = useUpdateContract();
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (url === undefined) return <LoadingIndicator />;

  // The drawn-up contract is taken up before the next step opens, so that step starts with takeUp
  // already called.
  const sign = () => {
    takeUp();
    openNextQuestion(ROUTE_CONTRACT_CONFIRM);
  };
  return <ContractToSign url={url} onSign={sign} />;
}
