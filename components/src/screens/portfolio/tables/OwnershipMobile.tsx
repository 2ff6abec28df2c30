/*
 * Fills a compact row with a position's market value and its change in percent, the change signed
 * and coloured.
 */
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { CompactRow } from './CompactRow';
import { OwnerShipRowItem } from './OwnerShipRowItem';

interface OwnershipMobileProps {
  /**
   * Given apart from the item, because `OwnershipRow` has already worked it out with
   * `positionName`. The item itself supplies the share, the value and the change.
   */
  name: string;
  assetClassItem: AssetClassItem;
  total?: boolean;
  borderBottom?: boolean;
}

/** One position on a phone. */
export const OwnershipMobile = ({ assetClassItem, ...row }: OwnershipMobileProps) => (
  <CompactRow {...row} sharePercentage={assetClassItem.sharePercentage}>
    <OwnerShipRowItem
      type="t1"
      value={assetClassItem.marketValue}
      format={(value) => formatCurrency(value)}
    />
    <OwnerShipRowItem
      colorFormatted
      value={assetClassItem.marketValueChangePercent}
      format={(value) => formatFundProfit(value)}
    />
  </CompactRow>
);
