/*
 * Lists the monthly savings as cards under two totals: what is paid in each month and what the
 * funds concerned are worth. The orders come from appStore, the funds from useAllFunds and the
 * holdings from getAssetClassItem, and the order's securityId joins the three into a card. The
 * orders must be loaded beforehand, as an empty list is drawn like that of a customer without
 * savings.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Box } from '@components/kit/boxes';
import { ValueLabel } from '@components/kit/labelValues';
import { Divider } from '@components/kit/layoutPieces';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Title } from '@components/kit/text';
import { FontSize, Spacing } from '@components/kit/tokens';
import { FundGrid } from '@components/screens/funds/FundGrid';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { sum } from '@core/helpers/numbers';
import { appStore } from '@core/stores/appStore';
import { RecurringOrderColumn } from './RecurringOrderColumn';
import { NewRecurringOrder, RecurringOrderRow } from './RecurringOrderRow';
import { useAllFunds } from './useAllFunds';

/**
 * Looks in the consultative portfolio only. An order without a ticker gives undefined without
 * asking the store.
 */
export const getAssetClassItem = (ticker: string | null) =>
  ticker === null ? undefined : appStore.getAssetClassItemByTickerFirst(ticker, 'consultative');

/** What the funds are worth into which the customer saves. Two orders may be on the same one. */
export const totalSavings = (tickers: readonly string[]) =>
  sum([...new Set(tickers)].map((ticker) => getAssetClassItem(ticker)?.marketValue));

export const RecurringOrderList = observer(function RecurringOrderList() {
  const { t } = useTranslation();
  const { allFunds, loading, error, retry } = useAllFunds();
  const { recurringOrders } = appStore;
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (loading) return <LoadingIndicator />;

  // Counts every order, unlike the total below it: orders of 50 and 100 on one fund make 150 a
  // month, while the worth of that fund is added once.
  const monthlyTotal = sum(recurringOrders.map(({ amount }) => amount));
  return (
    <>
      <RecurringOrderColumn style={{ marginBottom: Spacing.S40 }}>
        <Box>
          <ValueLabel
            label={t('questions.recurring-order-list-batch-total')}
            value={`${formatCurrency(monthlyTotal)}/${t('form.month-short')}`}
          />
          <ValueLabel
            label={t('questions.recurring-order-list-savings-total')}
            value={formatCurrency(totalSavings(recurringOrders.map(({ securityId }) => securityId)))}
          />
        </Box>
      </RecurringOrderColumn>
      <Divider />
      <Title size={FontSize.S16}>{t('questions.recurring-month-saving')}</Title>
      <FundGrid>
        {recurringOrders.map((order) => (
          <RecurringOrderRow
            key={order.id}
            order={order}
            fund={allFunds.find(({ ticker }) => ticker === order.securityId)}
            item={getAssetClassItem(order.securityId)}
          />
        ))}
        <NewRecurringOrder />
      </FundGrid>
    </>
  );
});
