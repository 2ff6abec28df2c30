/*
 * Shows one monthly saving with its fund, amounts, due day and payment details, and leads on to
 * changing or ending it. Behind OrdersGate the order is looked up in appStore by recurringOrderId,
 * then useFund gets its fund, and the box is drawn once both are there. The store carries the
 * choice between screens: recurringOrderId says which order is meant, and fundId is set before the
 * investing screen opens.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { ValueLabel } from '@components/kit/labelValues';
import { HeaderImage } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { customerStep } from '@components/screens/app/customerStep';
import { MobilePadding } from '@components/screens/funds/MobilePadding';
import { useFund } from '@components/screens/funds/useFund';
import { PaymentInfoSection } from '@components/screens/payments/PaymentInfoSection';
import type { Order } from '@core/backend/orders/order';
import { getFundImageSource } from '@core/constants/assetClassPictures';
import { Colors } from '@core/constants/Colors';
import { ROUTE_FUNDS_INVEST_START_MONTHLY } from '@core/constants/FundRoutes';
import { ROUTE_RECURRING_ORDER_CANCEL } from '@core/constants/RecurringOrderRoutes';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { ListItemToggle } from './ListItemToggle';
import { OrdersGate } from './OrdersGate';
import { RecurringOrderColumn } from './RecurringOrderColumn';
import { getAssetClassItem } from './RecurringOrderList';

interface OrderProps {
  order: Order;
}

/**
 * The value row is what the customer holds of the whole fund, not what this order has brought in,
 * so two orders on one fund show the same figure. Without such a holding formatCurrency is given
 * undefined. The amount serves twice, as the monthly sum shown and as the sum in the payment
 * details.
 */
const OrderBox = observer(function OrderBox({ order }: OrderProps) {
  const { amount, securityId, recurringTransactionDay } = order;
  const { t } = useTranslation();
  return (
    <Box style={styles.box}>
      <ValueLabel
        label={t('app.calculator.monthlyinvestment')}
        value={`${formatCurrency(amount)}/${t('form.month-short')}`}
      />
      <ValueLabel
        label={t('impact.value')}
        value={formatCurrency(getAssetClassItem(securityId)?.marketValue)}
      />
      <ValueLabel
        label={t('steps.due-date')}
        value={t('invest.months-day', { paymentDay: recurringTransactionDay })}
      />
      <ListItemToggle title={t('invest.bank-transaction-payment-info')} listItemStyle={styles.toggle}>
        <PaymentInfoSection hideTitle noPadding isConsultative sum={amount} />
      </ListItemToggle>
      <OrderActions order={order} />
    </Box>
  );
});

/**
 * Changing sets the fund in the store first. Ending sets nothing, because recurringOrderId already
 * names this order: it is how the order was found.
 */
function OrderActions({ order }: OrderProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const change = () => {
    // Another fund may have been looked at meanwhile.
    appStore.fundId = order.securityId;
    // Goes last, since the route takes no parameters and the fund is handed over in the store
    // alone.
    navigate(ROUTE_FUNDS_INVEST_START_MONTHLY);
  };
  return (
    <View style={styles.actions}>
      {/* Places a further order on the same fund: this one stays until it is ended. */}
      <UiButton title={t('button.change-assingment')} onPress={change} />
      <UiTouchable onPress={() => navigate(ROUTE_RECURRING_ORDER_CANCEL)} style={styles.cancel}>
        <TextMedium color={Colors.textSecondary}>{t('questions.cancel-assingment')}</TextMedium>
      </UiTouchable>
    </View>
  );
}

const OrderOnFund = observer(function OrderOnFund({ order }: OrderProps) {
  const { fund, error, notFound, retry } = useFund(order.securityId);
  // Checked before the missing fund, or a failed load would show the loading indicator for good. A
  // fund that is not found gets the same retry as an error.
  if (error || notFound) return <ErrorWithRetry onRetry={retry} />;
  if (!fund) return <LoadingIndicator type="inline" style={{ marginTop: Spacing.S40 }} />;
  return (
    <>
      <HeaderImage title={fund.name} imageSource={getFundImageSource(fund)} />
      <MobilePadding>
        <RecurringOrderColumn>
          <OrderBox order={order} />
        </RecurringOrderColumn>
      </MobilePadding>
    </>
  );
});

/**
 * Reads the order anew from the store at each render, so a reload of the orders reaches the page.
 * If the id matches none, for example once the order has left the list, nothing is drawn.
 */
const RecurringOrderDetail = observer(function RecurringOrderDetail() {
  const { orders, recurringOrderId } = appStore;
  const order = orders.find(({ id }) => id === recurringOrderId);
  // The key makes another order start from fresh components, so an unfolded payment section does
  // not carry over to it.
  return order ? <OrderOnFund key={order.id} order={order} /> : null;
});

/** One monthly saving into a fund. */
export const RecurringOrderDetailScreen = customerStep(() => (
  <ScreenWithBlur>
    <OrdersGate>
      <RecurringOrderDetail />
    </OrdersGate>
  </ScreenWithBlur>
));

/**
 * The negative top margin pulls the box 28 points up, towards the header image drawn before it.
 */
const styles = StyleSheet.create({
  box: { marginTop: -28, marginBottom: Spacing.S40 },
  toggle: { paddingHorizontal: Spacing.S16 },
  actions: { padding: Spacing.S24 },
  cancel: { marginTop: Spacing.S32, alignSelf: 'center' },
});
