/*
 * Turns a compact table of facts into the full fund records of the demo and into positions that
 * can stand in a portfolio. Each fund's kind picks its asset class, its price movement and its
 * sample contents, and its ticker seeds the price history, so the same fund keeps the same curve.
 * The records are built once, when the module loads, which is why the constants they use must
 * stand above that point. Portfolio positions are made from the same facts, so both agree on
 * price, names and class.
 */
import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import type { Fund, FundPositionReply } from '@core/backend/funds/fund';
import { position } from '@core/backend/reports/cannedPositions';
import { indexSeries } from '@core/backend/reports/cannedSeries';
import type { PositionReply } from '@core/backend/reports/positionsReply';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import { performanceSince, roundToCents, yearlyPerformance } from '../performance';

/**
 * The order matters: toFund puts the first text into the plain fields and the second into those
 * ending in Sv.
 */
type Texts = readonly [finnish: string, swedish: string];

/**
 * What differs between funds. Anything that toFund can derive or give a common default is left out
 * here, and rest holds the exceptions.
 */
interface FundFacts {
  ticker: string;
  name: Texts;
  style: string;
  /** Class, category and how the price moves. */
  kind: keyof typeof kinds;
  /**
   * Written by hand and copied as it is; it is not derived from the swing of the kind.
   */
  riskLevel: number;
  /**
   * The latest price: the history is scaled to end on it, and fundPosition uses it as the market
   * price.
   */
  price: number;
  /**
   * Length of the price history, which may be a fraction: 0.7 years become 256 days.
   */
  years: number;
  short: Texts;
  long: Texts;
  /**
   * Keys of the managers table, so a misspelt name does not compile. Left out, the fund gets an
   * empty list.
   */
  managers?: readonly (keyof typeof managers)[];
  /**
   * Spread last in toFund, so it wins over the defaults. A key present with the value undefined
   * also overwrites, which is how a suspended fund loses its dates.
   */
  rest?: Partial<Fund>;
}

/**
 * Drift and swing are handed to indexSeries for the price curve; the calm swing is a sixth of the
 * lively one.
 */
const lively = { drift: 0.00025, swing: 0.012 };
const calm = { drift: 0.0001, swing: 0.002 };

/**
 * The keys type both FundFacts.kind and contents, so a new kind does not compile until it has
 * contents too. Shares and mixed funds share class A and differ in category, which matters to code
 * that groups by class.
 */
const kinds = {
  shares: { assetClassId: 'A', assetCategoryId: 'A02', assetCategoryName: 'Osakerahastot', ...lively },
  bonds: { assetClassId: 'B', assetCategoryId: 'B02', assetCategoryName: 'Korkorahastot', ...calm },
  mixed: { assetClassId: 'A', assetCategoryId: 'A03', assetCategoryName: 'Yhdistelmärahastot', ...lively },
  property: { assetClassId: 'D', assetCategoryId: 'D02', assetCategoryName: 'Kiinteistöt', ...calm },
  impact: {
    assetClassId: 'I',
    assetCategoryId: 'I01',
    assetCategoryName: 'Vaikuttavuussijoitukset',
    ...lively,
  },
} as const;

/**
 * The whole address is put in lower case after the names are joined, so the names can be written
 * normally.
 */
const manager = (firstName: string, lastName: string, description: string) => ({
  firstName,
  lastName,
  description,
  phoneNumber: '+358 00 111 4455',
  email: `${firstName}.${lastName}@kovra.example`.toLowerCase(),
  imgRound: '/pages/portrait.png',
});

const managers = {
  oskari: manager('Oskari', 'Lehtovirta', 'Salkunhoitaja, osakkeet'),
  signe: manager('Signe', 'Bergstrand', 'Salkunhoitaja, korot'),
  pauliina: manager('Pauliina', 'Korpisalo', 'Salkunhoitaja, kiinteistöt'),
};

/**
 * Overrides the subscription side alone; redemption stays open through the defaults of toFund. The
 * date equals the default one, so the flag is what sets these funds apart.
 */
