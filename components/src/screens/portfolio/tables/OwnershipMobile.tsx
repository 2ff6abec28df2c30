import { Spacing } from '@components/kit/tokens';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { positionName } from '../positionName';
import { CompactRow } from './CompactRow';
import { OwnerShipRowItem } from './OwnerShipRowItem';

interface OwnershipMobileProps {
  assetClassItem: AssetClassItem;
  isSmall: boolean;
  total?: boolean;
  borderBottom?: boolean;
}

export const OwnershipMobile = ({ assetClassItem, isSmall, ...row }: OwnershipMobileProps) =>
  isSmall ? (
    <CompactRow {...row} name={positionName(assetClassItem)} sharePercentage={assetClassItem.sharePercentage}>
      <OwnerShipRowItem
        type="t1"
        value={assetClassItem.marketValue}
        format={(value) => formatCurrency(value)}
      />
      <OwnerShipRowItem
        colorFormatted
        value={assetClassItem.marketValueChangePercent}
        format={(value) => formatFundProfit(value)}
        style={{ marginLeft: Spacing.S8 }}
      />
    </CompactRow>
  ) : null;
