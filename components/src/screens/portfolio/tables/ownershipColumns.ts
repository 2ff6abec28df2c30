/*
 * Defines the number columns of the ownership tables: their headings, how each figure is read from
 * a position, its format, and when it is shown. `shownColumns` filters this list by the flags and
 * the width, and settles headings that depend on the flags. Headings and rows both go through it,
 * so the order of the list is the order on the screen.
 */
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { formatCurrency, formatNumber } from '@core/helpers/formatNumbers';
import { formatFundProfit, formatPercentageTwoDecimal } from '@core/helpers/formatPercentages';
import type { TextKey } from '@core/language/translation';

/** What decides which columns a table has. */
export interface ColumnFlags {
  isAdvanced?: boolean;
  isBond?: boolean;
  /** Interest is part of the value, and not told apart. */
  isStructured?: boolean;
  /**
   * Leaves out the amount column.
   */
  isCash?: boolean;
  hideDocumentColumn?: boolean;
  hideCommitmentAmount?: boolean;
  /**
   * Hides the column alone: the interest is still taken off the value of a bond.
   */
  hideAccruedInterest?: boolean;
  hideYieldToMaturity?: boolean;
  hideDuration?: boolean;
}

interface NumberColumn {
  heading: TextKey | ((flags: ColumnFlags) => TextKey);
  /**
   * Gets the flags as well, because the market value of a bond is figured differently from that of
   * a structured product.
   */
  value: (item: AssetClassItem, flags: ColumnFlags) => number | undefined;
  format: (value: number) => string;
  /** With a plus before gains, and in the colour of its sign. */
  isSigned?: boolean;
  isNarrow?: boolean;
  /** Stands out in the row of sums, as the name does. */
  isBoldInTotal?: boolean;
  /**
   * A column without this is shown in every table. The flags are optional, so the result may be
   * undefined, which counts as hidden.
   */
  isShown?: (flags: ColumnFlags & { isWide: boolean }) => boolean | undefined;
}

const currency = (value: number) => formatCurrency(value);
const number = (value: number) => formatNumber(value);
const percentage = (value: number) => formatFundProfit(value);

/**
 * Decides both whether interest is taken off the value and whether the columns for interest, yield
 * and duration can appear. The two must go together, or the interest would be missing from the
 * table or counted twice.
 */
const tellsInterest = ({ isBond, isStructured }: ColumnFlags) => isBond && !isStructured;
/**
 * Returns a function, so the choice waits until `shownColumns` knows the flags.
 */
const forBonds = (bondHeading: TextKey, heading: TextKey) => (flags: ColumnFlags) =>
  flags.isBond ? bondHeading : heading;

/** After the name and the document. Headings and rows both follow this table. */
const numberColumns: readonly NumberColumn[] = [
  {
    heading: 'portfolio.investment-commitment',
    value: (item) => item.commitmentAmount,
    format: currency,
    isShown: (flags) => flags.isAdvanced && flags.isWide && !flags.hideCommitmentAmount,
  },
  {
    heading: 'portfolio.amount',
    value: (item) => item.quantity,
    format: number,
    isShown: (flags) => flags.isAdvanced && flags.isWide && !flags.isCash,
  },
  {
    heading: 'portfolio.purchase-price',
    value: (item) => item.purchasePrice,
    format: number,
    isNarrow: true,
    isShown: (flags) => flags.isAdvanced && flags.isWide,
  },
  {
    heading: 'portfolio.acquisition',
    value: (item) => item.purchaseValue,
    format: currency,
    isShown: (flags) => flags.isWide,
  },
  {
    heading: 'portfolio.market-price',
    value: (item) => item.marketPriceWithoutInterests,
    format: number,
    isNarrow: true,
    isShown: (flags) => flags.isAdvanced && flags.isWide,
  },
  {
    // Has to say what `value` below does: the heading without interest goes with the case where
    // interest is taken off.
    heading: (flags) => {
      if (!flags.isBond) return 'netWorth';
      return flags.isStructured ? 'portfolio.net-worth-include-interest' : 'portfolio.net-worth-no-interest';
    },
    // A missing value or interest counts as 0 for bonds, and the result does not go below 0. In
    // other tables a missing value stays undefined and leaves an empty cell.
    value: (item, flags) =>
      tellsInterest(flags)
        ? Math.max(0, (item.marketValue ?? 0) - (item.accruedInterest ?? 0))
        : item.marketValue,
    format: currency,
  },
  {
    heading: 'portfolio.accumulated-interest',
    value: (item) => item.accruedInterest,
    format: currency,
    isShown: (flags) => tellsInterest(flags) && !flags.hideAccruedInterest,
  },
  {
    heading: forBonds('portfolio.share-include-interest', 'portfolio.share'),
    value: (item) => item.sharePercentage,
    format: percentage,
    isNarrow: true,
    isBoldInTotal: true,
  },
  {
    heading: forBonds('portfolio.change-euro-include-interest', 'portfolio.change-euro'),
    // Worked out here from the full market value, interest included, for bonds too. A value of
    // 1000 bought for 900 gives 100, shown with a plus.
    value: (item) => Number(item.marketValue) - Number(item.purchaseValue),
    format: currency,
    isSigned: true,
    isShown: (flags) => flags.isWide,
  },
  {
    heading: forBonds('portfolio.change-percent-include-interest', 'portfolio.change-percent'),
    value: (item) => item.marketValueChangePercent,
    format: percentage,
    isSigned: true,
    isNarrow: true,
  },
  {
    heading: 'portfolio.yield',
    value: (item) => item.yieldToMaturity,
    format: percentage,
    isShown: (flags) => tellsInterest(flags) && !flags.hideYieldToMaturity,
  },
  {
    heading: 'portfolio.duration',
    value: (item) => item.duration,
    format: (value) => formatPercentageTwoDecimal(value, 1),
    isNarrow: true,
    isShown: (flags) => tellsInterest(flags) && !flags.hideDuration,
  },
];

/**
 * Copies each column, so the shared list is left as it was. Afterwards `heading` is a plain text
 * key, which callers also use as the React key; two shown columns must therefore not share one.
 */
export const shownColumns = (flags: ColumnFlags, isWide: boolean) =>
  numberColumns
    .filter(({ isShown }) => !isShown || isShown({ ...flags, isWide }))
    .map((column) => ({
      ...column,
      heading: typeof column.heading === 'function' ? column.heading(flags) : column.heading,
    }));

/**
 * Undefined when `isAdvanced` is not set, which JSX renders as nothing.
 */
export const showsDocuments = ({ isAdvanced, hideDocumentColumn }: ColumnFlags) =>
  isAdvanced && !hideDocumentColumn;
