/*
 * Checks what FeedRow writes for each kind of entry, with the real Finnish texts loaded. The
 * helpers cash, trades and order build entries with just the fields that the rows read, and show
 * adds a date and renders them. A table covers the titles, and the tests after it cover opening,
 * hidden portfolios and the place of the text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { layOutOnPhone } from '@components/kit/phoneLayout';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { FeedRow } from './FeedRow';

/**
 * The entry is spread last, so a test could give a date of its own.
 */
const show = (entry: object) =>
  render(<FeedRow feed={{ date: '2026-03-02T00:00:00', ...entry } as FeedItem} />);

/**
 * Each pair becomes one movement; a null name stands for a movement of no kind.
 */
const cash = (...items: [transactionTypeName: string | null, amount: number][]) => ({
  itemType: 'CashTransaction',
  cashTransactionItems: items.map(([transactionTypeName, amount]) => ({
    securityTransaction: { transactionTypeName, amount },
  })),
});

/**
 * All trades are of type 'Osto', so they fall into one group. An undefined name stands for a
 * security that is gone.
 */
const trades = (...items: [name: string | undefined, portfolioId: string][]) => ({
  itemType: 'SecurityTransaction',
  itemSubType: 'Kauppa',
  securityTransactionItems: items.map(([name, portfolioId]) => ({
    securityTransaction: {
      transactionTypeName: 'Osto',
      portfolio: { portfolioId },
      financialInstrument: { name },
    },
  })),
});

const order = (item: object) => ({
  itemType: 'PortfolioManagementTransaction',
  portfolioManagementTransactionItems: [item],
});

// The sign decides for 'Lisäsijoitus/osanosto': 250 is money invested, -50 a withdrawal. For a
// direct sale of everything, a security name gives the text on the whole fund, and without one the
// text speaks of cash and its amount.
test.each([
  ['money invested', cash(['Lisäsijoitus/osanosto', 250]), 'Lisäsijoitus 250 €'],
  ['money withdrawn', cash(['Lisäsijoitus/osanosto', -50]), 'Lunastus -50 €'],
  ['another movement', cash(['Pankkikulu', -3]), 'Pankkikulu -3 €'],
  ['a movement of no kind', cash([null, 5000]), '5 000 €'],
  ['a trade of no kind', { ...trades(['X', 'open']), itemSubType: null }, 'OSTO (1)'],
  ['a deposit', order({ orderType: 'Buy', amount: 100 }), 'Teit 100 € lisäsijoituksen'],
  [
    'a fund order',
    order({ orderType: 'Buy', amount: '100', isDirectOrder: true, securityName: 'X' }),
    'Teit 100 € lisäsijoituksen rahastoon X',
  ],
  [
    'a withdrawal of everything',
    order({ orderType: 'Sell', sellEverything: true }),
    'Lunastit kaikki sijoituksesi',
  ],
  [
    'a whole fund sold',
    order({ orderType: 'Sell', isDirectOrder: true, sellEverything: true, securityName: 'X', amount: 5 }),
    'Lunastit kaikki sijoituksesi rahastosta X',
  ],
  [
    'cash withdrawn',
    order({ orderType: 'Sell', isDirectOrder: true, sellEverything: true, amount: 50 }),
    'Lunastit 50 € käteistä sijoitustililtäsi.',
  ],
  [
    'a sale without amount',
    order({ orderType: 'Sell', isDirectOrder: true, securityName: 'X' }),
    'Teit lunastuksen',
  ],
  ['an unknown order', order({ orderType: 'Merger' }), 'Merger'],
  ['an unknown kind of entry', { itemType: 'Survey' }, 'Not implemented'],
])('%s', (_, entry, title) => {
  show(entry);
  // The table is typed with plain spaces, so the one between digit and euro sign is made
  // non-breaking here. Just the first match is replaced, which is enough because no title holds
  // two amounts.
  expect(screen.getByText(title.replace(/(\d) €/, '$1\u00a0€'))).toBeTruthy();
});

test('several movements of a day open at a press', () => {
  // Three movements stay behind the header that counts them. Once it is pressed, the two named
  // 'Pankkikulu' appear.
  show(cash(['Tilisiirto', 100], ['Pankkikulu', -3], ['Pankkikulu', -4]));
  expect(screen.queryByText(/Pankkikulu/)).toBeNull();
  fireEvent.press(screen.getByText('3 TAPAHTUMAA'));
  expect(screen.getAllByText(/Pankkikulu/)).toHaveLength(2);
});

test('a single trade shows at once, also when its security is gone', () => {
  show(trades([undefined, 'open']));
  expect(screen.getByText('OSTO (1)')).toBeTruthy();
  expect(screen.getByText('Poistettu arvopaperi')).toBeTruthy();
});

test('trades of a portfolio that hides them are neither counted nor shown', () => {
  appStore.reportingPortfolioList = [{ id: 'secret', hideTransactions: true } as ReportingPortfolio];
  // One of the two trades is in the hidden portfolio, so the header counts 1. It still has to be
  // pressed, because the entry itself holds two trades.
  show(trades(['Näkyvä Oyj', 'open'], ['Salattu Oyj', 'secret']));
  fireEvent.press(screen.getByText('1 TAPAHTUMAA'));
  expect(screen.getByText('Näkyvä Oyj')).toBeTruthy();
  expect(screen.queryByText('Salattu Oyj')).toBeNull();
});

test('the texts start right beside the widest pictogram on phones', async () => {
  show(cash(['Pankkikulu', -3]));
  const boxes = await layOutOnPhone(screen.root, 335);
  // The text's left edge has to lie at 72 in a layout 335 wide.
  expect(boxes.get(screen.getByText(/Pankkikulu/))?.left).toBe(20 + 42 + 10);
});
