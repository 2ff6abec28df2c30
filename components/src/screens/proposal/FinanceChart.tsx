/*
 * Turns a proposal and the answers in questionStore into a forecast, and shows it as an
 * introduction, two sliders, a graph and its legend. The sliders take no props here: what they
 * change reaches the forecast through the store.
 */
import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ChartLegend } from '@components/kit/boxes';
import { Spacing } from '@components/kit/tokens';
import {
  InitialInvestmentSlider,
  MonthlyInvestmentSlider,
} from '@components/screens/onboarding/investmentSliders';
import { SmallPlanRemark } from '@components/screens/onboarding/SmallPlanRemark';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import { questionStore } from '@core/stores/questionStore';
import { FinanceChartIntro } from './FinanceChartIntro';
import { toFinanceChartProps } from './financeForecast';
import { FinanceGraph, FORECAST_COLOR } from './FinanceGraph';

/** What a proposal could grow to. The forecast follows the sliders while they move. */
export const FinanceChart = observer(function FinanceChart({
  investmentProposal,
}: {
  investmentProposal: InvestmentProposal;
}) {
  // Worked out during render, so that MobX notes which answers were read and renders again when
  // one changes. The series and its deviation go to the graph, and all the remaining values to the
  // introduction.
  const { data, standardDeviation, ...totals } = toFinanceChartProps(investmentProposal, questionStore);
  return (
    <View>
      <FinanceChartIntro {...totals} endAge={questionStore.endAge} />
      <View style={{ marginTop: Spacing.S24 }}>
        <InitialInvestmentSlider />
        <MonthlyInvestmentSlider />
      </View>
      <SmallPlanRemark />
      <FinanceGraph data={data} standardDeviation={standardDeviation} />
      <Legend />
    </View>
  );
});

/**
 * Without props, memo spares the legend the renders that a moving slider causes in its parent.
 */
const Legend = memo(function Legend() {
  const { t } = useTranslation();
  return <ChartLegend items={[{ title: t('questions.proposal.forecast'), color: FORECAST_COLOR }]} />;
});
