/*
 * Shows three boxes, for management fees, product costs and their total, each with an amount and a
 * yearly percentage. The amounts come straight from the report; the management percentage is
 * derived.
 */
import { useTranslation } from 'react-i18next';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import type { FeeReport } from '@core/backend/reports/feeReport';
import { Colors } from '@core/constants/Colors';
import { formatPercentageTwoDecimal } from '@core/helpers/formatPercentages';
import type { TextKey } from '@core/language/translation';
import { withCents } from '../lists/reportField';
import { SumBoxes } from '../lists/SumBoxes';

/** The fees of the period in euros, and what that makes in a year in percent. */
export function ReportFeeTotals({ report }: { report: FeeReport }) {
  const { t } = useTranslation();
  // A missing or unreadable percentage becomes NaN, which "|| 0" turns into 0, so the subtraction
  // below still gives a number.
  const all = Number(report.totalFeesPercentage) || 0;
  const products = Number(report.averageTerPercentage) || 0;
  // The report gives percentages for the total and the products, and management is the rest: a
  // total of 1.25 and products of 0.5 leave 0.75.
  const fees: [title: TextKey, amount: number | undefined, percentage: number][] = [
    ['reportFee.management-fees', report.managementFee, all - products],
    ['reportBox.product-costs', report.productTerValue, products],
    ['portfolio.total', report.totalFees, all],
  ];
  return (
    <SumBoxes
      items={fees.map(([title, amount, percentage]) => ({
        title: t(title),
        value: withCents(amount),
        color: Colors.text,
        subtitle: <YearlyPercentage percentage={percentage} />,
      }))}
    />
  );
}

/**
 * Baseline alignment sets the two text types on one line; the trailing space keeps them apart.
 */
function YearlyPercentage({ percentage }: { percentage: number }) {
  const { t } = useTranslation();
  return (
    <FlexRow style={{ alignItems: 'baseline' }}>
      <TextDefault type="t5">{`${t('form.in-year').toUpperCase()} `}</TextDefault>
      <TextDefault type="t2" color={Colors.textSecondary}>
        {formatPercentageTwoDecimal(percentage)}
      </TextDefault>
    </FlexRow>
  );
}
