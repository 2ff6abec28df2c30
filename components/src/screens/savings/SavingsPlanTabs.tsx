/*
 * Draws the balance box of the saving plan in two forms, one for today from the recorded history
 * and one for some years ahead from a forecast. Both put a headline balance, a few labelled
 * figures and a graph into the same box, so they look alike when the customer switches between
 * them. Today's profit is the worth less the net investments, and the forecast's profit is the
 * final balance less the capital put in. Nothing is kept between renders: the forecast is computed
 * anew from the props.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconInfo } from '@components/icons/MainIcons';
import { BoxWithPadding } from '@components/kit/boxes';
import { InfoButton } from '@components/kit/infoButton';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { CalculatorGraph } from '@components/screens/calculator/CalculatorGraph';
import type { SavingsPlan } from '@core/backend/savingsPlan/savingsPlan';
import { Colors } from '@core/constants/Colors';
import { formatCurrencyWithoutCents } from '@core/helpers/formatNumbers';
import { formatPercentageTwoDecimal } from '@core/helpers/formatPercentages';
import {
  getFinalBalance,
  getInvestedCapital,
  getInvestedCapitalTimeseries,
  getRevenueTimeseries,
} from '@core/helpers/savingsForecast';
import { MarketValueGraph } from './MarketValueGraph';

interface BalanceBoxProps {
  title: string;
  balance: number;
}

/** A balance and what it is made of. */
function BalanceBox({ title, balance, children }: PropsWithChildren<BalanceBoxProps>) {
  const { isWide } = useLayout();
  return (
    // In a wide window it goes on from the first tab.
    <BoxWithPadding style={isWide && { borderTopLeftRadius: 0 }}>
      <FlexRow style={[styles.row, styles.head]}>
        <TextDefault type={isWide ? 't2' : 't1'} style={styles.label}>
          {title}
        </TextDefault>
        <TextDefault type="h5">{formatCurrencyWithoutCents(balance)}</TextDefault>
      </FlexRow>
      {children}
    </BoxWithPadding>
  );
}

interface FigureProps {
  label: string;
  value: string;
  info?: ReactNode;
}

/**
 * The info element sits in the label's half of the row, directly after the text. The text may
 * shrink as well as its row, so a long label wraps beside the info instead of pushing it away.
 */
const Figure = ({ label, value, info }: FigureProps) => (
  <FlexRow style={styles.row}>
    <FlexRow style={styles.label}>
      <TextDefault type="t2" style={{ flexShrink: 1 }}>
        {label}
      </TextDefault>
      {info}
    </FlexRow>
    <TextDefault type="h6">{value}</TextDefault>
  </FlexRow>
);

/**
 * The balance comes separately from the plan, so it can differ from the market value in the last
 * history entry, where the graph ends.
 */
interface NowTabProps {
  savingsPlan: SavingsPlan;
  finalBalance: number;
}

/** What the portfolio is worth, and how it came to that. */
export function NowTab({ savingsPlan: { savingsPlanTimeSeries: history }, finalBalance }: NowTabProps) {
  const { t } = useTranslation();
  // The last entry counts as the newest, so the history has to come in ascending order of date.
  // With 1000 saved and a balance of 1100 the profit is 100, and with a balance of 900 it is -100.
  const saved = history.at(-1)?.netInvestmentsValue;
  // An empty history leaves out the whole tab. The comparison is with undefined and not for
  // truthiness, because 0 saved is a valid figure that still shows the box.
  if (saved === undefined) return null;
  return (
    <BalanceBox title={t('savingsPlan.your-portfolio-value-now')} balance={finalBalance}>
      <Figure label={t('savingsPlan.saved-total')} value={formatCurrencyWithoutCents(saved)} />
      <Figure
        label={t('savingsPlan.profit-total')}
        value={formatCurrencyWithoutCents(finalBalance - saved)}
      />
      <MarketValueGraph
        revenueTimeseries={history.map(({ date, marketValue }) => ({ date, value: marketValue }))}
        capitalTimeseries={history.map(({ date, netInvestmentsValue }) => ({
          date,
          value: netInvestmentsValue,
        }))}
        style={styles.graph}
      />
    </BalanceBox>
  );
}

/**
 * The screen shows the other tab for year 0, so the years that come from there are not 0.
 */
interface FutureTabProps {
  /** Years. */
  investmentTime: number;
  initialValue: number;
  /** A yearly fraction. */
  expectedReturn: number;
  monthlyContribution: number;
}

/** What the portfolio could be worth in some years. */
export function FutureTab(props: FutureTabProps) {
  const { investmentTime: years, initialValue, expectedReturn, monthlyContribution } = props;
  const { t } = useTranslation();
  // Runs from year 0 to the chosen year. The same series feeds the headline balance and the graph,
  // so both rest on one forecast.
  const forecast = getRevenueTimeseries(expectedReturn, initialValue, monthlyContribution, 0, years);
  const finalBalance = getFinalBalance(forecast, years);
  // Today's worth is passed as starting capital, so it isn't counted as profit. The saved total
  // below passes 0 in its place, which leaves it to the contributions of the chosen years.
  const profit = finalBalance - getInvestedCapital(initialValue, monthlyContribution, years);
  // The fraction becomes a percentage before it is formatted, 0.05 becoming 5. The sign follows in
  // the label after a no-break space, so a line can't end between the two.
  const percentage = formatPercentageTwoDecimal(100 * expectedReturn, 1);
  return (
    <BalanceBox title={t('savingsPlan.your-portfolio-value-n-years', { years })} balance={finalBalance}>
      <Figure label={t('savingsPlan.portfolio-value-now')} value={formatCurrencyWithoutCents(initialValue)} />
      <Figure
        label={t('savingsPlan.saved-total')}
        value={formatCurrencyWithoutCents(getInvestedCapital(0, monthlyContribution, years))}
      />
      <Figure
        label={`${t('savingsPlan.profit-total')} (${percentage}\u00a0%)`}
        value={`+${formatCurrencyWithoutCents(profit)}`}
        info={
          <InfoButton
            text="app.savingsplantooltip"
            infoElement={<IconInfo width={14} height={14} color={Colors.gray40} />}
            style={{ marginLeft: Spacing.S8 }}
          />
        }
      />
      <CalculatorGraph
        revenueTimeseries={forecast}
        capitalTimeseries={getInvestedCapitalTimeseries(initialValue, monthlyContribution, 0, years)}
        style={styles.graph}
      />
    </BalanceBox>
  );
}

/**
 * Label and value go to opposite edges with at least S16 between them. Only the label may shrink,
 * so the amount keeps its width.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', alignItems: 'center', columnGap: Spacing.S16 },
  head: { paddingBottom: Spacing.S16, marginBottom: Spacing.S16, ...SharedStyles.bottomBorder },
  label: { flexShrink: 1, alignItems: 'center', paddingVertical: Spacing.S4 },
  graph: { marginTop: Spacing.S16 },
});
