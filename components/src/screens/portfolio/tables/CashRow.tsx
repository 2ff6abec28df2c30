/*
 * Draws a row of a cash table in two forms. Small layouts get the compact row, with the value
 * under the name; others get three cells in a line, in the order and with the widths that
 * `CashHeading` uses. Both forms send the value through the same currency format.
 */
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { CompactRow } from './CompactRow';
import { OwnerShipRowItem } from './OwnerShipRowItem';
import { OwnershipRowStyles as styles } from './OwnershipRowStyles';
import { type RowEdges, rowEdges } from './rowEdges';

interface CashRowMobileProps {
  name: string;
  marketValue?: number;
  sharePercentage: number;
  total?: boolean;
  borderBottom?: boolean;
}

const currency = (value: number) => formatCurrency(value);

/**
 * Everything but the value goes on to `CompactRow`, which prints the share itself.
 */
export const CashRowMobile = ({ marketValue, ...row }: CashRowMobileProps) => (
  <CompactRow {...row}>
    <OwnerShipRowItem type="t1" value={marketValue} format={currency} />
  </CompactRow>
);

/** Cash has a value and a share, and nothing that changes. */
export function CashRow({
  name,
  marketValue,
  sharePercentage,
  total,
  ...edges
}: CashRowMobileProps & RowEdges) {
  const { isSmall } = useLayout();
  const figures = { marketValue, sharePercentage, total };
  // Only the bottom border is passed on here: the coloured edge and the rounded corners belong to
  // the full row below.
  if (isSmall) return <CashRowMobile name={name} {...figures} borderBottom={edges.borderBottom} />;
  return (
    <FlexRow style={[styles.row, rowEdges(edges)]}>
      <TextDefault type={total ? 'h7' : 't3'} style={styles.name}>
        {name}
      </TextDefault>
      <OwnerShipRowItem value={marketValue} format={currency} style={styles.number} />
      <OwnerShipRowItem
        value={sharePercentage}
        format={(value) => formatFundProfit(value)}
        style={styles.narrowNumber}
      />
    </FlexRow>
  );
}