const weekly = { isAvailableForSubscription: false, fundSubscription: daysFromNow(4) };
/**
 * As with weekly, the owner can still redeem; only the next subscription lies further away, 33
 * days from now.
 */
const closed = { isAvailableForSubscription: false, fundSubscription: daysFromNow(33) };
/** Nobody gets in or out for now. */
const suspended = {
  isAvailableForSubscription: false,
  fundSubscription: undefined,
  isAvailableForRedemption: false,
  fundRedemption: undefined,
};

/**
 * The order here is the order of the exported funds. Tickers must be unique, because fundPosition
 * takes the first match.
 */
const facts: readonly FundFacts[] = [
  {
    ticker: 'KOVEUR',
    name: ['Kovra Eurooppa', 'Kovra Europa'],
    style: 'Arvosijoittaminen',
    kind: 'shares',
    riskLevel: 5,
    price: 127.31,
    years: 11,
    short: ['Eurooppalaisia laatuyhtiöitä', 'Europeiska kvalitetsbolag'],
    long: [
      'Rahasto sijoittaa eurooppalaisiin yhtiöihin, joiden liiketoiminta kasvaa vakaasti ja joiden osake on edullinen.',
      'Fonden placerar i europeiska bolag med stabil tillväxt och en förmånligt värderad aktie.',
    ],
    managers: ['oskari', 'signe'],
  },
  {
    ticker: 'KOVPOH',
    name: ['Kovra Pohjola', 'Kovra Norden'],
    style: 'Osinkosijoittaminen',
    kind: 'shares',
    riskLevel: 5,
    price: 84.02,
    years: 8,
    short: ['Pohjoismaisia osingonmaksajia', 'Nordiska bolag med god utdelning'],
    long: [
      'Rahasto sijoittaa pohjoismaisiin yhtiöihin, jotka maksavat tasaista ja kasvavaa osinkoa.',
      'Fonden placerar i nordiska bolag som betalar en jämn och växande utdelning.',
    ],
    managers: ['oskari'],
  },
  {
    ticker: 'KOVOSI',
    name: ['Kovra Osinko Suomi', 'Kovra Dividend Finland'],
    style: 'Osinkosijoittaminen',
    kind: 'shares',
    riskLevel: 6,
    price: 41.77,
    years: 5,
    short: ['Suomen pörssin parhaat osingot', 'De bästa dividenderna på Helsingforsbörsen'],
    long: [
      'Rahasto omistaa parikymmentä suomalaista yhtiötä, joiden osinkotuotto on keskimääräistä korkeampi.',
      'Fonden äger ett tjugotal finländska bolag vars direktavkastning är högre än genomsnittet.',
    ],
    managers: ['oskari'],
    rest: weekly,
  },
  {
    ticker: 'KOVPIE',
    name: ['Kovra Pienyhtiöt', 'Kovra Småbolag'],
    style: 'Kasvu- ja pienyhtiösijoittaminen',
    kind: 'shares',
    riskLevel: 7,
    price: 212.6,
    years: 6,
    short: ['Kasvavia pienyhtiöitä Pohjolasta', 'Växande småbolag i Norden'],
    long: [
      'Rahasto etsii pohjoismaisia pienyhtiöitä, joiden markkina on vasta avautumassa. Arvo voi vaihdella voimakkaasti.',
      'Fonden söker nordiska småbolag på marknader som just har öppnats. Värdet kan variera kraftigt.',
    ],
    rest: closed,
  },
  {
    ticker: 'KOVMAA',
    name: ['Kovra Maailma', 'Kovra Världen'],
    style: 'Hajautetut osakesijoitukset',
    kind: 'shares',
    riskLevel: 5,
    price: 63.18,
    years: 10,
    short: ['Koko maailman osakkeet', 'Aktier från hela världen'],
    long: [
      'Rahasto hajauttaa varat yli tuhanteen yhtiöön kaikilla päämarkkinoilla.',
      'Fonden sprider tillgångarna på över tusen bolag på alla huvudmarknader.',
    ],
  },
  {
    ticker: 'KOVLYH',
    name: ['Kovra Lyhyt Korko', 'Kovra Kort Ränta'],
    style: 'Lyhyet korkosijoitukset',
    kind: 'bonds',
    riskLevel: 1,
    price: 25.6,
    years: 12,
    short: ['Varoille, joita tarvitaan pian', 'För pengar som snart behövs'],
    long: [
      'Rahasto sijoittaa alle vuoden pituisiin korkosijoituksiin.',
      'Fonden placerar i räntepapper med en löptid på under ett år.',
    ],
    managers: ['signe'],
  },
  {
    ticker: 'KOVYRI',
    name: ['Kovra Yrityskorko', 'Kovra Företagsränta'],
    style: 'Yrityslainasijoitukset',
    kind: 'bonds',
    riskLevel: 3,
    price: 53.12,
    years: 9,
    short: ['Pohjoismaisten yritysten lainoja', 'Lån till nordiska företag'],
    long: [
      'Rahasto sijoittaa pohjoismaisten yritysten joukkolainoihin.',
      'Fonden placerar i nordiska företagsobligationer.',
    ],
    managers: ['signe'],
  },
  {
    ticker: 'KOVKOT',
    name: ['Kovra Korkeatuottoinen', 'Kovra High Yield'],
    style: 'Yrityslainasijoitukset',
    kind: 'bonds',
    riskLevel: 4,
    price: 88.4,
    years: 3,
    short: ['Korkeampaa korkoa, enemmän riskiä', 'Högre ränta, större risk'],
    long: [
      'Rahasto lainaa yrityksille, joiden luottoluokitus on matala.',
      'Fonden lånar ut till företag med låg kreditvärdighet.',
    ],
    rest: suspended,
  },
  {
    ticker: 'KOVMAL',
    name: ['Kovra Maltillinen', 'Kovra Moderat'],
    style: 'Yhdistelmäratkaisut',
    kind: 'mixed',
    riskLevel: 3,
    price: 31.05,
    years: 7,
    short: ['Puolet osakkeita, puolet korkoja', 'Hälften aktier, hälften räntor'],
    long: [
      'Koko salkku yhdessä rahastossa: osakkeita ja korkoja yhtä paljon.',
      'Hela portföljen i en fond: lika mycket aktier och räntor.',
    ],
    managers: ['oskari', 'signe'],
    rest: weekly,
  },
  {
    ticker: 'KOVROH',
    name: ['Kovra Rohkea', 'Kovra Modig'],
    style: 'Yhdistelmäratkaisut',
    kind: 'mixed',
    riskLevel: 5,
    price: 36.9,
    years: 7,
    short: ['Pääosin osakkeita', 'Främst aktier'],
    long: [
      'Rahasto painottaa osakkeita ja pitää pienen osan varoista koroissa.',
      'Fonden betonar aktier och håller en liten del av tillgångarna i räntor.',
    ],
  },
  {
    // The app has rules of its own for this one.
    ticker: 'VRPROPFDA',
    name: ['Vurovir Kiinteistöt', 'Vurovir Fastigheter'],
    style: 'Kiinteistösijoitukset',
    kind: 'property',
    riskLevel: 4,
    price: 1043.5,
    years: 4,
    short: ['Vuokratuottoa toimitiloista', 'Hyresinkomster från verksamhetslokaler'],
    long: [
      'Rahasto omistaa toimitiloja kasvukeskuksissa. Merkintöjä otetaan vastaan neljä kertaa vuodessa.',
      'Fonden äger lokaler i tillväxtcentra. Teckningar tas emot fyra gånger om året.',
    ],
    managers: ['pauliina'],
    rest: closed,
  },
  {
    ticker: 'VURILM',
    name: ['Vurovir Ilmasto', 'Vurovir Klimat'],
    style: 'Kasvu- ja pienyhtiösijoittaminen',
    kind: 'impact',
    riskLevel: 6,
    price: 98.15,
    years: 0.7,
    short: ['Yhtiöitä, jotka vähentävät päästöjä', 'Bolag som minskar utsläppen'],
    long: [
      'Rahasto sijoittaa uusiutuvaan energiaan ja energiansäästöön. Se aloitti vasta tänä vuonna.',
      'Fonden placerar i förnybar energi och energibesparing. Den startade nyligen.',
    ],
    rest: { documentLinks: [], fundFeeInformation: fees(1.8, 15) },
  },
];

