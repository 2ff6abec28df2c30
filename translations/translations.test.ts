/*
 * Guards the two translation tables against drifting apart. Both are flattened once into pairs of
 * key path and text, in the order of their keys, and the tests compare these lists. The Finnish
 * table is also held against fixed counts, which catches a text lost from both languages at once.
 */
import { fiTranslation } from './fiTranslation';
import { svTranslation } from './svTranslation';

/**
 * Texts sit at the leaves, at any depth, which is why the type refers to itself.
 */
interface Table {
  [key: string]: string | Table;
}

/** Every text with the path of its key. */
const texts = (table: Table, path = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, value]): [string, string][] =>
    typeof value === 'string' ? [[path + key, value]] : texts(value, path + key + '.'),
  );

const finnish = texts(fiTranslation);
const swedish = texts(svTranslation);

/**
 * `match` gives null when nothing is found, hence the empty array. Sorting lets the languages
 * place their values in a different word order.
 */
const placeholders = (text: string) => (text.match(/{{\w+}}/g) ?? []).sort();

/**
 * Entries follow the order of the top-level keys, and a key that holds a plain string counts as 1.
 * Adding or removing a text means changing its number here.
 */
const countByTopLevelKey =
  'signin:8 frontpage:1 app:272 netWorth:1 filter:7 savings-calculator:1 recommendations:4 ' +
  'portfolio:68 shares:1 other:1 interest:1 cash:1 languageChange:1 impactIntro:121 email:1 ' +
  'password:1 versionInfo:1 validation:62 authentication:5 menu:10 button:44 reportBox:38 per-month:1 ' +
  'impact-portfolio:1 etf-portfolio:1 show-more:1 latests:1 day:1 days:1 from-etf-portfolio:1 ' +
  'from-impact-portfolio:1 more:1 questions:336 faq:62 fellow-finance:1 profile:69 idUpdate:22 ' +
  'form:43 datetime:26 graph:24 no-data:1 change:1 App:3 invest:73 immediately:1 investmentStyle:18 ' +
  'fundChart:2 fund:11 steps:9 security:1 funds:1 monthly-saving-contract:1 alert:1 risklevel:7 ' +
  'customerService:5 withdraw:19 all:1 report:25 comparison:10 yes:1 no:1 chooseCountry:1 ' +
  'riskInfoModal:6 question:7 basicInfoUpdate:8 additional-explanation:1 updateBasicInfo:5 ' +
  'investProfileCompleting:5 openConsultative:4 countryCode:251 clear-selection:1 impact:77 ' +
  'contract:5 feedback:8 fundsSection:2 home:16 onboarding:14 reportArchive:24 reportFee:14 ' +
  'reportOrder:63 file-format:1 reportTransaction:9 selector:1 savingsPlan:12 utils:12 search:1 ' +
  'camera:2 update:4 calculator:1 release:1 navigator:5 reports:2 not-found:1 purchaselots:1 ' +
  'dropdown:1 transaction-type-name:1';

test('both languages hold the same keys in the same order', () => {
  expect(swedish.map(([key]) => key)).toEqual(finnish.map(([key]) => key));
});

test('no text is missing or added unnoticed', () => {
  const counts = Object.entries(fiTranslation).map(([key, value]) =>
    typeof value === 'string' ? `${key}:1` : `${key}:${texts(value).length}`,
  );
  // Arrays are compared by position, so moving a top-level key fails as well.
  expect(counts).toEqual(countByTopLevelKey.split(' '));
});

test('no text is empty, and both languages take the same values', () => {
  // Looking up by path instead of position pairs the right texts even if the order differs.
  const swedishTexts = Object.fromEntries(swedish);
  const faults = finnish.filter(([key, text]) => {
    // With a Swedish key missing, this is undefined and `trim` below throws, so the test still
    // fails.
    const other = swedishTexts[key];
    return !text.trim() || !other.trim() || placeholders(text).join() !== placeholders(other).join();
  });
  // Comparing with an empty list makes a failure print the offending paths and their Finnish
  // texts.
  expect(faults).toEqual([]);
});
