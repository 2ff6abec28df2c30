/*
 * Takes a monthly saving order through its last three screens: a summary, the confirmation by
 * code, and the instructions for payment. The summary gets the order from useBuyOrder, and the two
 * later screens read it through usePurchase. The fund itself is loaded only for the summary, which
 * needs its name. After the payment screen the customer leaves the flow for the list of recurring
 * orders.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { ButtonAction, UiButton } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { Screen, ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { PaymentStepsFund } from '@components/kit/steps';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { useBuyOrder, usePurchase } from '@components/screens/payments/buyOrder';
import { PaymentInfoSection } from '@components/screens/payments/PaymentInfoSection';
import { TitleValue } from '@components/screens/payments/TitleValue';
import { OperationConfirmation } from '@components/screens/sms/OperationConfirmation';
import type { Fund } from '@core/backend/funds/fund';
import {
  ROUTE_FUNDS_INTRO,
  ROUTE_MONTHLY_CONTRACT_PAYMENT,
  ROUTE_MONTHLY_CONTRACT_VERIFICATION,
} from '@core/constants/FundRoutes';
import { ROUTE_RECURRING_ORDERS_LIST } from '@core/constants/RecurringOrderRoutes';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { useFund } from './useFund';

/**
 * Expects a fund that is already loaded. An error of the order replaces the whole content, while
 * loading replaces only the box and the button. Continuing is therefore impossible until the
 * order's sum and day can be shown.
 */
function MonthlyContractContent({ fund }: { fund: Fund }) {
  const { t } = useTranslation();
  const { newInvestment, paymentDay, loading, error, retry, takeUp } = useBuyOrder(true);
  if (error) return <ErrorWithRetry onRetry={retry} />;
  // Calls takeUp before navigating, so the call has been made by the time the verification screen
  // asks usePurchase for its own takeUp.
  const confirm = () => {
    takeUp();
    NavigationService.navigate(ROUTE_MONTHLY_CONTRACT_VERIFICATION);
  };
  return (
    <>
      <Title>{t('invest.monthly-saving-assignment')}</Title>
      <Paragraph>{t('invest.monthly-saving-stop-info')}</Paragraph>
      {loading ? (
        <LoadingIndicator style={{ height: 200 }} />
      ) : (
        <>
          <BoxWithPaddingMargin title={t('invest.assignment-info')}>
            <TitleValue
              title={t('invest.invest-target')}
              value={fund.name}
              style={{ paddingTop: Spacing.S16 }}
            />
            <TitleValue title={t('invest.monthly-saving-sum')} value={formatCurrency(newInvestment)} />
            <TitleValue
              title={t('invest.chosen-debit-date')}
              value={t('invest.months-day', { paymentDay })}
            />
          </BoxWithPaddingMargin>
          <UiButton
            title={t('button.continue')}
            onPress={confirm}
            containerStyle={{ marginBottom: Spacing.S24 }}
          />
        </>
      )}
    </>
  );
}

/**
 * The id is read from the store at the first render and then kept in state, so later changes of
 * appStore.fundId do not reach this screen. Without an id nothing is rendered.
 */
function MonthlyContract() {
  // An order that is looked at in another tab must not turn this one into an order of its fund.
  const [fundId] = useState(appStore.fundId);
  const { fund, error, notFound, retry } = useFund(fundId || undefined);
  if (!fundId) return null;
  // Checked before the missing fund below, since a failed load has no fund either and would
  // otherwise show the loading indicator instead of a way to retry.
  if (error || notFound) {
    return (
      <Screen>
        <ErrorWithRetry onRetry={retry} />
      </Screen>
    );
  }
  if (!fund) return <LoadingIndicator />;
  return (
    <ScreenWithBlur fixedTop={<PaymentStepsFund currentStep={2} recurring />}>
      <PaddingHorizontal>
        <MonthlyContractContent fund={fund} />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
}

/** Sums up the saving order, which is placed by then and waits for the customer's code. */
export const MonthlyContractScreen = customerStep(MonthlyContract);

/**
 * Leaves the code itself to OperationConfirmation and supplies the texts, the routes and what is
 * to happen on success. A conflict leads back to the start of the funds, not to the summary.
 */
function MonthlyContractVerification() {
  const { t } = useTranslation();
  const { takeUp } = usePurchase();
  // Handed over as onConfirmed and not called while rendering, so opening the screen neither sets
  // the flag nor counts as a started order.
  const tellOrder = () => {
    appStore.updateFeedCache = true;
    Analytics.event('Profile', 'Start recurring order');
  };
  return (
    <OperationConfirmation
      title={t('invest.confirm-transaction')}
      describe={(phone) => t('invest.confirmation-sent-desc', { phone })}
      onConfirmed={tellOrder}
      takeUp={takeUp}
      nextRoute={ROUTE_MONTHLY_CONTRACT_PAYMENT}
      afterConflictNavigateTo={ROUTE_FUNDS_INTRO}
    />
  );
}

/**
 * Has the same step number as the summary, 2, so the progress at the top stands still between the
 * two; the payment screen moves it to 3.
 */
export const MonthlyContractVerificationScreen = customerStep(() => (
  <ScreenWithBlur fixedTop={<PaymentStepsFund currentStep={2} recurring />}>
    <PaddingHorizontal>
      <MonthlyContractVerification />
    </PaddingHorizontal>
  </ScreenWithBlur>
));

/**
 * Sum and day come from the purchase and not from appStore's fields, which the first step of
 * another order would overwrite.
 */
function MonthlyContractPaymentContent() {
  const { t } = useTranslation();
  const { newInvestment, paymentDay } = usePurchase();
  return (
    <>
      <Title>{t('steps.payment')}</Title>
      <Paragraph>{t('invest.monthly-payment-info', { paymentDay })}</Paragraph>
      <PaymentInfoSection isConsultative sum={newInvestment} />
      <Paragraph style={{ marginTop: Spacing.S40 }}>{t('invest.monthly-payment-info-desc')}</Paragraph>
    </>
  );
}

/**
 * The fetch is started but not awaited, so the list opens without waiting for the reply. The empty
 * catch keeps a rejection from going unhandled.
 */
function showOrders() {
  // The list tells of a failure.
  appStore.fetchOrders().catch(() => undefined);
  NavigationService.leaveFlowFor(ROUTE_RECURRING_ORDERS_LIST);
}

/** How to pay for the saving from now on. */
export const MonthlyContractPaymentScreen = customerStep(function MonthlyContractPayment() {
  const { t } = useTranslation();
  return (
    <ScreenWithBlur fixedTop={<PaymentStepsFund currentStep={3} recurring />}>
      <PaddingHorizontal>
        <MonthlyContractPaymentContent />
        <ButtonAction type="secondary" title={t('button.payment-set')} onPress={showOrders} />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});
