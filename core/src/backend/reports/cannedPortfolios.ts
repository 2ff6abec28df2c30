/*
 * Assigns canned positions to customer ids and to two kinds of portfolio. A few sample portfolios
 * are built with the position and cash helpers and then reused under several ids. An id that isn't
 * listed gets the positions of the test customer, so TEST_CUSTOMER_ID must itself be a key of the
 * record; otherwise the lookup would give undefined.
 */
import { TEST_CUSTOMER_ID } from '@core/backend/authentication/testCustomers';
import { cannedPositions, cash, position, positionsReply } from './cannedPositions';
import type { PositionReply, PositionsReply } from './positionsReply';

const fund = {
  assetCategoryId: 'A02',
  assetCategoryName: 'Osakerahastot',
  ownFund: true,
  securityTypeId: '3',
};
/**
 * The category fields must follow the spread to replace those of the share funds. The security
 * type and the own-fund mark are kept.
 */
const bondFund = { ...fund, assetCategoryId: 'B02', assetCategoryName: 'Korkorahastot' };

/**
 * Two share funds and two bond funds beside cash. Kovra Pohjola is priced below its purchase
 * price, 84.02 against 88.3, so the list holds a loss as well as gains.
 */
const fundPortfolio = [
  position({
    ...fund,
    assetClassId: 'A',
    name: 'Kovra Eurooppa',
    securityNameSwedish: 'Kovra Europa',
    ticker: 'KOVEUR',
    quantity: 1210.4,
    purchasePrice: 101.9,
    marketPrice: 127.31,
  }),
  position({
    ...fund,
    assetClassId: 'A',
    name: 'Kovra Pohjola',
    securityNameSwedish: 'Kovra Norden',
    ticker: 'KOVPOH',
    quantity: 640.1,
    purchasePrice: 88.3,
    marketPrice: 84.02,
  }),
  position({
    ...bondFund,
    assetClassId: 'B',
    name: 'Kovra Yrityskorko',
    securityNameSwedish: 'Kovra Företagsränta',
    ticker: 'KOVYRI',
    quantity: 2980,
    purchasePrice: 50.6,
    marketPrice: 53.12,
  }),
  position({
    ...bondFund,
    assetClassId: 'B',
    name: 'Kovra Lyhyt Korko',
    securityNameSwedish: 'Kovra Kort Ränta',
    ticker: 'KOVLYH',
    quantity: 1500,
    purchasePrice: 25.1,
    marketPrice: 25.6,
  }),
  cash(15230.9),
];

/**
 * A single holding, priced below what it cost: 35 × (44.85 - 47.1) is a loss of 78.75.
 */
const oneShare = [
  position({
    assetClassId: 'A',
    assetCategoryId: 'A01',
    assetCategoryName: 'Suorat osakkeet',
    name: 'Pohjantähti Oyj',
    ticker: 'POHTAH',
    quantity: 35,
    purchasePrice: 47.1,
    marketPrice: 44.85,
  }),
  cash(212.4),
];

/**
 * Large quantities, and the only capital fund among the portfolios built here.
 */
const largeSums = [
  position({
    assetClassId: 'A',
    assetCategoryId: 'A01',
    assetCategoryName: 'Suorat osakkeet',
    name: 'Norrsken Industri Ab',
    ticker: 'NORSKE',
    quantity: 21400,
    purchasePrice: 31.4,
    marketPrice: 73.4,
  }),
  position({
    assetClassId: 'D',
    assetCategoryId: 'D01',
    assetCategoryName: 'Pääomarahastot',
    name: 'Kasvu Pääomarahasto II Ky',
    ticker: 'KASVU2',
    securityTypeId: '40',
    isCapitalFund: true,
    quantity: 900000,
    purchasePrice: 100,
    marketPrice: 118,
  }),
  cash(402118.55),
];

/**
 * Ids that name the same portfolio share one array, so a change made through one id would show
 * under the other. The empty list is a real answer: the ?? in the lookup replaces only a missing
 * id, and that customer keeps having no positions.
 */
export const cannedPositionsByCustomer: Readonly<Record<string, PositionReply[]>> = {
  125849: cannedPositions,
  492967: largeSums,
  613745: fundPortfolio,
  647123: oneShare,
  1078286: [],
  700101: fundPortfolio,
  700102: largeSums,
  700103: oneShare,
};

/** For an id without positions those of the test customer stand in. */
export const cannedPositionsOf = (customerId: number) =>
  cannedPositionsByCustomer[customerId] ?? cannedPositionsByCustomer[TEST_CUSTOMER_ID];

/**
 * Both replies are built once, at load. The consultative one reuses the portfolio with a single
 * share and some cash.
 */
export const cannedPortfolioList: Readonly<Record<string, PositionsReply>> = {
  discretionary: positionsReply(cannedPositions),
  consultative: positionsReply(oneShare),
};
