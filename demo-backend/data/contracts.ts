/*
 * Supplies the contracts a customer starts with and the order confirmations derived from their
 * transactions. Contracts come from fixed lists by customer number, with ages in days turned into
 * dates when asked for. Confirmations are picked from the paid transactions that are not income,
 * so their ids and dates match the transaction list.
 */
import { daysAgo, thisYear } from '@core/backend/cannedDates';
import type { ContractOrderRecord, ContractRecord } from '@core/backend/contract/contractRecord';
import { LARGE_CUSTOMER_ID } from '../customerKinds';
import { perCustomer } from './perCustomer';
import { daysAsCustomer } from './portfolios';
import { transactionsOf } from './transactions';
import { isIncome, isSale } from './transactionTypes';

/**
 * The age is in days before today. Nothing sorts the lists later, so each must be written with the
 * smallest age first.
 */
type Contract = readonly [contractName: string, daysAgo: number, state: string];

/** Years of contracts in every state, more than one page of them in a year. */
const manyContracts: Contract[] = [
  ['Digiperustiedot', 40, 'review'],
  ['Rahastomerkintä', 90, 'waiting'],
  ['Hylätty sopimus', 120, 'rejected'],
  ['Varainhoitajan hyväksyttävänä', 130, 'sent_for_banker_approval'],
  ['Digiasiakkaan rirorizazivsopimus', 400, 'signed'],
  ...Array.from({ length: 24 }, (_, index): Contract => [
    `Toimeksianto ${24 - index}`,
    420 + index * 2,
    'signed',
  ]),
  ['Perustietolomake', 800, 'finished'],
  ['Perustietolomake', 1150, 'reviewed'],
  ['Varainhoitosopimus', 1490, 'signed'],
];

/**
 * Ids are the last four digits times 100 plus the position: 125849 starts at 584900. A list must
 * therefore stay under 100 entries to keep its ids apart from those of the next number.
 */
const contractsByCustomer: Readonly<Record<string, Contract[]>> = {
  125849: manyContracts,
  [LARGE_CUSTOMER_ID]: manyContracts,
  492967: [
    ['Digiperustiedot', 200, 'signed'],
    ['Täyden valtakirjan sopimus', 2390, 'signed'],
  ],
  700101: [['Edunvalvontavaltuutus', 1995, 'signed']],
  700102: [
    ['Arvopaperinvälityssopimus', 700, 'signed'],
    ['Koontiraportointisopimus', 1190, 'signed'],
  ],
};

/**
 * For customers without a list of their own, provided that daysAsCustomer is not zero; otherwise
 * they start with no contracts.
 */
const usualContracts: Contract[] = [['Asiakassuhdesopimus', 60, 'signed']];

/** The contracts of a customer when the back end starts, the newest first. */
export const startingContracts = (customerId: string): ContractRecord[] =>
  (contractsByCustomer[customerId] ?? (daysAsCustomer(customerId) ? usualContracts : [])).map(
    ([contractName, days, state], index) => ({
      id: Number(customerId.slice(-4)) * 100 + index,
      contractName,
      creationDate: daysAgo(days),
      state,
    }),
  );

/**
 * The current year counts as one of them, since the comparison is strict: in 2024 the orders of
 * 2022, 2023 and 2024 qualify. Every third trade is picked before the year is looked at.
 */
const FEWEST_YEARS = 3;

/** The confirmations of what a customer has ordered in the last years, the newest first. */
export const contractOrdersOf = perCustomer((customerId): ContractOrderRecord[] =>
  transactionsOf(customerId)
    .filter((row) => row.transactionSource === 'Paid' && !isIncome(row))
    .filter(
      (row, index) => index % 3 === 0 && Number(row.transactionDate.slice(0, 4)) > thisYear - FEWEST_YEARS,
    )
    .map((row) => ({
      contractId: row.transactionId,
      financialInstrumentName: row.securityNameFinnish,
      side: isSale(row) ? 'Sell' : 'Buy',
      createdDate: row.transactionDate,
    })),
);
