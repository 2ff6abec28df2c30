/*
 * Tells the customer that the order was received and, on the way out, has the orders fetched
 * again. No detail of the withdrawal is needed here, so it can be shown whatever the store holds
 * by then.
 */
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { ScreenWithBlur } from '@components/kit/screens';
import { SuccessMessage } from '@components/kit/statusViews';
import { Paragraph } from '@components/kit/text';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_PORTFOLIO } from '@core/constants/PortfolioRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/**
 * Navigation goes first and doesn't wait for the fetch, so a slow request can't hold the customer
 * here.
 */
function leave() {
  NavigationService.navigate(ROUTE_PORTFOLIO);
  // Whoever shows the orders tells of a failure.
  appStore.fetchOrders().catch(() => undefined);
}

export const PaymentWithdrawalDoneScreen = customerStep(function PaymentWithdrawalDone() {
  const { t } = useTranslation();
  return (
    <>
      <ScreenWithBlur>
        <SuccessMessage title={t('invest.assignment-received')}>
          <Paragraph style={{ textAlign: 'center' }}>{t('invest.after-transaction-done-info')}</Paragraph>
        </SuccessMessage>
      </ScreenWithBlur>
      <ButtonAbsolute title={t('button.close')} onPress={leave} />
    </>
  );
});
