/*
 * Turns the back end's positions reply into the portfolio that the app works with. toPortfolio
 * settles the total first, groups the positions by asset class and hands each group to
 * toAssetClass, which converts its positions and sums them. The total is passed all the way down,
 * because shares of items and classes alike are measured against the whole portfolio. Classes, and
 * items within them, are ordered by share, largest first, and fractions become percent on the way.
 */
import { ASSET_CATEGORY_ID_STRUCTURED, nameForAssetClassId } from '@core/constants/assetClasses';
import { groupBy } from '@core/helpers/groupBy';
import { percentOf, sum, toPercent } from '@core/helpers/numbers';
import { largestFirst } from '@core/helpers/order';
import { listOf, withoutNulls } from '@core/http/lists';
import type { FinancialInstrumentReply, PositionReply, PositionsReply } from './positionsReply';

/** Euro amounts by which the market value changed. */
export interface MarketValueChange {
  oneMonth: number;
  oneYear: number;
  yearToDate: number;
  total: number;
}

/**
 * These fields keep their name and meaning from the reply, so their types are taken from it and
 * follow any change there.
 */
type CopiedFromInstrument = Pick<
  FinancialInstrumentReply,
  | 'name'
  | 'ticker'
  | 'isImpact'
  | 'ownFund'
  | 'assetCategoryId'
  | 'assetCategoryName'
  | 'friendlyName'
  | 'securityName'
  | 'assetClassId'
  | 'couponRate'
  | 'maturityDate'
  | 'securityTypeId'
  | 'isCapitalFund'
>;

type CopiedFromPosition = Pick<
  PositionReply,
  'quantity' | 'isSecurityDocumentAvailable' | 'commitmentAmount' | 'uncommitmentAmount'
>;

/** One position. Money in euros, shares and changes in percent. */
export interface AssetClassItem extends CopiedFromInstrument, CopiedFromPosition {
  /**
   * Undefined when the reply has no value; such an item has a share of 0.
   */
  marketValue?: number;
  purchaseValue?: number;
  /** Of the whole portfolio, not of the class. */
  sharePercentage: number;
  /**
   * Converted from the reply's own figure, not worked out from the two values above.
   */
  marketValueChangePercent?: number;
  assetAdditionalInfoId?: string;
  assetAdditionalInfoName?: string;
  accruedInterest?: number;
  yieldToMaturity?: number;
  duration?: number;
  purchasePrice?: number;
  marketPrice?: number;
  marketPriceWithoutInterests?: number;
  nameFi?: string;
  nameSv?: string;
  nameEn?: string;
}

export interface AssetClass {
  /**
   * The asset class id that the positions share; classes without positions do not appear.
   */
  id: string;
  /** A translation key. */
  name: string;
  marketValue: number;
  purchaseValue: number;
  /**
   * Measured against the portfolio's total, which may come from the back end and need not equal
   * the sum of the classes.
   */
  percentageOfTotal: number;
  items: AssetClassItem[];
  /**
   * In percent of the purchase value, and undefined when that is 0.
   */
  marketValueChangePercent?: number;
  /**
   * Market value less purchase value, in euros. A position without a purchase value therefore
   * counts as gain in full.
   */
  marketValueChange: number;
}

export interface Portfolio {
  portfolioType?: string;
  marketValue: number;
  purchaseValue: number;
  marketValueChange: MarketValueChange;
  assetClasses: AssetClass[];
  /** Both set by the app store, which keeps the record of the customer now viewed. */
  customerId?: number;
  version?: string;
}

/**
 * Lets structured products without a kind be told apart by id like the others.
 */
const UNKNOWN_INFO_ID = 'NOT_KNOWN';
const UNKNOWN_INFO_NAME = 'Ei määritelty';

/**
 * The total is that of the whole portfolio. Only the instrument itself must be present: amounts
 * and figures are read with optional access, so a gap in the reply becomes undefined instead of an
 * error.
 */
