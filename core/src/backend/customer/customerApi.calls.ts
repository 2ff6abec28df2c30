/*
 * Lists calls to customerApi together with the request that each should cause. An entry holds a
 * function that makes the call, the expected method and path, and the expected body where there is
 * one. The calls are wrapped in functions, so loading the list sends nothing; whoever runs it
 * decides when. Some paths end in a remark about the token, such as "no token". Two expected
 * values use Jest's matchers, so the module has to be loaded where the global expect exists.
 */
import { type ClientCall, CUSTOMER, IDENTITY, TOKEN } from '@core/backend/clientCall';
import type { BasicContract, BasicInfoOnboarding } from './basicInfoRequest';
import { customerApi } from './customerApi';

/**
 * The id matches the one in the expected paths, and the phone number is expected again at the top
 * level of the contract body.
 */
const customer = { customerId: '125849', phoneNumber: '+358000000002' };
/**
 * The cast allows a contract with only the members that these checks need. Used as it stands, it
 * goes to the plain basicInfo path; with a risk level and a strategy added, the same method is
 * expected to post to the path ending in "/digi".
 */
const contract = { customer, basicInfo: { profession: 'Kokki' }, discountCode: 'A1' } as BasicContract;
/**
 * The whole contract is nested under basicInfo, while the phone number and discount code are
 * repeated beside it. Renewal and onboarding share this body. The "/digi" entry overrides
 * basicInfo and adds the strategy at the top level too.
 */
const contractBody = {
  basicInfo: contract,
  phoneNumber: customer.phoneNumber,
  discountCode: contract.discountCode,
};

/**
 * Again only a few members behind a cast. The first-proposal call picks the goal and the impact
 * choice from it and takes the age as its own argument.
 */
const info = {
  investmentGoal: 'StableReturns',
  initialInvestment: 5000,
  monthlyInvestment: 100,
  withImpact: true,
} as BasicInfoOnboarding;
/**
 * The sums are expected twice: under new names at the top level, where initialInvestment becomes
 * amount and monthlyInvestment becomes monthlySavingAmount, and unchanged inside basicInfo. The
 * onboarding call sends exactly this, while the call for an existing customer adds the language.
 */
const proposalBody = {
  amount: 5000,
  monthlySavingAmount: 100,
  investmentHorizonYears: 0,
  basicInfo: info,
  withImpact: true,
};

/**
 * Goes into the identity document call, which joins day, month and year into one expirationDate
 * and sends the issuer and number under longer names.
 */
const validity = { day: '7', month: '3', year: '2030', identityIssuer: 'Poliisi', identityNumber: 'X1' };

