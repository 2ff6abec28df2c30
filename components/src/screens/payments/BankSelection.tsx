/*
 * Offers the ways to pay: a bank from the list, or a transfer by way of another page.
 * `BankSelection` decides once between a deposit and a fund order, and each has a component with
 * its own hook for the purchase. Both pass the `takeUp` of that hook to the bank list and to the
 * transfer button, so it is tied to whichever way the customer picks. A fund order shows no way to
 * pay before its reply has come.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { ROUTE_ONBOARDING_TRANSACTION } from '@core/constants/OnboardingRoutes';
import {
  ROUTE_PORTFOLIO_BANK_TRANSFER,
  ROUTE_PORTFOLIO_PAYMENT_CONFIRM,
} from '@core/constants/PortfolioRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { BankList } from './BankList';
import { useBuyOrder, usePurchase } from './buyOrder';
import { FundPaymentDetail } from './FundPaymentDetail';
import { PaymentSumInfo } from './PaymentSumInfo';
import type { BankPaymentSteps } from './useBankPayment';

interface OtherPaymentMethodsProps {
  nextRoute: PlainRoute;
  onPress?: () => void;
}

export function OtherPaymentMethods({ nextRoute, onPress }: OtherPaymentMethodsProps) {
  const { t } = useTranslation();
  return (
    <BoxWithPadding title={t('invest.other-payment-types')} style={{ marginVertical: Spacing.S24 }}>
      <UiButton
        type="secondary"
        title={t('invest.bank-transaction')}
        onPress={() => {
          // Runs before the navigation, so that the purchase has been taken up by the time the
          // next page opens.
          onPress?.();
          NavigationService.navigate(nextRoute);
        }}
        containerStyle={{ marginTop: Spacing.S16 }}
      />
    </BoxWithPadding>
  );
}

/** A fund order begun and left meanwhile must neither change the sum nor be confirmed by this payment. */
function BankSelectionDeposit({ isOnboarding, ...steps }: BankSelectionProps) {
  // `isOnboarding` is split off above because the bank list has no use for it; here it picks the
  // transfer route and is passed on to the sum. `onOpen` comes after the spread, so `takeUp` wins
  // over an `onOpen` among the steps.
  const { newInvestment, takeUp } = usePurchase();
  return (
    <>
      <PaymentSumInfo title="steps.payment" sum={newInvestment} isOnboarding={isOnboarding} />
      <BankList {...steps} onOpen={takeUp} />
      <OtherPaymentMethods
        nextRoute={isOnboarding ? ROUTE_ONBOARDING_TRANSACTION : ROUTE_PORTFOLIO_BANK_TRANSFER}
        onPress={takeUp}
      />
    </>
  );
}

/** The order stands before it is paid: the payment or the code confirms it. */
function BankSelectionFund(steps: BankPaymentSteps) {
  const { t } = useTranslation();
  // The reply carries the fee shown below. Until it is there the function returns early, so
  // neither the banks nor the transfer button can be pressed for an order without a reply. An
  // error is tested first and offers `retry` instead of an endless indicator.
  const { fundId, newInvestment, reply, error, retry, takeUp } = useBuyOrder(false);
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!reply) return <LoadingIndicator />;
  return (
    <>
      <FundPaymentDetail
        fundId={fundId}
        investment={newInvestment}
        fee={reply.fee}
        feeValueEstimate={reply.feeValueEstimate}
        style={{ marginVertical: Spacing.S24 }}
      />
      <Paragraph>{t('invest.only-payment-agreement')}</Paragraph>
      <BankList {...steps} onOpen={takeUp} />
      <OtherPaymentMethods nextRoute={ROUTE_PORTFOLIO_PAYMENT_CONFIRM} onPress={takeUp} />
    </>
  );
}

interface BankSelectionProps extends BankPaymentSteps {
  isOnboarding?: boolean;
}

/** The ways to pay a deposit or a fund order. Which of them it is holds for as long as the step is open. */
export function BankSelection({ isOnboarding, ...steps }: BankSelectionProps) {
  // The state has no setter, so a later change of `investmentMode` cannot swap the component
  // during a payment. Onboarding comes first: with `isOnboarding` true the result is false even if
  // the mode is 'fund'.
  const [isFundOrder] = useState(!isOnboarding && appStore.investmentMode === 'fund');
  return (
    <View style={{ flexGrow: 1 }}>
      {isFundOrder ? (
        <BankSelectionFund {...steps} />
      ) : (
        <BankSelectionDeposit isOnboarding={isOnboarding} {...steps} />
      )}
    </View>
  );
}
