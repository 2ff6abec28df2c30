/*
 * Ends a monthly saving in three steps: a question, a confirmation by code and a closing message.
 * The first screen takes the operation up and moves to the second, which gives
 * OperationConfirmation both tellEnd for the confirmed case and the route of the third. Which
 * order ends is read from appStore.recurringOrderId, so that id must be set before the question
 * opens. The list of orders is where the confirmation starts from, and where a conflict and the
 * closing message lead.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { ButtonAbsolute, fadingStripHeight } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { BlurNavigationContent, Screen, ScreenWithBlur, ScreenWithPadding } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { DoneScreen, ErrorWithRetry, SuccessMessage } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { customerStep } from '@components/screens/app/customerStep';
import { useConfirmedOperation } from '@components/screens/sms/confirmedOperation';
import { OperationConfirmation } from '@components/screens/sms/OperationConfirmation';
import { cancelFundOrder } from '@core/backend/funds/fundService';
import {
  ROUTE_RECURRING_ORDER_CANCEL_DONE,
  ROUTE_RECURRING_ORDER_CANCEL_VERIFICATION,
  ROUTE_RECURRING_ORDERS_LIST,
} from '@core/constants/RecurringOrderRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/** Asks whether the saving is to end. The request is made by then, and waits for the customer's code. */
export const RecurringOrderCancelScreen = customerStep(function RecurringOrderCancel() {
  const { t } = useTranslation();
  // Read once, at the first render: a later change of the store's id cannot turn this question to
  // another order.
  const [orderId] = useState(appStore.recurringOrderId ?? '');
  const { loading, error, retry, takeUp } = useConfirmedOperation(() => cancelFundOrder(orderId));
  // The button is missing after an error and disabled while loading, so this runs only when
  // neither holds.
  const confirm = () => {
    // Must come before the navigation, as the next screen is given neither the order nor the
    // operation.
    takeUp();
    NavigationService.navigate(ROUTE_RECURRING_ORDER_CANCEL_VERIFICATION);
  };
  return (
    <>
      <ScreenWithBlur>
        <PaddingHorizontal>
          {error ? (
            <ErrorWithRetry onRetry={retry} />
          ) : (
            <>
              <Title>{t('questions.recurring-order-cancel-title')}</Title>
              <Paragraph>{t('questions.recurring-order-cancel-text')}</Paragraph>
            </>
          )}
          <View style={{ height: fadingStripHeight() }} />
        </PaddingHorizontal>
      </ScreenWithBlur>
      {!error && (
        <ButtonAbsolute title={t('button.continue')} loading={loading} disabled={loading} onPress={confirm} />
      )}
    </>
  );
});

/**
 * The event is sent first and does not wait for the reload. The promise resolves even when
 * fetchOrders rejects, so whoever waits for it goes on in both cases.
 */
function tellEnd() {
  Analytics.event('Profile', 'Cancel recurring order');
  // The saving has ended, whether or not the list of orders can be read.
  return appStore.fetchOrders().catch(() => undefined);
}

/**
 * No order id appears here: the confirmation rests on what the question screen took up.
 */
export const RecurringOrderCancelVerificationScreen = customerStep(
  function RecurringOrderCancelVerification() {
    const { t } = useTranslation();
    return (
      <Screen>
        <UiKeyboardAwareScrollView extraScrollHeight={40}>
          <BlurNavigationContent>
            <ScreenWithPadding>
              <OperationConfirmation
                title=""
                describe={(phone) => t('questions.verify-monthly-saving-cancel', { phone })}
                start={ROUTE_RECURRING_ORDERS_LIST}
                onConfirmed={tellEnd}
                nextRoute={ROUTE_RECURRING_ORDER_CANCEL_DONE}
                afterConflictNavigateTo={ROUTE_RECURRING_ORDERS_LIST}
              />
            </ScreenWithPadding>
          </BlurNavigationContent>
        </UiKeyboardAwareScrollView>
      </Screen>
    );
  },
);

/**
 * Goes back to the list, whose orders tellEnd has asked for again.
 */
export const RecurringOrderCancelDoneScreen = customerStep(function RecurringOrderCancelDone() {
  const { t } = useTranslation();
  return (
    <DoneScreen nextScreen={ROUTE_RECURRING_ORDERS_LIST}>
      <SuccessMessage title={t('invest.monthly-saving-plan-assignment-ended')} />
    </DoneScreen>
  );
});
