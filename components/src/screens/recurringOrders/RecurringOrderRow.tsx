/*
 * Draws the cards of the savings list: one for an existing order, which opens its details, and one
 * that leads to the funds to start another. The first gets its order, fund and holding ready from
 * the list and looks nothing up. Which order was opened is passed on through appStore and not as a
 * route parameter.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { IconPlus } from '@components/icons/MainIcons';
import { Box } from '@components/kit/boxes';
import { LabelValueWithPadding, ValueLabel } from '@components/kit/labelValues';
import { TextBold } from '@components/kit/text';
import { BorderRadius, SharedStyles, Spacing } from '@components/kit/tokens';
import type { Fund } from '@core/backend/funds/fund';
import type { Order } from '@core/backend/orders/order';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { getFundImageSource } from '@core/constants/assetClassPictures';
import { Colors } from '@core/constants/Colors';
import { ROUTE_FUNDS_INTRO } from '@core/constants/FundRoutes';
import { ROUTE_RECURRING_ORDER_DETAILS } from '@core/constants/RecurringOrderRoutes';
import { formatCurrency, nonBreakingSpaces } from '@core/helpers/formatNumbers';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

interface RecurringOrderRowProps {
  order: Order;
  /** Absent when the catalogue lacks it. */
  fund?: Fund;
  /** What the customer owns of it. */
  item?: AssetClassItem;
}

/** The card of one monthly saving. */
export const RecurringOrderRow = observer(function RecurringOrderRow({
  order: { id, amount, recurringTransactionDay },
  fund,
  item,
}: RecurringOrderRowProps) {
  const { t } = useTranslation();
  // Without the fund there is no name, no picture and no ticker for open to store. The hook stands
  // above this line because hooks must run in the same order at every render.
  if (!fund) return null;
  const open = () => {
    // Both ids change together and before the navigation: the details page finds its order by
    // recurringOrderId as it renders, and fundId then belongs to the same order.
    Object.assign(appStore, { fundId: fund.ticker, recurringOrderId: id });
    NavigationService.navigate(ROUTE_RECURRING_ORDER_DETAILS);
  };
  // The row for the day is hidden when the order has none, or 0.
  return (
    <Box onPress={open} style={styles.card}>
      <Image source={getFundImageSource(fund)} resizeMode="cover" style={styles.picture} />
      <LabelValueWithPadding
        labelComponent="bold"
        label={fund.name}
        value={`${formatCurrency(amount)}/${t('form.month-short')}`}
        containerStyle={SharedStyles.bottomBorder}
      />
      <ValueLabel label={t('netWorth')} value={formatCurrency(item?.marketValue)} />
      <ValueLabel
        label={t('questions.recurring-order-finalize')}
        value={nonBreakingSpaces(t('form.n-th-day', { day: recurringTransactionDay }))}
        hidden={!recurringTransactionDay}
      />
    </Box>
  );
});

/** The card that starts another one. */
export function NewRecurringOrder() {
  // Leaves the ids in the store alone, as the fund is still to be chosen.
  const { t } = useTranslation();
  return (
    <Box onPress={() => NavigationService.navigate(ROUTE_FUNDS_INTRO)} style={[styles.card, styles.adding]}>
      <IconPlus width={45} height={45} />
      <TextBold color={Colors.primary} style={{ textAlign: 'center' }}>
        {t('questions.add-recurring-order')}
      </TextBold>
    </Box>
  );
}

/**
 * The adding style is laid over card and keeps its bottom margin. Having no picture to give it
 * height, that card gets a minimum of its own.
 */
const styles = StyleSheet.create({
  card: { marginBottom: Spacing.S40 },
  picture: {
    width: '100%',
    height: 108,
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
    backgroundColor: Colors.imageBackground,
  },
  adding: {
    minHeight: 272,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: Spacing.S8,
    paddingHorizontal: Spacing.PADDING,
  },
});
