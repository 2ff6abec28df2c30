/*
 * Shows a confirmation for as long as appStore.showPaymentReceivedModal is set, and clears that
 * flag when the customer continues. The flag is the sole state of visibility, so the component can
 * stay mounted on the portfolio screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { IconMoneyHand } from '@components/icons/MainIcons';
import { Analytics } from '@components/kit/analytics';
import { YesNoModal } from '@components/kit/modals';
import { appStore } from '@core/stores/appStore';

/** Confirms an online payment that has just been made. */
export const PaymentReceivedModal = observer(function PaymentReceivedModal() {
  const { t } = useTranslation();

  useEffect(() => {
    if (appStore.showPaymentReceivedModal) Analytics.event('Payment', 'Show payment received modal');
  }, []);

  // Just the mode 'fund' promises investment as soon as possible; other modes get the text about
  // three days.
  return (
    <YesNoModal
      isVisible={appStore.showPaymentReceivedModal}
      icon={<IconMoneyHand />}
      title={t('withdraw.payment-received')}
      content={t(appStore.investmentMode === 'fund' ? 'invest.invest-asap' : 'invest.invest-in-3-days')}
      yesText={t('button.continue')}
      onYes={() => (appStore.showPaymentReceivedModal = false)}
    />
  );
});
