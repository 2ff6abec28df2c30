import type { TextKey } from '@core/language/translation';

export const ASSET_CLASS_ID_STOCKS = 'A';
export const ASSET_CLASS_ID_BOND = 'B';
export const ASSET_CLASS_ID_CASH = 'C';
export const ASSET_CLASS_ID_OTHER = 'D';
export const ASSET_CLASS_ID_FELLOW_FINANCE = 'E';
export const ASSET_CLASS_ID_IMPACT = 'I';

/** The order in which classes are shown. A class added here is asked for by every table of classes. */
export const AssetClassOrder = ['B', 'D', 'A', 'E', 'C', 'I'] as const;
export type AssetClassId = (typeof AssetClassOrder)[number];

/** The name under which customers of the digital service see their other assets. */
export const ASSET_CLASS_NAME_IMPACT = 'Vurovir';
export const ASSET_CATEGORY_ID_STRUCTURED = 'B05';
export const ASSET_CATEGORY_ID_PRIVATE_EQUITY = 'D01';
export const CREDIT_RISK_LOAN = 'Luottoriskilaina';
/** The ticker of the cash position. */
export const MONEY = 'MONEY';

const CASH_CATEGORY_ID = 'C02';
const PRIVATE_EQUITY_TYPE_ID = '40';

const nameKeys: Readonly<Record<string, TextKey | undefined>> = {
  [ASSET_CLASS_ID_STOCKS]: 'shares',
  [ASSET_CLASS_ID_BOND]: 'interest',
  [ASSET_CLASS_ID_CASH]: 'cash',
  [ASSET_CLASS_ID_OTHER]: 'other',
  [ASSET_CLASS_ID_FELLOW_FINANCE]: 'fellow-finance',
  [ASSET_CLASS_ID_IMPACT]: 'app.impaktifund.header',
} satisfies Record<AssetClassId, TextKey>;

/** A translation key; nothing for an unknown class. */
export const nameForAssetClassId = (id: string): string => nameKeys[id] ?? '';

export const isCashCategory = (categoryId?: string) => categoryId === CASH_CATEGORY_ID;
export const isMoney = (ticker?: string) => ticker === MONEY;
export const isPrivateEquity = (securityTypeId?: string) => securityTypeId === PRIVATE_EQUITY_TYPE_ID;
