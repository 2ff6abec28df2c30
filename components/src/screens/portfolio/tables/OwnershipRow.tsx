/*
 * Draws a position as a table row, or hands it to the compact form on small layouts. The full row
 * shows the name, an optional document button and the cells that `shownColumns` picks for the
 * flags. A row of sums takes the same path and differs in its text types.
 */
import { observer } from 'mobx-react-lite';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { positionName } from '../positionName';
import { SecurityPdfButton } from '../SecurityPdfButton';
import { OwnershipMobile } from './OwnershipMobile';
import { OwnerShipRowItem } from './OwnerShipRowItem';
import { OwnershipRowStyles as styles } from './OwnershipRowStyles';
import { type ColumnFlags, showsDocuments, shownColumns } from './ownershipColumns';
import { type RowEdges, rowEdges } from './rowEdges';

interface OwnershipRowProps extends ColumnFlags, RowEdges {
  assetClassItem: AssetClassItem;
  /** Of the sums under a table. */
  total?: boolean;
}

/** One position of a table. */
export const OwnershipRow = observer(function OwnershipRow({
  assetClassItem,
  total,
  ...props
}: OwnershipRowProps) {
  const { isSmall, isWide } = useLayout();
  const name = positionName(assetClassItem);
  if (isSmall) {
    // The compact row has a fixed set of figures, so the column flags, the coloured edge and the
    // corners are dropped here.
    const { borderBottom } = props;
    return (
      <OwnershipMobile
        name={name}
        assetClassItem={assetClassItem}
        total={total}
        borderBottom={borderBottom}
      />
    );
  }
  // `props` holds both edges and column flags, and each helper takes the part it needs. The flags
  // also go to `value`, because they change the figure itself: a bond worth 1000 with 30 of
  // interest shows 970.
  return (
    <FlexRow style={[styles.row, rowEdges(props)]}>
      <TextDefault type={total ? 'h7' : 't3'} style={styles.name}>
        {name}
      </TextDefault>
      {showsDocuments(props) && <SecurityPdfButton assetClassItem={assetClassItem} style={styles.document} />}
      {shownColumns(props, isWide).map(({ heading, value, format, isSigned, isNarrow, isBoldInTotal }) => (
        <OwnerShipRowItem
          key={heading}
          type={total && isBoldInTotal ? 'h7' : 't3'}
          value={value(assetClassItem, props)}
          format={format}
          colorFormatted={isSigned}
          style={isNarrow ? styles.narrowNumber : styles.number}
        />
      ))}
    </FlexRow>
  );
});
