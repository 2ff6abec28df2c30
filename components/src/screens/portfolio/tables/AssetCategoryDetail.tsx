/*
 * Draws the table of one asset category: heading, one row per position sorted by name, and a total
 * row. The column flags are worked out once and passed to heading, rows and total alike, so that
 * their columns stay aligned. Cash categories use their own heading and rows.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { Title3 } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import type { AssetClass } from '@core/backend/reports/portfolio';
import { ASSET_CLASS_ID_CASH, isCashCategory } from '@core/constants/assetClasses';
import { formatAssetCategoryName } from '@core/helpers/formatTexts';
import { positionName } from '../positionName';
import { assetClassColor } from '../shares';
import { CashRow } from './CashRow';
import type { CategoryTable } from './categoryTables';
import type { ColumnFlags } from './ownershipColumns';
import { CashHeading, OwnershipHeadingAdvanced } from './OwnershipHeading';
import { OwnershipRow } from './OwnershipRow';
import { totalPosition } from './totalPosition';

interface AssetCategoryDetailProps extends CategoryTable {
  assetClass: AssetClass;
  /**
   * Without this the rows are disabled. The ticker may be undefined, so a handler must cope with
   * that.
   */
  onPress?: (ticker?: string) => void;
}

/** Columns in which no position has anything to show are left out. */
function columnFlags({ items, assetClass, isBond, isStructured }: AssetCategoryDetailProps): ColumnFlags {
  // Only the figures of this total are used, hence the empty label. A column is hidden when its
  // total is 0; the document column depends instead on at least one item having a document.
  const total = totalPosition(items, '');
  return {
    isAdvanced: true,
    isBond,
    isStructured,
    isCash: assetClass.id === ASSET_CLASS_ID_CASH,
    hideDocumentColumn: !items.some((item) => item.isSecurityDocumentAvailable),
    hideDuration: total.duration === 0,
    hideYieldToMaturity: total.yieldToMaturity === 0,
    hideCommitmentAmount: total.commitmentAmount === 0,
    hideAccruedInterest: total.accruedInterest === 0,
  };
}

/**
 * Compares character codes, not the rules of a language, so Zeta comes before alpha. Equal names
 * give 0 and keep their given order.
 */
const byName = (a: { name: string }, b: { name: string }) =>
  a.name === b.name ? 0 : a.name < b.name ? -1 : 1;

/** The positions of one asset category with everything that is known of them. */
export function AssetCategoryDetail(props: AssetCategoryDetailProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const { assetCategoryId, assetCategoryName, assetClass, items, onPress } = props;
  // Judged by category, while `isCash` in the flags is judged by class, so the two can differ.
  const isCash = isCashCategory(assetCategoryId);
  const flags = columnFlags(props);
  const color = assetClassColor(assetClass.id);
  // A second total, this time with the translated label, because it is shown as the last row.
  const total = totalPosition(items, t('portfolio.total'));

  // The items are copied before sorting, since sort works in place and would reorder the caller's
  // array. The total of a cash category is a CashRow only on larger layouts; a small layout uses
  // the OwnershipRow for it.
  return (
    <View style={{ marginBottom: Spacing.S32 }}>
      <Title3>{isCash ? t('cash') : formatAssetCategoryName(assetCategoryName)}</Title3>
      {isCash ? <CashHeading /> : <OwnershipHeadingAdvanced {...flags} />}
      <Box>
        {[...items].sort(byName).map((item, index) => {
          // Only the first row has rounded top corners, and only when the layout is not small.
          const edges = { color, borderBottom: true, topBorderRadius: !isSmall && index === 0 };
          // Cash rows are not wrapped in a touchable, so `onPress` is never called for them.
          return isCash ? (
            <CashRow key={index} {...item} {...edges} name={positionName(item)} />
          ) : (
            <UiTouchable key={index} disabled={!onPress} onPress={() => onPress?.(item.ticker)}>
              <OwnershipRow {...flags} {...edges} assetClassItem={item} />
            </UiTouchable>
          );
        })}
        {isCash && !isSmall ? (
          <CashRow {...total} total color={color} bottomBorderRadius />
        ) : (
          <OwnershipRow {...flags} total assetClassItem={total} color={color} bottomBorderRadius />
        )}
      </Box>
    </View>
  );
}