function toAssetClassItem(position: PositionReply, total: number): AssetClassItem {
  const { financialInstrument: instrument, positionFiguresData: figures } = position;
  const { assetAdditionalInfoId: infoId, assetAdditionalInfoName: infoName } = instrument;
  const isStructured = instrument.assetCategoryId === ASSET_CATEGORY_ID_STRUCTURED;
  const marketValue = position.marketValue?.baseCurrency.value;
  return {
    name: instrument.name,
    ticker: instrument.ticker,
    marketValue,
    purchaseValue: position.purchaseValue?.baseCurrency.value,
    sharePercentage: percentOf(marketValue ?? 0, total),
    marketValueChangePercent: toPercent(position.marketValueChangePercent?.baseCurrency?.value),
    isImpact: instrument.isImpact,
    ownFund: instrument.ownFund,
    quantity: position.quantity,
    assetCategoryId: instrument.assetCategoryId,
    assetCategoryName: instrument.assetCategoryName,
    assetAdditionalInfoId: isStructured ? infoId || UNKNOWN_INFO_ID : infoId,
    assetAdditionalInfoName: isStructured ? infoName || UNKNOWN_INFO_NAME : infoName,
    accruedInterest: figures?.accruedInterest,
    yieldToMaturity: figures?.yieldToMaturity,
    duration: figures?.duration,
    purchasePrice: position.purchasePrice?.baseCurrency?.value,
    marketPrice: position.marketPrice?.baseCurrency?.value,
    marketPriceWithoutInterests: position.marketPriceWithoutInterests?.baseCurrency?.value,
    isSecurityDocumentAvailable: position.isSecurityDocumentAvailable,
    commitmentAmount: position.commitmentAmount,
    uncommitmentAmount: position.uncommitmentAmount,
    friendlyName: instrument.friendlyName,
    securityName: instrument.securityName,
    assetClassId: instrument.assetClassId,
    couponRate: instrument.couponRate,
    maturityDate: instrument.maturityDate,
    securityTypeId: instrument.securityTypeId,
    nameFi: instrument.securityNameFinnish,
    nameSv: instrument.securityNameSwedish,
    nameEn: instrument.securityNameEnglish,
    isCapitalFund: instrument.isCapitalFund,
  };
}

/**
 * Takes the positions of one class, already grouped, and the portfolio's total.
 */
function toAssetClass(id: string, positions: PositionReply[], total: number): AssetClass {
  const items = positions.map((position) => toAssetClassItem(position, total));
  // Sums the converted items, where a missing value adds nothing.
  const marketValue = sum(items.map((item) => item.marketValue));
  const purchaseValue = sum(items.map((item) => item.purchaseValue));
  const marketValueChange = marketValue - purchaseValue;
  // A class worth 100 that was bought for 80 has a change of 20 and 20 / 80 * 100 = 25 percent.
  // With a purchase value of 0 the division has no meaning, so the percentage is left undefined
  // while the change in euros remains.
  return {
    id,
    name: nameForAssetClassId(id),
    marketValue,
    purchaseValue,
    percentageOfTotal: percentOf(marketValue, total),
    items: largestFirst(items, (item) => item.sharePercentage),
    marketValueChangePercent: purchaseValue === 0 ? undefined : (marketValueChange / purchaseValue) * 100,
    marketValueChange,
  };
}

/**
 * Stands in for a total missing from the reply, and skips positions that lack the value.
 */
const sumOf = (positions: readonly PositionReply[], value: 'marketValue' | 'purchaseValue') =>
  sum(positions.map((position) => position[value]?.baseCurrency.value));

/** A total that the back end has left open is that of its positions. */
export function toPortfolio(reply: PositionsReply, portfolioType?: string): Portfolio {
  // Drops null entries first, since the grouping below reads the instrument of each position.
  const positions = listOf(reply.positions);
  // Needed before any class is built, because the shares are divided by it. A total of 0 is kept
  // as it is; only null or undefined leads to the sum.
  const total = reply.marketValue.value ?? sumOf(positions, 'marketValue');
  // Grouping keeps the order of the reply within a class, and that order decides between items of
  // equal share: the later one comes first.
  const positionsByClass = groupBy(positions, (position) => position.financialInstrument.assetClassId);
  const assetClasses = [...positionsByClass].map(([id, ofClass]) => toAssetClass(id, ofClass, total));
  return {
    portfolioType,
    marketValue: total,
    purchaseValue: reply.purchaseValue?.value ?? sumOf(positions, 'purchaseValue'),
    marketValueChange: reply.marketValueChange,
    assetClasses: largestFirst(assetClasses, (assetClass) => assetClass.percentageOfTotal),
  };
}

/** One portfolio for each portfolio type that keys the reply. A type may have none. */
export const toPortfolioList = (reply: Readonly<Record<string, PositionsReply>>): Portfolio[] =>
  Object.entries(withoutNulls(reply)).map(([portfolioType, positions]) =>
    toPortfolio(positions, portfolioType),
  );
