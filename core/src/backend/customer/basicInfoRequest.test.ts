/*
 * Tests the way from a received record to the contract that is sent back. A reply is converted by
 * toCustomerBasicInfo, partly loaded into questionStore, and then built into a request by
 * toBasicContract. The store is shared by the tests and read while the contract is built, so it
 * must be filled before that and reset between tests. Further tests cover dropped details, an
 * empty questionnaire and the classes of capital income.
 */
import { runInAction } from 'mobx';
import { findCountryByCode } from '@core/constants/countries';
import { requlatoryQuestionsDefault } from '@core/questionnaire/requlatoryQuestionsDefault';
import { questionStore } from '@core/stores/questionStore';
import { toCustomerBasicInfo } from './basicInfo';
import type { BasicInfoReply } from './basicInfoReply';
import { type BasicInfo, toBasicContract } from './basicInfoRequest';
import { fillCapitalIncome } from './suitabilityAnswers';

/**
 * These answers appear twice in the record, at the top level and inside
 * privateCustomerMonetaryTransactionsInKovra, and both places must come back equal.
 */
const monthlyTransactions = {
  hasMonthlyMoneyTransfersWithinFinland: true,
  monthlyIncomingMoneyTransfersWithinFinland: 'Between1And1000Eur',
  monthlyOutgoingMoneyTransfersWithinFinland: 'None',
  hasMonthlyForeignMoneyTransfers: true,
  monthlyIncomingForeignMoneyTransfers: 'Between1001And5000Eur',
  monthlyOutgoingForeignMoneyTransfers: 'Between5001And10000Eur',
  hasMonthlyCashTransactions: true,
  monthlyCashDeposits: 'Between0And1000Eur',
  monthlyCashWithdrawals: 'Over100000Eur',
};

/**
 * These belong to the nested transactions only. loadIntoQuestionnaire also writes them straight
 * into the store, where the contract picks them up.
 */
const transactionDetails = {
  purposeOfForeignMoneyTransfers: ['SalaryPaymentsFromAbroad', 'Other'],
  purposeOfForeignMoneyTransfersOther: 'Mökin hoito',
  intendedUseOfCash: ['DailyUseOfMoney', 'Other'],
  intendedUseOfCashOther: 'Torikauppa',
};

/**
 * Typed as the request but also used as the reply, which lets the first test compare the two
 * directly. It has five tax countries: three in numbered members and the rest in comma-separated
 * lists, where DE goes with "12 345 678 901" and FR with "30 23 217 600". FI has a null number
 * because it needs none. The portfolio values 10000 and 8000 are what the contract holds when no
 * portfolio is given.
 */
const basicInfo: BasicInfo = {
  monthlyIncome: 4200,
  monthlyExpenditure: 2600,
  monthlyCapitalIncome: 900,
  capitalIncome: 'LessThan50000',
  illiquidOptions: 'SomeAllowed',
  impactOnLife: 'Unimportant',
  investmentGoal: 'StableReturns',
  investorExperience: 'Experienced',
  investmentHorizon: 'PortfolioGrowth',
  lossReaction: 'Hold',
  negativeReaction: 'Nervous',
  otherAssets: 'LessThan200000',
  savings: 'LessThan50000',
  portfolioShare: 'Majority',
  totalDebt: 'None',
  knowledgeCapitalInvestments: 'DoesNotKnow',
  knowledgeCapitalSecuredStructuredProducts: 'Knows',
  knowledgeCombinationFunds: 'HasInvested',
  knowledgeCommodities: 'DoesNotKnow',
  knowledgeComplexDebt: 'Knows',
  knowledgeDiscretionaryAssetManagement: 'HasInvested',
  knowledgeEquities: 'HasInvested',
  knowledgeFixedIncome: 'Knows',
  knowledgeLeveragedSecurities: 'DoesNotKnow',
  knowledgeMoneyMarketFunds: 'DoesNotKnow',
  knowledgeUnsecuredStructuredProducts: 'DoesNotKnow',
  esgStart: true,
  esgTaxonomy: 'Important',
  esgSfdr: 'NotImportant',
  esgHarmfulEmissionEffect: 'VeryImportant',
  ...monthlyTransactions,
  isKovraMainBank: true,
  accountPurpose: 'Other',
  accountPurposeDescription: 'Perintö',
  bankAccountNumber: 'FI21 1234 5600 0007 85',
  calculatedPortfolioValue: 10000,
  calculatedPortfolioValueAfterLoss: 8000,
  customerId: '125849',
  hasDualNationality: true,
  dualNationalityCountry: 'SE',
  hasForeignPostalService: true,
  foreignPostalServiceCountry: 'NO',
  hasForeignPowerOfAttorney: true,
  foreignPowerOfAttorneyCountry: 'DK',
  hasWorkOrResidencePermit: true,
  workOrResidencePermitCountry: 'IS',
  hasUsEstate: true,
  isPep: true,
  pepCountry: 'EE',
  pepPosition: 'Ambassador',
  pepConnection: 'FamilyMember',
  levelOfEducation: 'HigherUniversityDegree',
  profession: 'Hammaslääkäri',
  socioeconomicStatus: 'Entrepreneur',
  sourceOfFundsBenefits: false,
  sourceOfFundsExit: true,
  sourceOfFundsGift: false,
  sourceOfFundsIncome: true,
  sourceOfFundsInheritance: false,
  sourceOfFundsInvesting: true,
  sourceOfFundsInvestments: false,
  sourceOfFundsOther: true,
  sourceOfFundsOtherDescription: 'Lottovoitto',
  sourceOfFundsPension: false,
  sourceOfFundsRealEstate: true,
  taxCountry1: 'FI',
  tin1: null,
  taxCountry2: 'SE',
  tin2: '19800101-1234',
  taxCountry3: 'US',
  tin3: '123-45-6789',
  extraTaxCountries: 'DE,FR',
  extraTins: '12 345 678 901,30 23 217 600',
  privateCustomerMonetaryTransactionsInKovra: {
    ...monthlyTransactions,
    ...transactionDetails,
    monthlyForeignMoneyTransfersCountries: ['SE', 'DE'],
  },
};

