/*
 * Checks which icon name feedPictogram picks for cash and security entries, including an amount of
 * zero, missing transactions and an unknown event.
 */
import { feedPictogram } from '@components/icons/feedPictogram';

/**
 * Builds a cash entry from pairs of name and amount; no pairs give an entry with an empty list.
 */
const cash = (...transactions: [transactionTypeName: string, amount: number][]) => ({
  itemType: 'CashTransaction',
  cashTransactionItems: transactions.map(([transactionTypeName, amount]) => ({
    securityTransaction: { transactionTypeName, amount },
  })),
});

/**
 * The list is there because the type asks for one; security entries are judged by itemSubType
 * alone.
 */
const security = (itemSubType: string) => ({
  itemType: 'SecurityTransaction',
  itemSubType,
  cashTransactionItems: [],
});

// An expected undefined means that the entry has no icon. The cost paid back shows that a cost's
// sign does not count.
test.each([
  ['money invested', cash(['Lisäsijoitus/osanosto', 0.01]), 'IconCash'],
  ['an investment of nothing', cash(['Lisäsijoitus/osanosto', 0]), 'IconWithdrawal'],
  ['money withdrawn', cash(['Lisäsijoitus/osanosto', -50]), 'IconWithdrawal'],
  ['a cost', cash(['Pankkikulu', -3]), 'IconExpense'],
  ['a cost paid back', cash(['Palkkionpalautus', 3]), 'IconExpense'],
  ['a name in other letter case', cash(['pankkikulu', -3]), 'IconCash'],
  ['another transaction', cash(['Tilisiirto', -3]), 'IconCash'],
  ['several transactions', cash(['Pankkikulu', -3], ['Pankkikulu', -4]), 'IconAccount'],
  ['no transaction', cash(), 'IconCash'],
  ['a cash line without a transaction', { ...cash(), cashTransactionItems: [{}] }, 'IconCash'],
  ['a trade', security('Kauppa'), 'IconSecurity'],
  ['a return', security('Tuottotapahtuma'), 'IconProfit'],
  ['another event', security('Muu'), 'IconOther'],
  ['an unknown event', security('Split'), undefined],
])('%s', (_, entry, pictogram) => expect(feedPictogram(entry)).toBe(pictogram));