/** The process id is "p1". */
export const customerCalls: readonly ClientCall[] = [
  [
    () => customerApi.updateStrategy(IDENTITY, true, 'etf-5'),
    'POST /StrategyUpdate/125849',
    { allowIlliquid: true, strategyIdentifier: 'etf-5' },
  ],
  [() => customerApi.basicInfoPost(IDENTITY, contract), 'POST /Customers/V2/basicInfo/125849', contractBody],
  [
    () => customerApi.basicInfoPost(IDENTITY, { ...contract, riskLevel: 5, strategyIdentifier: 'etf-5' }),
    'POST /Customers/V2/basicInfo/125849/digi',
    {
      ...contractBody,
      strategyIdentifier: 'etf-5',
      basicInfo: { ...contract, riskLevel: 5, strategyIdentifier: 'etf-5' },
    },
  ],
  [() => customerApi.getContractDocument(IDENTITY, 11), 'GET /document/contract/11'],
  [
    () => customerApi.getMultipleContracts(IDENTITY, [11, 12]),
    'GET /document/contracts?contractIds=11&contractIds=12',
  ],
  [() => customerApi.getMultipleContracts(IDENTITY, []), 'GET /document/contracts'],
  [() => customerApi.getCustomer(IDENTITY, CUSTOMER), 'GET /Customers/account/125849?language=fi'],
  [() => customerApi.getCustomerBasicInfo(IDENTITY, CUSTOMER), 'GET /Customers/V2/basicInfo/125849'],
  [
    () => customerApi.getCustomerBasicInfoWithToken(TOKEN, CUSTOMER),
    'GET /Customers/V2/basicInfo/125849 as given',
  ],
  [
    () => customerApi.getCustomerForcedKnowledge(IDENTITY, CUSTOMER),
    'GET /Customers/basicInfo/125849/forced',
  ],
  [() => customerApi.getTupasCustomer(IDENTITY), 'GET /Customers/p1'],
  [() => customerApi.createContract(IDENTITY, contract), 'POST /Customers/V2/onboarding/p1', contractBody],
  [() => customerApi.pollContract(IDENTITY), 'GET /Customers/contractpreview/p1/poll'],
  [() => customerApi.pollCustomer(IDENTITY, CUSTOMER), 'GET /Customers/account/125849?requireCustomer=true'],
  [
    () => customerApi.getInvestmentProposal(CUSTOMER, IDENTITY, info),
    'POST /InvestmentStrategies/125849',
    { ...proposalBody, language: 'fi' },
  ],
  [
    () => customerApi.getImpactStrategy('impact-5', IDENTITY),
    'GET /InvestmentStrategies/impact/impact-5?language=fi',
  ],
  [
    () => customerApi.getInvestmentProposalSaved(CUSTOMER, IDENTITY),
    'GET /InvestmentStrategies/125849/currentstrategy?language=fi',
  ],
  [
    () => customerApi.getInvestmentProposalOnboarding(info),
    'POST /InvestmentStrategies no token',
    proposalBody,
  ],
  [
    () => customerApi.getFirstProposal(info, 40, true),
    'POST /InvestmentStrategies/simple no token',
    { age: 40, investmentGoal: 'StableReturns', withImpact: true, language: 'fi' },
  ],
  [
    () => customerApi.getPreliminaryProposal(info, 40),
    'GET /InvestmentStrategies/preliminary?age=40&investmentGoal=StableReturns no token',
  ],
  [
    () => customerApi.saveIdentityCard(IDENTITY, CUSTOMER, 'Aino Saarivirta', validity, 'picture'),
    'POST /document/identificationdocument/125849',
    {
      customerName: 'Aino Saarivirta',
      base64Image: 'picture',
      expirationDate: '2030-3-7T00:00:00',
      identityMethodIdentificationNumber: 'X1',
      identityMethodIssuer: 'Poliisi',
    },
  ],
  [() => customerApi.validateIban(IDENTITY, 'FI00'), 'POST /Validation/AccountNumber', { value: 'FI00' }],
  [() => customerApi.getOnboardingState(IDENTITY), 'GET /Customers/processState'],
  [
    () => customerApi.sendFeedback(IDENTITY, 'Miten meni?', ':heart_eyes:', CUSTOMER, false),
    'POST /Feedback',
    {
      customerId: CUSTOMER,
      source: expect.any(String),
      question: 'Miten meni?',
      message: ':heart_eyes:',
      skipEmail: false,
      createdOn: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/),
    },
  ],
  [() => customerApi.getStrategyByRiskLevel(IDENTITY, false, 3), 'GET /InvestmentStrategies/etf/risklevel/3'],
  [
    () => customerApi.getStrategyByRiskLevel(IDENTITY, true, 3),
    'GET /InvestmentStrategies/impact/risklevel/3',
  ],
  [() => customerApi.postCustomerView(IDENTITY, CUSTOMER), 'POST /CustomerViews/125849'],
  [
    () => customerApi.saveLastUsedLanguage(IDENTITY, '125849', 'sv'),
    'POST /Customers/updateLanguage',
    { customerId: '125849', language: 'sv' },
  ],
];
