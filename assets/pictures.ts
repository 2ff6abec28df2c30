/*
 * Gives the app's pictures names, so that code can ask for a key instead of a file path. The
 * bundler resolves each `require` from its literal path, so a path cannot be put together at run
 * time, and a missing file fails the bundling. There are two tables: the first holds what is
 * loaded early, and the second contains all of the first plus the wide variants. A new picture
 * belongs in the first only if it is worth loading before the first screen.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * Works through its type alone. `Name` is inferred from the keys of the literal, so the result
 * knows exactly `stocks`, `bonds` and so on; a misspelt key fails the type check, which a plain
 * `Record<string, ...>` would let through.
 */
function named<Name extends string>(pictures: Record<Name, ImageSourcePropType>) {
  // The same object comes back, not a copy.
  return pictures;
}

/** The pictures that are loaded before the first screen, so that none of them pops in. */
export const preloadedPictures = named({
  stocks: require('./products/stocks.jpg'),
  bonds: require('./products/bonds.jpg'),
  cash: require('./products/cash.jpg'),
  others: require('./products/others.jpg'),
  lendingPlatform: require('./products/fellowfinance.jpg'),
  impact: require('./products/impact.jpg'),
  impactStocks: require('./products/impact-stocks.jpg'),
  impactBonds: require('./products/impact-bonds.jpg'),
  impactAlternative: require('./products/impact-alternative.jpg'),
  windPower: require('./products/wind-power.jpg'),
  solarPower: require('./products/solar-power.jpg'),

  feedProduct1: require('./feed/product1.jpg'),
  feedProduct2: require('./feed/product2.jpg'),
  feedProduct3: require('./feed/product3.jpg'),
  feedProduct4: require('./feed/product4.jpg'),
  videoLink: require('./feed/video-link.jpg'),
  windPark: require('./reports/wind-park.jpg'),

  faceNeutral: require('./feedback/neutral.png'),
  faceHappy: require('./feedback/happy.png'),
  faceVeryHappy: require('./feedback/very-happy.png'),

  bankNordea: require('./banks/nordea.png'),
  bankDanske: require('./banks/danske.png'),
  bankOp: require('./banks/op.png'),
  bankHandelsbanken: require('./banks/handelsbanken.png'),
  bankSaastopankki: require('./banks/saastopankki.png'),
  bankPop: require('./banks/pop.png'),
  bankKovra: require('./banks/kovra.png'),
  bankSpankki: require('./banks/spankki.png'),
  bankAlandsbanken: require('./banks/alandsbanken.png'),

  questionStart: require('./questions/start.png'),
  questionContract: require('./questions/contract.png'),
  questionImpact: require('./questions/impact.jpg'),
  questionEtf: require('./questions/etf.jpg'),
  manOnPath: require('./questions/mies-polulla.jpg'),
  highRisk: require('./questions/high-risk.png'),
  lowRisk: require('./questions/low-risk.png'),

  welcome: require('./app/welcome.jpg'),
  maintenance: require('./app/maintenance.png'),
  homeProgress: require('./home/rowan.png'),
  homeEmpty: require('./home/emptyHomeBackground.jpg'),
  faqHeaderNarrow: require('./faq/hero-faq-mobile.jpg'),
});

/**
 * The spread stands first, so a key repeated below it would replace the preloaded picture in this
 * table only. The `Wide` endings keep them apart: `stocks` and `stocksWide` are both here, and
 * only `stocks` is in the preloaded table.
 */
export const pictures = named({
  ...preloadedPictures,
  stocksWide: require('../core/src/constants/osakkeet.jpg'),
  bondsWide: require('../core/src/constants/korot.jpg'),
  cashWide: require('../core/src/constants/kateinen.jpg'),
  othersWide: require('../core/src/constants/muut.jpg'),
  lendingPlatformWide: require('../core/src/constants/fellow-finance.jpg'),
  impactWide: require('../core/src/constants/impakti.jpg'),
  faqHeaderWide: require('./faq/hero-faq-desktop.jpg'),
});
