/*
 * Renders one asset class as a list of pressable positions. Above them stands a class header on
 * small layouts and column headings on others, where a row of sums also closes the table. The sums
 * are shaped as a position, so the same row component draws them.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Box } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { UiTouchable } from '@components/kit/touchables';
import type { AssetClass, AssetClassItem } from '@core/backend/reports/portfolio';
import { isMoney } from '@core/constants/assetClasses';
import { appStore } from '@core/stores/appStore';
import { assetClassColor } from '../shares';
import { AssetClassHeader } from './AssetClassHeader';
import { OwnershipHeadingSimple } from './OwnershipHeading';
import { OwnershipRow } from './OwnershipRow';
import { totalPosition } from './totalPosition';

interface AssetDetailSimpleProps {
  assetClass: AssetClass;
  /** Receives the position itself: two may have the same ticker. */
  onPress: (item: AssetClassItem) => void;
}

/** One asset class and its positions. */
export const AssetDetailSimple = observer(function AssetDetailSimple({
  assetClass,
  onPress,
}: AssetDetailSimpleProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  // Stands after the hooks, because React needs the same hooks in the same order on each render.
  if (!appStore.portfolio) return null;

  // Positions and sums share this colour. Rows are keyed by index, as tickers may repeat, and a
  // row with no ticker or with a money ticker is disabled. The first row rounds the top edge, the
  // sums the bottom.
  const color = assetClassColor(assetClass.id);
  return (
    <>
      {isSmall ? <AssetClassHeader assetClass={assetClass} /> : <OwnershipHeadingSimple />}
      <Box style={isSmall && { borderTopLeftRadius: 0, borderTopRightRadius: 0 }}>
        {assetClass.items.map((item, index) => (
          <UiTouchable
            key={index}
            disabled={!item.ticker || isMoney(item.ticker)}
            onPress={() => onPress(item)}
          >
            <OwnershipRow
              assetClassItem={item}
              color={color}
              borderBottom
              topBorderRadius={!isSmall && index === 0}
            />
          </UiTouchable>
        ))}
        {!isSmall && (
          <OwnershipRow
            total
            assetClassItem={totalPosition(assetClass.items, t('portfolio.total'))}
            color={color}
            borderBottom
            bottomBorderRadius
          />
        )}
      </Box>
    </>
  );
});
