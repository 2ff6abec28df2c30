import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { tableTotals } from '../positionMath';

/** The sums of a table as a position, so that they show as one more row. */
export const totalPosition = (items: readonly AssetClassItem[], name: string): AssetClassItem => ({
  ...tableTotals(items),
  name,
  friendlyName: name,
  securityName: name,
  nameFi: name,
  nameSv: name,
  nameEn: name,
  ticker: '',
  assetCategoryId: '',
  assetCategoryName: '',
  assetAdditionalInfoId: '',
  assetAdditionalInfoName: '',
  assetClassId: '',
});
