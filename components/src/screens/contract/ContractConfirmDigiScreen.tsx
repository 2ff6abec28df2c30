import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { ROUTE_CONTRACT_CONFIRM } from '@core/constants/ContractRoutes';
import { ContractContent } from './ContractContent';
import { useUpdateContract } from './useContract';

/** Has the updated contract drawn up, for the customer to read before signing. */
export function ContractConfirmDigiScreen() {
  const { t } = useTranslation();
  const { url, error, retry, takeUp } = useUpdateContract();
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (url === undefined) return <LoadingIndicator />;

  const sign = () => {
    takeUp();
    openNextQuestion(ROUTE_CONTRACT_CONFIRM);
  };
  return (
    <>
      <QuestionContainer withNextButton>
        <ContractContent url={url} />
      </QuestionContainer>
      <ButtonAbsolute title={t('app.ImpactToggleContract.confirmbuttton')} onPress={sign} />
    </>
  );
}
