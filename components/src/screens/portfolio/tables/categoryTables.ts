import type { AssetClass, AssetClassItem } from '@core/backend/reports/portfolio';
import {
  ASSET_CATEGORY_ID_STRUCTURED,
  ASSET_CLASS_ID_BOND,
  CREDIT_RISK_LOAN,
} from '@core/constants/assetClasses';
import { groupBy } from '@core/helpers/groupBy';

export interface CategoryTable {
  assetCategoryId: string;
  assetCategoryName: string;
  items: AssetClassItem[];
  isBond: boolean;
  isStructured: boolean;
  /** Set where a structured product's additional information divides its category. */
  assetAdditionalInfoId?: string;
}

const structuredTables = (items: readonly AssetClassItem[], structuredName: string): CategoryTable[] =>
  [...groupBy(items, (item) => item.assetAdditionalInfoName ?? '')].map(([name, positions]) => ({
    assetCategoryId: positions[0].assetAdditionalInfoId ?? '',
    assetCategoryName: `${structuredName} - ${name}`,
    assetAdditionalInfoId: positions[0].assetAdditionalInfoId,
    items: positions,
    isBond: true,
    // These loans pay interest that can be told apart, as bonds do.
    isStructured: name !== CREDIT_RISK_LOAN,
  }));

/** The tables of an asset class: one for each category, and several for structured products. */
export function categoryTables({ id, items }: AssetClass, structuredName: string): CategoryTable[] {
  const ordinary = [...groupBy(items, (item) => item.assetCategoryId ?? '')]
    .filter(([categoryId]) => categoryId !== ASSET_CATEGORY_ID_STRUCTURED)
    .map(([assetCategoryId, positions]) => ({
      assetCategoryId,
      assetCategoryName: positions[0].assetCategoryName ?? '',
      items: positions,
      isBond: id === ASSET_CLASS_ID_BOND,
      isStructured: false,
    }));
  const structured = items.filter((item) => item.assetCategoryId === ASSET_CATEGORY_ID_STRUCTURED);
  return [...ordinary, ...structuredTables(structured, structuredName)];
}
