/*
 * Loads the proposal for the signed-in customer's contract update and shows one of three things:
 * an error with a retry, a loading indicator, or the proposal with a continue button. The
 * questionnaire's routing, not this screen, decides where the button leads.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { BoxWithPadding } from '@components/kit/boxes';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { type StackScreenProps, useLeaveOnCustomerChange } from '@components/screens/app/stackScreen';
import { ROUTE_CONTRACT_RISK } from '@core/constants/ContractRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { nextContractRoute } from '@core/questionnaire/questionRouting';
import { appStore } from '@core/stores/appStore';
import { PortfolioDistributionEdit } from './PortfolioDistributionEdit';
import { useInvestmentProposalContractUpdate } from './useInvestmentProposal';

/** Shows a customer who renews the contract what is proposed in place of the present strategy. */
export const ContractRiskScreen = observer(function ContractRiskScreen({ navigation }: StackScreenProps) {
  const { t } = useTranslation();
  // This and the hook below stand above the early returns, because React needs the same hooks in
  // the same order in every render.
  useLeaveOnCustomerChange(navigation);
  const { investmentProposal, error, retry } = useInvestmentProposalContractUpdate(appStore.customerId);

  // Asked before the missing proposal: a failed load can leave none, and the loading indicator
  // would then hide the retry. Past both checks the proposal is known to be there.
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!investmentProposal) {
    return (
      <QuestionContainer containerType="full">
        <LoadingIndicator />
      </QuestionContainer>
    );
  }
  // The next route is worked out at the press, from this screen's own place in the contract flow.
  // Where there is none, the press does nothing.
  const toNextScreen = () => {
    const next = nextContractRoute(ROUTE_CONTRACT_RISK);
    if (next) NavigationService.navigate(next);
  };
  // The button lies over the content, and the margin of 100 below the box keeps the end of the
  // distribution reachable above it.
  return (
    <>
      <QuestionContainer>
        <ContractRiskHeader />
        <BoxWithPadding style={{ marginBottom: 100 }}>
          <PortfolioDistributionEdit investmentProposal={investmentProposal} />
        </BoxWithPadding>
      </QuestionContainer>
      <ButtonAbsolute title={t('button.continue')} onPress={toNextScreen} />
    </>
  );
});

function ContractRiskHeader() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('basicInfoUpdate.portfolio-proposal')}</Title>
      <Paragraph>{t('basicInfoUpdate.portfolio-proposal-text')}</Paragraph>
    </>
  );
}
