/*
 * Fetches the account number, reference and bar code for a transfer and lists them with the
 * recipient and the sum. The request depends on the customer, the sum and the kind of payment. An
 * error offers a retry and a missing reply shows an inline indicator, so the details appear only
 * once they are complete. The optional props only change the frame and what is listed, not the
 * request.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Box, BoxWithPadding } from '@components/kit/boxes';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { TextMedium } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { getPaymentMeta } from '@core/backend/payments/paymentsService';
import { Colors } from '@core/constants/Colors';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { useReply } from '@core/loading/useReply';
import { showAlert } from '@core/platform/alert';
import { copyText } from '@core/platform/clipboard';
import { appStore } from '@core/stores/appStore';
import { TitleValue } from './TitleValue';

const RECIPIENT = 'Kovra Pankki Oyj';

interface PaymentInfoSectionProps {
  /** Euros. The reference and the bar code belong to this sum. */
  sum?: number;
  /** Fund orders, in contrast to deposits into the managed portfolio. */
  isConsultative: boolean;
  hideTitle?: boolean;
  hideSum?: boolean;
  noPadding?: boolean;
  /** Stands first inside the box. */
  children?: ReactNode;
}

/** What the customer needs to pay by a transfer in their own bank. */
export const PaymentInfoSection = observer(function PaymentInfoSection({
  sum = 0,
  isConsultative,
  hideTitle,
  hideSum,
  noPadding,
  children,
}: PaymentInfoSectionProps) {
  const { t } = useTranslation();
  // Holds everything the reply depends on. For customer 7 and a sum of 50, a deposit gives "7 50
  // false" and a fund order "7 50 true", so their references are not mixed up. A new input to the
  // request belongs in this key too.
  const payment = `${appStore.customerId} ${sum} ${isConsultative}`;
  const { reply, error, retry } = useReply(payment, () => getPaymentMeta(sum, isConsultative));
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!reply) return <LoadingIndicator type="inline" />;

  // With `noPadding` both the container and its type change, so the box has neither padding nor
  // shadow.
  const Container = noPadding ? Box : BoxWithPadding;
  return (
    <Container
      type={noPadding ? 'plain' : 'shadow'}
      title={hideTitle ? undefined : t('invest.bank-transaction-payment-info')}
    >
      {children}
      {!!reply.barCode && <BarCodeLine barCode={reply.barCode} />}
      <TitleValue title={t('invest.recipient-account-number')} value={reply.accountNumber} />
      <TitleValue title={t('invest.recipient')} value={RECIPIENT} />
      <TitleValue title={t('invest.reference')} value={reply.reference} />
      {!hideSum && <TitleValue title={t('steps.sum')} value={formatCurrency(sum)} />}
    </Container>
  );
});

/**
 * Rendered only for a bar code that is neither null nor empty, so there is always something to
 * copy.
 */
function BarCodeLine({ barCode }: { barCode: string }) {
  const { t } = useTranslation();
  // The failure handler is the second argument of `then`, so it answers only a failed copy. The
  // alert then carries the bar code itself.
  const copy = () =>
    copyText(barCode).then(
      () => showAlert(t('alert.virtual-barcode-copied')),
      // Whoever cannot paste it can still write it down.
      () => showAlert(t('invest.copy-virtual-barcode'), barCode),
    );
  return (
    <UiTouchable
      onPress={() => void copy()}
      style={{ paddingVertical: Spacing.S16, marginBottom: Spacing.S16, ...SharedStyles.bottomBorder }}
    >
      <TextMedium color={Colors.primary}>{t('invest.copy-virtual-barcode')}</TextMedium>
    </UiTouchable>
  );
}
