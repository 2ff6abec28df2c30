/*
 * Shows the investment plan saved for the customer and, where allowed, a way to renew it. useReply
 * runs loadPlan, which has the store fetch the plan; the screen then reads the plan from the store
 * and uses the reply only to tell loading from failure. A plan with something in it goes to Plan,
 * which draws the distribution.
 */
import { useTranslation } from 'react-i18next';
import { BoxWithPadding } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { PortfolioDistributionEdit } from '@components/screens/proposal/PortfolioDistributionEdit';
import type { InvestmentProposal, PortfolioDistribution } from '@core/backend/customer/investmentProposal';
import { ROUTE_CONTRACT_START } from '@core/constants/ContractRoutes';
import { useReply } from '@core/loading/useReply';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/** The store keeps the plan, also when loading it anew fails. */
async function loadPlan() {
  // The plan itself is not returned: the value true only says that the loading ended without an
  // exception.
  await appStore.loadInvestmentProposalSaved();
  return true;
}

/** An empty reply reads as a distribution of nothing. */
const isDivided = ({ securities }: PortfolioDistribution) => securities.length > 0;

/** By which plan the customer's money is invested. */
export const ProfileInvestmentProposalScreen = customerStep(function ProfileInvestmentProposal() {
  const { customerId, currentLanguage, investmentProposalSaved: plan } = appStore;
  // The key joins customer and language, so "1 fi" and "1 en" are different requests, as are two
  // customers with the same language.
  const { loading, retry } = useReply(`${customerId} ${currentLanguage}`, loadPlan);
  // The order of the cases matters. A plan in the store wins even while a new one is loading or
  // after loading failed. One distribution with securities is enough. With no plan, or only empty
  // distributions, the spinner shows during loading and the retry afterwards.
  return (
    <ScreenWithBlur>
      <PaddingHorizontal style={{ paddingVertical: Spacing.S24 }}>
        {plan?.portfolioDistributions.some(isDivided) ? (
          <Plan plan={plan} canUpdate={appStore.showContractUpdate} />
        ) : loading ? (
          <LoadingIndicator type="inline" />
        ) : (
          <ErrorWithRetry onRetry={retry} />
        )}
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});

/**
 * The permission comes in as a prop, so this component reads nothing from the store itself.
 * Without it, both the explanation and the button are left out.
 */
function Plan({ plan, canUpdate }: { plan: InvestmentProposal; canUpdate: boolean }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <>
      <Paragraph>{t('profile.investment-proposal')}</Paragraph>
      <BoxWithPadding style={{ marginBottom: Spacing.S24 }}>
        <PortfolioDistributionEdit investmentProposal={plan} singlePie hideRiskLevel />
      </BoxWithPadding>
      {canUpdate && (
        <>
          <Paragraph>{t('profile.investment-proposal-info')}</Paragraph>
          <UiButton title={t('home.action-box-update')} onPress={() => navigate(ROUTE_CONTRACT_START)} />
        </>
      )}
    </>
  );
}
