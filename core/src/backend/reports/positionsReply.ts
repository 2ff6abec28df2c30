/*
 * Describes the positions reply that toPortfolio reads and the canned positions imitate. It shares
 * a type with the portfolio module, which in turn imports types from here; both imports are
 * type-only and vanish when compiled, so no cycle arises at run time.
 */
import type { MarketValueChange } from './portfolio';

export interface AmountReply {
  baseCurrency: { value: number };
}

export interface FinancialInstrumentReply {
  name: string;
  friendlyName?: string;
  securityName?: string;
  ticker?: string;
  isImpact?: boolean;
  ownFund?: boolean;
  /**
   * Positions are grouped by this id, so it is required.
   */
  assetClassId: string;
  assetCategoryId?: string;
  assetCategoryName?: string;
  assetAdditionalInfoId?: string;
  assetAdditionalInfoName?: string;
  couponRate?: number;
  securityTypeId?: string;
  maturityDate?: string;
  securityNameFinnish?: string;
  securityNameSwedish?: string;
  securityNameEnglish?: string;
  isCapitalFund?: boolean;
}

export interface PositionReply {
  financialInstrument: FinancialInstrumentReply;
  marketValue?: AmountReply;
  purchaseValue?: AmountReply;
  /**
   * The amount object may be there without a base currency, so readers must check both levels.
   */
  purchasePrice?: Partial<AmountReply>;
  marketPrice?: Partial<AmountReply>;
  marketPriceWithoutInterests?: Partial<AmountReply>;
  /** A fraction: 0.05 is 5 %. */
  marketValueChangePercent?: Partial<AmountReply>;
  quantity?: number;
  isSecurityDocumentAvailable?: boolean;
  commitmentAmount?: number;
  uncommitmentAmount?: number;
  positionFiguresData?: { accruedInterest?: number; duration?: number; yieldToMaturity?: number };
}

/** The positions of one portfolio, or of all portfolios of a customer together. */
export interface PositionsReply {
  /**
   * Typed as a number, yet toPortfolio also copes with null here and then sums the positions.
   */
  marketValue: { value: number };
  purchaseValue: { value: number };
  marketValueChange: MarketValueChange;
  /**
   * May hold null entries, which have to be dropped before use.
   */
  positions: (PositionReply | null)[];
}
