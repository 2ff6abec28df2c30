/*
 * Shows a short confirmation text with a button that opens the step after ROUTE_CONTRACT_CONFIRM.
 * Unlike the variant that shows a contract to read, it fetches nothing and so has no loading or
 * error state.
 */
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph, Title } from '@components/kit/text';
import { openNextQuestion } from '@components/screens/questions/openNextQuestion';
import { ROUTE_CONTRACT_CONFIRM } from '@core/constants/ContractRoutes';

/** The last step before the signature. */
export function ContractConfirmScreen() {
  const { t } = useTranslation();
  return (
    <>
      <QuestionContainer withNextButton>
        <ContractConfirmContent />
      </QuestionContainer>
      <ButtonAbsolute
        title={t('app.ImpactToggleContract.confirmbuttton')}
        onPress={() => openNextQuestion(ROUTE_CONTRACT_CONFIRM)}
      />
    </>
  );
}

/**
 * Text only: the button is a sibling of the scrolling container, which is told of it through
 * withNextButton.
 */
function ContractConfirmContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('steps.confirmation')}</Title>
      <Paragraph>{t('contract.confirm-text')}</Paragraph>
    </>
  );
}
