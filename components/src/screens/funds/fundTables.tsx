/*
 * Renders two tables for a fund, one of past returns and one of fees. Each first picks the rows
 * worth showing and then draws them as list items under a title. The returns disappear altogether
 * when no row is left, the fees when the fund has no fee information.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { ListItem } from '@components/kit/lists';
import { ColorFormattedPercentage } from '@components/kit/numbers';
import { TextBold, TextDefault, Title3 } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import type { Fund, FundFees, FundPerformance } from '@core/backend/funds/fund';
import { formatFundProfit } from '@core/helpers/formatPercentages';

interface TableProps {
  containerStyle?: StyleProp<ViewStyle>;
}

interface FundPerformanceTableProps extends TableProps {
  fundPerformanceHistorySummary?: FundPerformance;
}

/** The returns over past years. That of the last one stands at the top of the page. */
export function FundPerformanceTable({
  fundPerformanceHistorySummary: history,
  containerStyle,
}: FundPerformanceTableProps) {
  const { t } = useTranslation();
  // The title also serves as the row's key, so the numbers of years must differ.
  const yearly = (value: number) => `${t('filter.years', { value })} P.A.`;
  // The order here is the order on the page. The filter drops missing values and also 0, so a
  // three-year return of 0 has no row.
  const rows = [
    { title: t('filter.start-of-year'), value: history?.performanceYtd },
    { title: yearly(3), value: history?.performance3Y },
    { title: yearly(5), value: history?.performance5Y },
    { title: yearly(10), value: history?.performance10Y },
  ].filter(({ value }) => value);
  // Avoids a heading above an empty box.
  if (rows.length === 0) return null;
  return (
    <View style={containerStyle}>
      <Title3>{t('fundChart.historic-title')}</Title3>
      <Box>
        {rows.map(({ title, value }) => (
          <ListItem
            key={title}
            title={title.toUpperCase()}
            textStyle={SharedStyles.smallText}
            topDivider={false}
            rightComponent={<ColorFormattedPercentage value={value} />}
          />
        ))}
      </Box>
    </View>
  );
}

/** Its fee for redemption depends on the time, and is told in its prospectus. */
const FUND_WITH_STAGGERED_FEE = 'VRPROPFDA';

/**
 * The order of these keys is the order of the rows, and the Fee type is derived from them: a fee
 * added here is picked up by shownFees as well.
 */
const feeKeys = {
  managementFee: 'fund.managementfee',
  performanceFee: 'fund.performancefee',
  subscriptionFee: 'fund.subscriptionfee',
  redemptionFee: 'fund.redemptionfee',
} as const;
type Fee = keyof typeof feeKeys;

/** Only the fees of an order are worth a line when there is none. */
const shownAsZero: readonly Fee[] = ['subscriptionFee', 'redemptionFee'];

/**
 * Fees that are not numbers are left out. With managementFee 0, performanceFee undefined,
 * subscriptionFee 0 and redemptionFee 1, the result is subscriptionFee 0 and redemptionFee 1. For
 * the fund with the staggered fee only subscriptionFee 0 remains.
 */
function shownFees(ticker: string, fees: Partial<FundFees>): [Fee, number][] {
  return (Object.keys(feeKeys) as Fee[]).flatMap((fee) => {
    const percent = fees[fee];
    const isShown = typeof percent === 'number' && (percent !== 0 || shownAsZero.includes(fee));
    const isStaggered = ticker === FUND_WITH_STAGGERED_FEE && fee === 'redemptionFee';
    // The outer array is removed by flatMap, which flattens one level, so the pair itself stays
    // whole; an empty array adds no row.
    return isShown && !isStaggered ? [[fee, percent]] : [];
  });
}

/**
 * The note below the box stands in for the redemption row that shownFees leaves out for the
 * staggered fund. Both depend on the same ticker constant and have to change together.
 */
export function FundFeeTable({ fund, containerStyle }: TableProps & { fund: Fund }) {
  const { t } = useTranslation();
  const { ticker, fundFeeInformation } = fund;
  if (!fundFeeInformation) return null;
  return (
    <View style={containerStyle}>
      <Title3>{t('fund.fee-title')}</Title3>
      <Box>
        {shownFees(ticker, fundFeeInformation).map(([fee, percent]) => (
          <ListItem
            key={fee}
            title={t(feeKeys[fee]).toUpperCase()}
            textStyle={SharedStyles.smallText}
            topDivider={false}
            rightComponent={<TextBold>{formatFundProfit(percent)}</TextBold>}
          />
        ))}
      </Box>
      {ticker === FUND_WITH_STAGGERED_FEE && (
        <TextDefault
          type="t4"
          style={{ marginTop: Spacing.S24 }}
        >{`*${t('fund.fee-description')}`}</TextDefault>
      )}
    </View>
  );
}