/**
 * The id is a number here and text in the request. The two streets differ, which is what makes the
 * postal address count as separate and be sent back.
 */
const customer: BasicInfoReply['customer'] = {
  customerId: 125849,
  email: 'aino@example.fi',
  phoneNumber: '+358 40 123 4567',
  nationality: 'FI',
  countryOfBirth: 'SE',
  isMarketingPermitted: true,
  address: { street: 'Kalliolinnantie 4', postalCode: '00140', city: 'Helsinki', country: 'FI' },
  postalAddress: { street: 'PL 12', postalCode: '00141', city: 'Helsinki', country: 'FI' },
};

/**
 * Does the work of the questionnaire: puts the sums and transaction details into the store and
 * returns the other three parts in the order of toBasicContract's first parameters, ready to be
 * spread.
 */
function loadIntoQuestionnaire(reply: BasicInfoReply) {
  const { answers, customer, requlatoryQuestions, ...sums } = toCustomerBasicInfo(reply);
  // The store takes country objects, whereas the record has codes.
  const monthlyForeignMoneyTransfersCountry = ['SE', 'DE'].map(findCountryByCode);
  // One MobX action makes the whole assignment a single change for observers.
  runInAction(() =>
    Object.assign(questionStore, sums, transactionDetails, { monthlyForeignMoneyTransfersCountry }),
  );
  // Without "as const" the result would be an array of mixed type, which cannot be spread into
  // fixed parameters.
  return [answers, customer, requlatoryQuestions] as const;
}

// The store outlives a test, so sums loaded by one would otherwise show up in the next.
beforeEach(() => questionStore.reset());

test('a renewal in which nothing changes sends back what was received', () => {
  const contract = toBasicContract(...loadIntoQuestionnaire({ customer, basicInfo }));
  expect(contract.basicInfo).toEqual(basicInfo);
  // The name and identity number go out as null, and the numeric id comes back as text.
  expect(contract.customer).toEqual({ ...customer, customerId: '125849', fullName: null, ssnBic: null });
});

// Changes the leading answers but leaves their details filled in, so the nulls below must come
// from the conversion. For example, esgStart "No" clears the three other esg members.
test('details of answers that no longer ask for them stay behind', () => {
  const [answers, loadedCustomer, regulatoryQuestions] = loadIntoQuestionnaire({ customer, basicInfo });
  const { customer: sentCustomer, basicInfo: sent } = toBasicContract(
    { ...answers, esgStart: 'No' },
    { ...loadedCustomer, isPostAddress: false },
    {
      ...regulatoryQuestions,
      accountPurpose: 'DailyBusiness',
      isPep: false,
      hasDualCitizenship: false,
      sourceOfFunds: ['sourceOfFundsIncome'],
      taxationCountries: [{ country: 'FI', tin: '' }],
    },
  );
  // Not all details are cleared: pepConnection keeps its value when isPep is false, while the
  // country and position become null.
  expect(sent).toMatchObject({
    esgStart: false,
    esgTaxonomy: null,
    esgSfdr: null,
    esgHarmfulEmissionEffect: null,
    accountPurposeDescription: null,
    pepCountry: null,
    pepPosition: null,
    pepConnection: 'FamilyMember',
    dualNationalityCountry: null,
    sourceOfFundsOtherDescription: null,
    taxCountry1: 'FI',
    tin1: null,
    taxCountry2: null,
    extraTaxCountries: null,
    extraTins: null,
  });
  // With isPostAddress false, an empty address with country "FI" replaces the loaded one.
  expect(sentCustomer.postalAddress).toEqual({ street: '', postalCode: '', city: '', country: 'FI' });
});

// Missing answers are sent in different ways: savings as empty text, esgStart as false, and a
// knowledge question not at all.
test('an empty questionnaire is no obstacle', () => {
  const { customer: noAddress } = toCustomerBasicInfo({ customer: {}, basicInfo: {} });
  const sent = toBasicContract({}, noAddress, requlatoryQuestionsDefault()).basicInfo;
  expect(sent).toMatchObject({ savings: '', esgStart: false, capitalIncome: 'None' });
  expect(sent).not.toHaveProperty('knowledgeEquities');
});

// Dividing by 12 puts yearly sums exactly on the class limits. A limit belongs to the class above
// it: 9999.99 a year is "LessThan10000", 10000 is already "LessThan50000". Zero is "None", but a
// negative sum falls in the lowest class, and NaN gives empty text.
test.each([
  [0, 'None'],
  [-5, 'LessThan10000'],
  [9999.99 / 12, 'LessThan10000'],
  [10000 / 12, 'LessThan50000'],
  [50000 / 12, 'LessThan100000'],
  [100000 / 12, 'MoreThan100000'],
  [NaN, ''],
])('%p euros of capital income a month is the class %p', (monthly, expected) => {
  expect(fillCapitalIncome(monthly)).toBe(expected);
});
