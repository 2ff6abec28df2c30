/*
 * Shows the final onboarding proposal with `PortfolioDistributionEdit` for its distribution and a
 * button to the next step. The outer component observes the question store and holds the frame,
 * the button and the `TupasModal`; the inner one fetches the proposal and shows an error, a
 * loading indicator or the result. The button is handed in as a child and so is out of reach until
 * the proposal has arrived.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { ButtonAction } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { openNextStep } from '@components/screens/onboarding/openNextStep';
import { TupasModal } from '@components/screens/onboarding/TupasModal';
import { ROUTE_QUESTION_INVESTMENT_PROPOSAL } from '@core/constants/QuestionRoutes';
import { questionStore } from '@core/stores/questionStore';
import { PortfolioDistributionEdit } from './PortfolioDistributionEdit';
import { ProposalParts } from './ProposalParts';
import { useInvestmentProposalOnboardingFinal } from './useInvestmentProposal';

/** Shows a new customer the portfolio that fits their answers, and lets them choose its risk level. */
export const InvestmentProposalScreen = observer(function InvestmentProposalScreen() {
  const { t } = useTranslation();
  // The modal stands beside the content and not in it, so it is mounted while `tupasDone` is
  // unset, even if the proposal is still loading or has failed.
  return (
    <QuestionContainer>
      <InvestmentProposalContent>
        <ButtonAction
          title={t('button.feels-good')}
          onPress={() => openNextStep(ROUTE_QUESTION_INVESTMENT_PROPOSAL)}
          containerStyle={{ marginTop: Spacing.S32 }}
        />
      </InvestmentProposalContent>
      {!questionStore.tupasDone && <TupasModal />}
    </QuestionContainer>
  );
});

function InvestmentProposalContent({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const { investmentProposal, error, retry } = useInvestmentProposalOnboardingFinal();
  // Checked before the missing proposal, which could otherwise hide a failure behind the loading
  // indicator.
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!investmentProposal) return <LoadingIndicator />;
  return (
    <>
      <Title>{t('questions.investmentProposalResult.title')}</Title>
      <Paragraph>{t('questions.investmentProposalResult.description')}</Paragraph>
      <ProposalParts
        investmentProposal={investmentProposal}
        distribution={
          <PortfolioDistributionEdit investmentProposal={investmentProposal} singlePie hideRiskInfo />
        }
      />
      {children}
    </>
  );
}
