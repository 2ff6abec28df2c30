/*
 * Names the kinds of transaction, tells sales and income apart, and decides which kinds a security
 * can have. Types are recognised by their Finnish name, so that name acts as the key and has to
 * stay the same wherever a row is made or tested.
 */
import { buy, dividend, sale } from '@core/backend/reports/cannedTransactions';
import type { PositionReply } from '@core/backend/reports/positionsReply';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { isPrivateEquity } from '@core/constants/assetClasses';

export type TransactionType = Pick<Transaction, 'transactionTypeName' | 'transactionTypeNameSwedish'>;

const subscription = { transactionTypeName: 'Merkintä', transactionTypeNameSwedish: 'Teckning' };
const redemption = { transactionTypeName: 'Lunastus', transactionTypeNameSwedish: 'Inlösen' };
const interest = { transactionTypeName: 'Koronmaksu', transactionTypeNameSwedish: 'Räntebetalning' };
const capitalReturn = {
  transactionTypeName: 'Pääomanpalautus',
  transactionTypeNameSwedish: 'Återbäring av kapital',
};

/**
 * Redeeming a fund counts as a sale, so it brings a capital gain and has its fee deducted.
 */
export const isSale = ({ transactionTypeName: type }: TransactionType) =>
  type === sale.transactionTypeName || type === redemption.transactionTypeName;
/**
 * Returned capital counts as income along with dividends and interest.
 */
export const isIncome = ({ transactionTypeName: type }: TransactionType) =>
  [dividend, interest, capitalReturn].some(({ transactionTypeName }) => transactionTypeName === type);

/** The interest types keep their Finnish names in every language. */
const translatedTypes = [sale, redemption, dividend, capitalReturn];

/**
 * A language other than 'sv', or a name missing from the list, gives the name back as it came.
 */
export const typeNameIn = (language: string | undefined, name: string) =>
  (language === 'sv' &&
    translatedTypes.find((type) => type.transactionTypeName === name)?.transactionTypeNameSwedish) ||
  name;

export const BOND_TYPE_ID = '2';
const FUND_TYPE_ID = '3';

/** What may happen to a security of each kind: bought twice, then sold or paid out. */
export function eventsOf({ financialInstrument: { securityTypeId, ownFund } }: PositionReply) {
  // Checked before the fund test, so private equity never gets a redemption, not even when it is
  // an own fund.
  if (isPrivateEquity(securityTypeId)) return [subscription, capitalReturn];
  // Rows are drawn evenly from the list, so an entry that stands twice comes up twice as often:
  // half of a bond's rows are interest. The first entry has another use, as the type of an open
  // order, and should stay a purchase.
  if (securityTypeId === BOND_TYPE_ID) return [buy, interest, sale, interest];
  if (securityTypeId === FUND_TYPE_ID || ownFund) return [subscription, subscription, redemption];
  return [buy, buy, sale, dividend];
}
