/*
 * Sets the impact portfolio against the regular ETF portfolio in a table, with questions on the
 * subject below and a button back to the choice of type. One preliminary proposal holds both
 * distributions, the risk level and the impact share; small helpers turn the costs and company
 * counts into text, so both columns are formatted alike. Until the proposal is there, only an
 * error or a loading indicator is shown.
 */
import { useTranslation } from 'react-i18next';
import { BoxWithPadding } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { findFaqs } from '@components/screens/faq/faqs';
import { FaqSection } from '@components/screens/onboarding/FaqSection';
import type { PortfolioDistribution } from '@core/backend/customer/investmentProposal';
import { ROUTE_QUESTION_PORTFOLIO_TYPE } from '@core/constants/QuestionRoutes';
import { formatCo2Kilos } from '@core/helpers/formatImpact';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { NavigationService } from '@core/navigation/navigationService';
import { questionStore } from '@core/stores/questionStore';
import { EtfComparisonTable } from './EtfComparisonTable';
import { usePreliminaryProposal } from './usePreliminaryProposal';

/** Tells what sets the two portfolios apart. */
export const OnboardingComparisonScreen = () => (
  <QuestionContainer>
    <OnboardingComparisonContent />
  </QuestionContainer>
);

/**
 * These must match the `question` of an entry exactly; one that matches none is simply left out.
 * The order shown is that of `findFaqs`, not of this list.
 */
const comparedQuestions: readonly string[] = ['faq.impactfaq.what-is-impact', 'faq.impactfaq.difference'];
/**
 * A function, so the list is made at rendering and not when the module loads.
 */
const findCompareFaqs = () => findFaqs().filter(({ question }) => comparedQuestions.includes(question));

const costOf = ({ totalExpenseRatio }: PortfolioDistribution) => formatFundProfit(totalExpenseRatio);
/**
 * The count is rounded to a whole number and written without separators: 1234.6 becomes "1235".
 */
const companiesOf = ({ totalCompaniesInvestedIn }: PortfolioDistribution) =>
  String(Math.round(totalCompaniesInvestedIn));

function OnboardingComparisonContent() {
  const { t } = useTranslation();
  const { preliminaryProposal, error, retry } = usePreliminaryProposal();
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!preliminaryProposal) return <LoadingIndicator />;

  const { impactEtfDistribution: impact, regularEtfDistribution: etf } = preliminaryProposal;
  const { riskLevel, impactShare } = preliminaryProposal;
  // Only the impact side is computed, from its expected return and the impact share; the regular
  // side gets a fixed "0 kg".
  const kilos = questionStore.getCo2Compensation20Years(impact.expectedReturn, impactShare);
  return (
    <>
      <Title>{t('questions.portfolios.compare')}</Title>
      <BoxWithPadding style={{ marginBottom: Spacing.S40 }}>
        <EtfComparisonTable
          riskLevel={riskLevel}
          cost={{ impactValue: costOf(impact), etfValue: costOf(etf) }}
          companyCount={{ impactValue: companiesOf(impact), etfValue: companiesOf(etf) }}
          co2={{ impactValue: formatCo2Kilos(kilos), etfValue: '0 kg' }}
        />
      </BoxWithPadding>
      <FaqSection title={t('faq.more-questions')} items={findCompareFaqs()} />
      <UiButton
        type="primaryplain"
        title={t('button.close-comparison')}
        onPress={() => NavigationService.navigate(ROUTE_QUESTION_PORTFOLIO_TYPE)}
        containerStyle={{ marginTop: Spacing.S24 }}
      />
    </>
  );
}