/**
 * Must remain a function declaration: the facts above call it while the module loads, and a const
 * arrow in this place would not be initialised by then.
 */
function fees(managementFee: number, performanceFee = 0) {
  return { managementFee, performanceFee, subscriptionFee: 0.5, redemptionFee: 0.5 };
}

/**
 * Folds the letters into one number, so that order counts as well: A gives 7 * 31 + 65 = 282 and
 * AB gives 282 * 31 + 66 = 8808. Even the nine letters of the longest ticker stay within exact
 * integers. Changing a ticker changes the fund's whole price history.
 */
const seedOf = (ticker: string) =>
  Array.from(ticker).reduce((total, letter) => total * 31 + letter.charCodeAt(0), 7);

/**
 * Counted in entries of the series, not in calendar days.
 */
const WEEK = 5;

/** One value a week, up to yesterday's price. */
function pricesOf({ ticker, kind, price, years }: FundFacts): TimeSeriesPoint[] {
  const days = Math.round(years * 365.25);
  const { drift, swing } = kinds[kind];
  const series = indexSeries({ days, seed: seedOf(ticker), drift, swing });
  // The yardstick for the scaling below: dividing by it makes the last point equal the fund's
  // price. With a last value of 1.25 and a price of 25.6, an earlier 1.0 becomes 20.48.
  const last = series[series.length - 1];
  // Counting from the end keeps the newest entry whatever the length: of 12 entries, those at 1, 6
  // and 11 remain. Counting from the start would keep 0, 5 and 10 and lose the latest price.
  return series
    .filter((_, index) => (series.length - 1 - index) % WEEK === 0)
    .map(({ date, value }) => ({ date, value: roundToCents((value / last.value) * price) }));
}

