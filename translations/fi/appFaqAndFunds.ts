/*
 * Builds the Finnish question-and-answer texts, the introduction to the funds and the table of
 * fund pages from smaller pieces of wording. Each question is joined with its answer into one
 * string when the module loads, so a change in `faq` reaches these texts without an edit here.
 * Section headers are written out in place. The two fund tables are merged into one, keyed by
 * ticker; if both held the same ticker, the one spread last would win.
 */
import { faq } from './faq';
import { equityAndPropertyFunds } from './fundPages/equityAndPropertyFunds';
import { mixedAndBondFunds } from './fundPages/mixedAndBondFunds';
import { invest, investmentStyle } from './investing';

/**
 * Question and answer need not come from the same group. `portfoliosize` takes its question from
 * `onboardingfaq` and its answer from `investing`, though `onboardingfaq` has an answer under the
 * same key with other wording. `specific-fund-q` serves twice: `investinspecificfund` adds the
 * answer from `customership`, `specificfundtwo` the one from `fundInvesting`. The separator
 * differs as well: `whenispayout` has a single line break before the answer, `portfolioweights` a
 * blank line. Check both halves before moving or renaming a key.
 */
const { portfolio, customership, investing, investingfaq, onboardingfaq, fundInvesting, impactfaq } = faq;

/** The questions with their answers, and the fund pages. */
export const appFaqAndFunds = {
  faq: {
    portfoliofaq: {
      whenispayout: `${portfolio.payout}\n${portfolio['payout-answer']}`,
      portfoliofaqheader: 'Salkkuun liittyviä kysymyksiä',
      wheredoiseeassignment: `${portfolio.assingments}\n\n${portfolio['assingments-answer']}`,
      portfolioweights: `${portfolio.weights}\n\n${portfolio['weights-answer']}`,
      portfoliobelow: `${portfolio['value-below']}\n\n${portfolio['value-below-answer']}`,
      portfolioupdated: `${portfolio.updated}\n${portfolio['updated-answer']}`,
      fundsubscriptionshown: `${portfolio['fund-subscription-shown']}\n${portfolio['fund-subscription-shown-answer']}`,
      fundpayout: `${portfolio['fund-payout']}\n${portfolio['fund-payout-answer']}`,
    },
    customershipfaq: {
      customershipfaqheader: 'Asiakkuus',
      investinspecificfund: `${fundInvesting['specific-fund-q']}\n\n${customership['specific-fund-a']}`,
      serviceforcompanies: `${customership['for-company']}\n${customership['for-company-answer']}`,
      forchild: `${customership['for-child']}\n${customership['for-child-answer']}`,
      livingabroad: `${customership['live-abroad']}\n${customership['live-abroad-answer']}`,
      stopusingtheservice: `${onboardingfaq.ending}\n${onboardingfaq['ending-answer']}`,
    },
    investingfaq: {
      investingfaqheader: 'Sijoittaminen',
      portfoliosize: `${onboardingfaq['portfolio-size']}\n${investing['portfolio-size-answer']}`,
      monthlysaiving: `${investing['monthly-saving']}\n${investing['monthly-saving-answer']}`,
      accountprice: `${investingfaq.accountprice}\n${investingfaq['accountprice-answer']}`,
      openingaccount: `${onboardingfaq['opening-account']}\n${onboardingfaq['opening-account-answer']}`,
      moveinvestments: `${investing['move-investments-q']}\n${investing['move-investments-a']}`,
      shownyield: `${investing['profit-calculation-q']}\n${investing['profit-calculation-a']} `,
    },
    fundinvestingfaq: {
      fundinvestingfaqheader: 'Sijoittaminen rahastoihin',
      specificfundtwo: `${fundInvesting['specific-fund-q']}\n\n${fundInvesting['specific-fund-a']}`,
      whatfunds: `${fundInvesting['which-funds-q']}\n${fundInvesting['which-funds-a']}`,
      missingfund: `${fundInvesting['missing-fund-q']}\n${fundInvesting['missing-fund-a']}`,
      minimiinvestment: `${fundInvesting['minimum-invest-q']}\n${fundInvesting['minimum-invest-a']}`,
      monthlyinvesting: `${fundInvesting['monthly-investing-q']}\n${fundInvesting['monthly-investing-a']}`,
    },
    impaktifaq: {
      impaktifaqheader: 'Vurovir-sijoittaminen',
      whatisimpakti: `${impactfaq['what-is-impact']}\n${impactfaq['what-is-impact-answer']}`,
      impaktivsresponsible: `${impactfaq.difference}\n${impactfaq['difference-answer']}`,
    },
  },
  fundsintro: `${invest['funds-title']}
${invest['funds-similar']}

${investmentStyle.value}
${investmentStyle['value-desc']}

${investmentStyle.growth}
${investmentStyle['growth-desc']}

${investmentStyle['real-estate']}

${investmentStyle.combined}
${investmentStyle['combined-desc']}

${investmentStyle.company}
${investmentStyle['company-desc']}`,
  FundDetail: { ...equityAndPropertyFunds, ...mixedAndBondFunds },
};
