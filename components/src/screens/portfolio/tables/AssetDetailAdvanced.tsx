/*
 * Splits an asset class into tables by category and renders one detail block for each. On the web,
 * a press on a position writes its place to the report store; elsewhere no press handler is passed
 * down.
 */
import { useTranslation } from 'react-i18next';
import type { AssetClass } from '@core/backend/reports/portfolio';
import { isWeb } from '@core/platform/platformFlags';
import { reportStore } from '../store/reportStore';
import { AssetCategoryDetail } from './AssetCategoryDetail';
import { type CategoryTable, categoryTables } from './categoryTables';

/**
 * The category is read from the first position, since in a structured table `assetCategoryId`
 * holds the id of the additional information.
 */
const showPosition = (assetClass: AssetClass, table: CategoryTable, ticker?: string) =>
  reportStore.setRestrictionParameters({
    assetClass: assetClass.id,
    selectedCategory: table.items[0].assetCategoryId,
    selectedAdditionalInfo: table.assetAdditionalInfoId,
    selectedPosition: ticker,
  });

/** An asset class as a series of tables, one for each category. */
export function AssetDetailAdvanced({ assetClass }: { assetClass: AssetClass }) {
  const { t } = useTranslation();
  return categoryTables(assetClass, t('portfolio.structured-category')).map((table) => (
    <AssetCategoryDetail
      key={table.assetCategoryName}
      {...table}
      assetClass={assetClass}
      onPress={isWeb ? (ticker) => showPosition(assetClass, table, ticker) : undefined}
    />
  ));
}