/**
 * The value goes in as a quantity at a price of 1, so the numbers in the lists below can be read
 * as amounts of money.
 */
const holding = (
  name: string,
  ticker: string,
  assetClassId: string,
  assetClassName: string,
  value: number,
) => {
  // Only the instrument and its market value are kept; quantity and purchase data do not belong to
  // a fund's contents.
  const { financialInstrument, marketValue } = position({
    name,
    ticker,
    assetClassId,
    assetCategoryId: `${assetClassId}01`,
    assetCategoryName: assetClassName,
    quantity: value,
    purchasePrice: 1,
    marketPrice: 1,
  });
  return { financialInstrument: { ...financialInstrument, assetClassName }, marketValue };
};

const shares = [
  holding('Norrsken Industri Ab', 'NORSKE', 'A', 'Osakkeet', 310),
  holding('Pohjantähti Oyj', 'POHTAH', 'A', 'Osakkeet', 270),
  holding('Havukka Metsä Oyj', 'HAVUKA', 'A', 'Osakkeet', 190),
];
const bonds = [
  holding('Saimaan Energia 2029', 'SAIM29', 'B', 'Korot', 280),
  holding('Kallavesi Kiinteistöt 2031', 'KALL31', 'B', 'Korot', 210),
];
/**
 * One object that stands in the contents of all five kinds, so it must not be changed in place.
 */
const cash = holding('Käteinen', 'MONEY', 'C', 'Käteinen', 30);

/**
 * Samples by kind, not by fund. The amounts matter only in relation to each other for the
 * distribution, but their sum is also shown as the fund's market value.
 */
const contents: Readonly<Record<keyof typeof kinds, FundPositionReply[]>> = {
  shares: [...shares, cash],
  bonds: [...bonds, cash],
  mixed: [...shares, ...bonds, cash],
  property: [holding('Toimistotalo Kajo', 'KAJO', 'D', 'Muut', 900), cash],
  impact: [holding('Vurovir Tuuli I', 'VURTU1', 'I', 'Vaikuttavuus', 600), cash],
};

/**
 * A position without a market value counts as 0 and so adds nothing to the totals.
 */
const valueOf = ({ marketValue }: PositionReply) => marketValue?.baseCurrency.value ?? 0;

