/*
 * Picks the name of the icon for a feed entry. The item type decides first; cash entries are then
 * judged by their transactions and security entries by their subtype.
 */
import type * as FeedIcons from '@components/icons/FeedIcons';

/** The back end's names of the cash transactions that are costs to the customer. */
export const costTypeNames: readonly string[] = [
  'Rirorizazivpalkkio',
  'Tilinylityskorko',
  'Säilytys- ja tapahtumamaksu',
  'Zerorodezare säilytysmaksu',
  'Vakuutuksen hoitopalkkio',
  'Arvopaperisäilytyksen järjestämispalkkio',
  'Tuottopalkkio',
  'Vakuutuksen kiinteä hoitopalkkio',
  'Limiitin muutosmaksu',
  'Viivästyskorko',
  'Palkkionpalautus',
  'Muu kulu',
  'Negatiivinen talletuskorko',
  'Pankkikulu',
];

const INVESTMENT = 'Lisäsijoitus/osanosto';

/**
 * Taken from the exports of FeedIcons, so a renamed icon is a type error here; the import is of
 * types only and loads no icon.
 */
type FeedPictogram = keyof typeof FeedIcons;

interface CashItem {
  securityTransaction?: { transactionTypeName: string; amount: number };
}

interface FeedEntry {
  itemType: string;
  itemSubType?: string;
  cashTransactionItems: readonly CashItem[];
}

/** The feed icon that stands beside an entry; some entries have none. */
export function feedPictogram(entry: FeedEntry): FeedPictogram | undefined {
  switch (entry.itemType) {
    case 'CashTransaction':
      return cashPictogram(entry.cashTransactionItems);
    case 'SecurityTransaction':
      return securityPictogram(entry.itemSubType);
    case 'PortfolioManagementTransaction':
      return 'IconPortfolioTransaction';
  }
}

function cashPictogram(items: readonly CashItem[]): FeedPictogram {
  // Several transactions share one icon, whatever they are.
  if (items.length > 1) return 'IconAccount';

  // An empty list gives undefined here, like an item without a transaction.
  const transaction = items[0]?.securityTransaction;
  if (!transaction) return 'IconCash';
  if (transaction.transactionTypeName === INVESTMENT) {
    // Zero counts as a withdrawal.
    return transaction.amount > 0 ? 'IconCash' : 'IconWithdrawal';
  }
  // Compared letter for letter: 'pankkikulu' is not found and gives IconCash.
  return costTypeNames.includes(transaction.transactionTypeName) ? 'IconExpense' : 'IconCash';
}

/**
 * Other subtypes, and a missing one, end in undefined.
 */
function securityPictogram(subType?: string): FeedPictogram | undefined {
  switch (subType) {
    case 'Kauppa':
      return 'IconSecurity';
    case 'Tuottotapahtuma':
      return 'IconProfit';
    case 'Muu':
      return 'IconOther';
  }
}
