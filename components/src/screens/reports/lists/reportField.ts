import { formatCurrency } from '@core/helpers/formatNumbers';
import type { TextKey } from '@core/language/translation';

type FormatMoney = (amount?: number | null) => string;

/** One thing that a report tells about each row, in the columns of a table and in the lines of a detail. */
export interface ReportField<Row> {
  label: TextKey;
  /** Tables show money with cents, so that it lines up; details leave ",00" out. */
  value: (row: Row, money: FormatMoney) => string;
  /** The width of its column beside the others: enough for the longest heading in either language. */
  weight?: number;
  isNumber?: boolean;
  /** Of the value in a table. */
  color?: (row: Row) => string;
}

export const withCents: FormatMoney = (amount) => formatCurrency(amount, true);
export const withoutCents: FormatMoney = (amount) => formatCurrency(amount);