/**
 * Shares of each asset class in percent. For the shares kind, A holds 770 of 800 and C holds 30,
 * which gives 96.25 and 3.75. The total must not be zero, so contents need at least one position
 * with a value.
 */
function distributionOf(positions: readonly PositionReply[]) {
  const total = positions.reduce((sum, each) => sum + valueOf(each), 0);
  // The set keeps the order of first appearance, so the classes come out in the order in which the
  // contents list them.
  const ids = [...new Set(positions.map(({ financialInstrument }) => financialInstrument.assetClassId))];
  return ids.map((id) => {
    const ofClass = positions.filter(({ financialInstrument }) => financialInstrument.assetClassId === id);
    return { id, percentage: (ofClass.reduce((sum, each) => sum + valueOf(each), 0) / total) * 100 };
  });
}

/**
 * Derived values and common defaults come first and the fund's own exceptions last. An override
 * replaces a whole field: the fees given for VURILM take the place of the complete default object,
 * not of single fees.
 */
function toFund(fund: FundFacts): Fund {
  // One series feeds both the performance figures and the chart data, so the two cannot disagree.
  const prices = pricesOf(fund);
  // Funds of the same kind share this array, so a change made in place for one would show in the
  // others.
  const positions = contents[fund.kind];
  return {
    ticker: fund.ticker,
    name: fund.name[0],
    nameSv: fund.name[1],
    shortDescription: fund.short[0],
    shortDescriptionSv: fund.short[1],
    description: fund.long[0],
    descriptionSv: fund.long[1],
    investmentStyle: fund.style,
    riskLevel: fund.riskLevel,
    assetClassId: kinds[fund.kind].assetClassId,
    fundPerformanceHistorySummary: {
      performanceYtd: performanceSince(prices, `${new Date().getFullYear()}-01-01`),
      performance1Y: yearlyPerformance(prices, 1),
      performance3Y: yearlyPerformance(prices, 3),
      performance5Y: yearlyPerformance(prices, 5),
      performance10Y: yearlyPerformance(prices, 10),
    },
    fundFeeInformation: fees(fund.kind === 'bonds' ? 0.6 : 1.4),
    fundSubscription: daysFromNow(4),
    isAvailableForSubscription: true,
    fundRedemption: daysFromNow(4),
    isAvailableForRedemption: true,
    marketValueTimeSeries: prices,
    assetClassDistribution: distributionOf(positions),
    fundManagers: (fund.managers ?? []).map((name) => managers[name]),
    documentLinks: [
      { title: 'Avaintietoasiakirja', url: '/pages/sample.pdf' },
      { title: 'Rahastoesite', url: '/pages/sample.pdf' },
    ],
    positionsData: {
      marketValue: { value: positions.reduce((sum, each) => sum + valueOf(each), 0) },
      positions,
    },
    holdingsDate: daysAgo(20),
    ...fund.rest,
  };
}

/**
 * Runs at load time, after contents and managers have been set. Relative dates and the start of
 * the year are therefore those of the moment of loading.
 */
export const funds: readonly Fund[] = facts.map(toFund);

/** Some units of a fund, as they stand in a portfolio. */
export function fundPosition(ticker: string, quantity: number, purchasePrice?: number): PositionReply {
  // Looks in the facts and not in the finished funds, because the kind and the plain price are
  // needed here.
  const fund = facts.find((each) => each.ticker === ticker);
  // An unknown ticker stops the caller at once; fundPreview checks the ticker against funds before
  // it gets here.
  if (!fund) throw new Error(`There is no fund ${ticker}.`);
  const { assetClassId, assetCategoryId, assetCategoryName } = kinds[fund.kind];
  // Without a purchase price the current one is used, so the position shows neither gain nor loss.
  // A purchase price of 0 is kept, since only a missing one is replaced.
  return position({
    assetClassId,
    assetCategoryId,
    assetCategoryName,
    ticker,
    name: fund.name[0],
    securityNameSwedish: fund.name[1],
    ownFund: true,
    securityTypeId: '3',
    isImpact: fund.kind === 'impact',
    quantity,
    purchasePrice: purchasePrice ?? fund.price,
    marketPrice: fund.price,
  });
}
