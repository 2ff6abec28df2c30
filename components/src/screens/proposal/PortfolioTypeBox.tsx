/*
 * Gathers the facts for ImpactFactsCard from the proposal and the plan in questionStore. The
 * distribution and the forecast are both taken at the same risk level, so the card's figures
 * belong together. As an observer it follows changes of the portfolio type, the level and the
 * planned sums.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import { co2OffsetImpact } from '@core/helpers/co2';
import type { PlainRoute } from '@core/navigation/routeParams';
import { questionStore } from '@core/stores/questionStore';
import { toFinanceChartProps } from './financeForecast';
import { ImpactFactsCard } from './ImpactFactsCard';
import { portfolioTypeName } from './portfolioType';
import { selectedPortfolioDistribution } from './selectedPortfolioDistribution';

/**
 * The impact card of the portfolio type question says "6 SDG" in a text of its own; keep both
 * equal.
 */
const GOALS_OF_IMPACT_PORTFOLIO = 6;

interface PortfolioTypeBoxProps {
  investmentProposal: InvestmentProposal;
  /** Where to come back to from the choice of another type. */
  currentScreen?: PlainRoute;
}

/** The facts of the portfolio type that the person has chosen, for the sums that they plan. */
export const PortfolioTypeBox = observer(function PortfolioTypeBox({
  investmentProposal,
  currentScreen,
}: PortfolioTypeBoxProps) {
  const { t } = useTranslation();
  const { isImpact, portfolioType, riskLevel } = questionStore;
  const distribution = selectedPortfolioDistribution(investmentProposal, riskLevel);
  // The store itself serves as the plan, and its fields are read during this render, which is what
  // makes MobX track them.
  const { data } = toFinanceChartProps(investmentProposal, questionStore);
  // The impact share is a fraction and is passed on as a percentage: 0.25 becomes 25.
  return (
    <ImpactFactsCard
      title={t(portfolioTypeName(portfolioType))}
      portfolioDistribution={distribution}
      isImpact={isImpact}
      sdgCount={isImpact ? GOALS_OF_IMPACT_PORTFOLIO : 0}
      co2Compensation={co2OffsetImpact(data, 100 * distribution.impactShare)}
      mode="return"
      isOnboarding
      currentScreen={currentScreen}
    />
  );
});
