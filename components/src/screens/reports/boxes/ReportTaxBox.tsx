/*
 * Loads the customer's profit report and lists its figures, one row each, in a white box. The
 * reply passes through useReply, which loads anew for another customerId and supplies the loading,
 * error and retry that choose between the three boxes. A row's text and colour both come from the
 * raw amount, but separately. The button leads to the full report.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { getProfitReport } from '@core/backend/reports/reportsService';
import { Colors } from '@core/constants/Colors';
import { ROUTE_REPORT_PROFIT } from '@core/constants/ReportRoutes';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { responseOf } from '@core/http/serviceResult';
import { useReply } from '@core/loading/useReply';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { periodText } from './periodText';
import { ReportBoxLarge, ReportErrorBox, ReportLoadingBox } from './ReportBoxes';
import { ReportFigureRow } from './ReportRows';

/** Even the smallest amount has a colour here. */
function signColor(amount: number) {
  // The unrounded amount is compared. So 0.001 gets the colour of a gain although its text is 0,00
  // €, while an exact 0 gets the neutral one.
  if (amount > 0) return Colors.textPrimary;
  return amount < 0 ? Colors.error : Colors.text;
}

/** What the customer has gained and been paid, over the period that the back end chose. */
export const ReportTaxBox = observer(function ReportTaxBox() {
  const { t } = useTranslation();
  const { navigateApp } = useNavigation();
  const { customerId } = appStore;
  const { reply, loading, error, retry } = useReply(customerId, async () =>
    responseOf(await getProfitReport(customerId, '', '')),
  );
  if (loading) return <ReportLoadingBox />;
  // Loading has been ruled out above, so a missing reply here is treated like a failure and can be
  // retried.
  if (error || !reply) return <ReportErrorBox title={t('reportBox.withrawed-earnings')} onRetry={retry} />;

  const { capitalGain, interest, dividends, capitalDistributions } = reply;
  // Pairs of label and amount, in the order they are drawn. Returns of capital join only above
  // zero: with 0 there are three rows, with 50 there are four. The const assertions keep each pair
  // a tuple, so that label and amount have their own types below. The labels also serve as React
  // keys and must differ from each other.
  const figures = [
    [t('reportBox.gains-losses'), capitalGain],
    [t('interest'), interest],
    [t('reportBox.profits'), dividends],
    ...(capitalDistributions > 0 ? [[t('reportBox.returns'), capitalDistributions] as const] : []),
  ] as const;
  return (
    <ReportBoxLarge
      title={t('reportBox.withrawed-earnings')}
      subtitle={periodText(t, reply)}
      primaryAction={{ title: t('show-more'), onPress: () => navigateApp(ROUTE_REPORT_PROFIT) }}
    >
      {figures.map(([label, amount], index) => (
        <ReportFigureRow
          key={label}
          label={label}
          value={formatCurrency(amount, true)}
          valueColor={signColor(amount)}
          topBorder={index === 0}
        />
      ))}
    </ReportBoxLarge>
  );
});
