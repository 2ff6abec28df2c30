/*
 * Builds two sample funds, one of shares and one of loans, in the shape the back end sends them.
 * Each fund spreads the same fees, dates and empty lists, then adds its own texts, figures, value
 * history and positions through the helpers here. Everything is computed once, when the module
 * loads, and fundApiMock hands out the same objects on each call.
 */
import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import type { Fund } from './fund';

const MONTHS = 24;
const MONTH_DAYS = 30;

/**
 * One point per month, oldest first: month 0 lies 720 days back and month 23 lies 30 days back.
 * The sine puts a wave on a steady rise of 0.9 a month, and the rounding keeps two decimals. A
 * start of 104 gives 104, then 104 + 0.9 + 1.683, stored as 106.58.
 */
const marketValues = (start: number) =>
  Array.from({ length: MONTHS }, (_, month) => ({
    date: daysAgo((MONTHS - month) * MONTH_DAYS),
    value: Math.round((start + month * 0.9 + Math.sin(month) * 2) * 100) / 100,
  }));

/**
 * The spread is shallow, so both funds hold the very same fee object and lists; changing one in
 * place changes the other.
 */
const shared = {
  fundFeeInformation: { managementFee: 1.4, performanceFee: 0, subscriptionFee: 0.5, redemptionFee: 0.5 },
  fundSubscription: daysFromNow(4),
  fundRedemption: daysFromNow(4),
  isAvailableForSubscription: true,
  fundManagers: [],
  documentLinks: [],
  holdingsDate: daysAgo(20),
};

/**
 * The category is derived from the class: class A gives category A01 under the same name.
 */
const holding = (
  name: string,
  ticker: string,
  assetClassId: string,
  assetClassName: string,
  value: number,
) => ({
  financialInstrument: {
    name,
    ticker,
    assetClassId,
    assetClassName,
    assetCategoryId: `${assetClassId}01`,
    assetCategoryName: assetClassName,
    securityNameFinnish: name,
    securityNameSwedish: name,
  },
  marketValue: { baseCurrency: { value } },
});

/**
 * The position values add up to the fund's market value and agree with the class shares: 430 + 540
 * of 1000 is the 97 % of class A, and 30 is the 3 % of class C. Change them together.
 */
export const cannedFunds: Fund[] = [
  {
    ...shared,
    ticker: 'KOVEUR',
    name: 'Kovra Eurooppa',
    nameSv: 'Kovra Europa',
    shortDescription: 'Eurooppalaisia laatuyhtiöitä',
    shortDescriptionSv: 'Europeiska kvalitetsbolag',
    description: 'Rahasto sijoittaa vakaasti kasvaviin eurooppalaisiin yhtiöihin.',
    descriptionSv: 'Fonden placerar i europeiska bolag med stabil tillväxt.',
    investmentStyle: 'Osakerahastot',
    riskLevel: 5,
    assetClassId: 'A',
    fundPerformanceHistorySummary: {
      performanceYtd: 7.4,
      performance1Y: 9.1,
      performance3Y: 6.2,
      performance5Y: 7.8,
      performance10Y: 7.1,
    },
    marketValueTimeSeries: marketValues(104),
    assetClassDistribution: [
      { id: 'A', percentage: 97 },
      { id: 'C', percentage: 3 },
    ],
    positionsData: {
      marketValue: { value: 1000 },
      positions: [
        holding('Norrsken Industri Ab', 'NORSKE', 'A', 'Osakkeet', 430),
        holding('Pohjantähti Oyj', 'POHTAH', 'A', 'Osakkeet', 540),
        holding('Käteinen', 'MONEY', 'C', 'Käteinen', 30),
      ],
    },
  },
  {
    ...shared,
    ticker: 'KOVYRI',
    name: 'Kovra Yrityskorko',
    nameSv: 'Kovra Företagsränta',
    shortDescription: 'Pohjoismaisten yritysten lainoja',
    shortDescriptionSv: 'Lån till nordiska företag',
    description: 'Rahasto sijoittaa pohjoismaisten yritysten joukkolainoihin.',
    descriptionSv: 'Fonden placerar i nordiska företagsobligationer.',
    investmentStyle: 'Korkorahastot',
    riskLevel: 3,
    assetClassId: 'B',
    fundPerformanceHistorySummary: {
      performanceYtd: 3.1,
      performance1Y: 3.6,
      performance3Y: 2.4,
      performance5Y: 1.9,
      performance10Y: 2.2,
    },
    marketValueTimeSeries: marketValues(50),
    assetClassDistribution: [{ id: 'B', percentage: 100 }],
    positionsData: {
      marketValue: { value: 500 },
      positions: [holding('Saimaan Energia 2029', 'SAIM29', 'B', 'Korot', 500)],
    },
  },
];

/**
 * Takes whichever fund stands first, here KOVEUR, so reordering the list changes the
 * recommendation.
 */
export const cannedRecommendedFunds: Fund[] = cannedFunds.slice(0, 1);
