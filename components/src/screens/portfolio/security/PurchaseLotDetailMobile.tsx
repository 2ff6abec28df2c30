/*
 * Shows the purchase lots of one security as rows: the sum from totalLot comes first, then a row
 * per lot titled with its purchase date.
 */
import { useTranslation } from 'react-i18next';
import type { PurchaseLot } from '@core/backend/reports/purchaseLots';
import { formatDateFull } from '@core/helpers/formatDates';
import { PurchaseLotRowMobile } from './PurchaseLotRowMobile';
import { totalLot } from './totalLot';

/** When and at what price the security was bought, all lots together first. */
export function PurchaseLotDetailMobile({ purchaseLots }: { purchaseLots: readonly PurchaseLot[] }) {
  const { t } = useTranslation();
  // Without this check, an empty list would still get a total row, with a quantity of 0.
  if (purchaseLots.length === 0) return null;
  return (
    <>
      <PurchaseLotRowMobile title={t('portfolio.total')} purchaseLot={totalLot(purchaseLots)} />
      {purchaseLots.map((lot, index) => (
        <PurchaseLotRowMobile
          key={index}
          title={formatDateFull(lot.purchaseDate)}
          purchaseLot={lot}
          borderBottom={index === purchaseLots.length - 1}
        />
      ))}
    </>
  );
}
