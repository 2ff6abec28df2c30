/*
 * Contains the Swedish questions about income, expenses, savings, property and debt, together with
 * the amount brackets offered as answers. Each question group carries its own explanatory text,
 * whereas the brackets are kept apart in financeOptions so that they belong to no single question.
 */
import type * as finnish from '../../fi/questions/finances';

/**
 * Explanations are not named uniformly: capitalIncome uses helper, most other groups use help, and
 * finance uses net-question-info. Bracket keys abbreviate the amounts their labels spell out, so
 * between-25k-50k shows "25 000 - 50 000 €", and 30 000 € belongs there. Key and label must be
 * edited together, as nothing checks that they agree. Income questions ask for monthly amounts
 * after tax, and their texts already include the unit.
 */
export const finances: typeof finnish.finances = {
  finance: {
    question: 'Hur stora månatliga inkomster och utgifter har du i genomsnitt?',
    'net-question': 'Uppskattade förvärvsinkomster/mån. efter skatt €/mån.',
    'net-question-info':
      'Med förvärvsinkomster avses vanligtvis löneinkomster, pensionsinkomster och förmåner.',
    'monthly-income': 'Månatliga inkomster',
    'expenses-question': 'Boende, mat och andra regelbundna utgifter',
    'monthly-expense': 'Månatliga utgifter',
    capital: 'Disponibla medel',
  },
  capitalIncome: {
    question: 'Uppskattade kapitalinkomster/mån. efter skatt €/mån.',
    helper: 'Exempelvis utdelningar, hyresinkomster mm.',
  },
  investmentAssets: {
    question: 'Hur stora besparingar och placeringar har du?',
    help: 'Till exempel aktier, fonder och sparbelopp på konto.',
  },
  physicalAssets: {
    question: 'Hur mycket övrig egendom har du?',
    help: 'Exempelvis egen bostad, skog, placeringsbostad, eget bolag o.d.',
  },
  debt: {
    question: 'Har du lån?',
    help: 'Exempelvis bolån, placeringslån, konsumtionskrediter, studielån o.d.',
  },
  dailyImportance: {
    question: 'Hur viktiga är de medel som du placerar när det gäller att täcka dina dagliga utgifter?',
    help: 'Till exempel boende, mat o.d.',
    unimportant: 'Inte alls viktiga – jag har extra tillgångar som jag kan placera',
    somewhatImportant: 'Inte viktiga – min dagliga ekonomi är inte beroende av de medel jag placerar',
    veryImportant:
      'Mycket viktiga – även en liten förlust av kapital skulle göra det svårare för mig att täcka mina dagliga utgifter',
  },
  financeOptions: {
    'under-25k': 'Mindre än 25 000 €',
    'between-25k-50k': '25 000 - 50 000 €',
    'between-50k-100k': '50 000 - 100 000 €',
    'between-100k-200k': '100 000 - 200 000 €',
    'between-200k-500k': '200 000 - 500 000 €',
    'between-500k-1M': '500 000 - 1 000 000 €',
    'over-1M': 'Mer än 1 000 000 €',
    'over-5M': 'Mer än 5 000 000 €',
  },
  debtOptions: {
    none: 'Nej, jag är skuldfri.',
  },
};
