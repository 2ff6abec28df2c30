/*
 * Sends the customer area's requests to the back end and turns many of the replies into the app's
 * own shapes. A method takes the access token out of the identity it is handed, builds the address
 * with `backendUrl`, and either converts the reply, picks members from it or passes it on as it
 * came. The proposals made before anybody is signed in go out without a token, and the onboarding
 * calls are addressed by a process id from secure storage instead of a customer id. Language and
 * consultative state are read from `appStore` at the moment of the call. Failures are not caught
 * here, so they reach the caller as rejections.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { get, post, type Token, unauthenticatedGet, unauthenticatedPost } from '@core/http/http';
import { query } from '@core/http/url';
import { logger } from '@core/logger';
import { installedVersion } from '@core/platform/installedVersion';
import type { ProductKnowledge } from '@core/questionnaire/productKnowledge';
import { getOnboardingProcessId } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { type CustomerBasicInfo, toCustomerBasicInfo } from './basicInfo';
import type { BasicContract, BasicInfoOnboarding } from './basicInfoRequest';
import { type ContractCreation, toBasicInfoRequest } from './contractRequest';
import { type Customer, type CustomerReply, toCustomer } from './customer';
import type { IdentityCardData } from './identityCardData';
import {
  type InvestmentProposal,
  type PortfolioDistribution,
  type PreliminaryProposal,
  type StrategyReply,
  toInvestmentProposal,
  toInvestmentProposalFromSaved,
  toPortfolioDistribution,
  toPreliminaryProposal,
} from './investmentProposal';

/**
 * `formattedValue` is a string even if the reply holds none, so a caller may show it without a
 * check of its own.
 */
export interface AccountNumberCheck {
  isSuccess: boolean;
  formattedValue: string;
}

export interface CustomerApi {
  /**
   * Partial because a reply need not carry both contract ids; callers must cope with either one
   * missing.
   */
  updateStrategy(
    identity: StoredIdentity,
    allowIlliquid: boolean,
    strategyIdentifier: string,
  ): Promise<Partial<ContractCreation>>;
  basicInfoPost(identity: StoredIdentity, basicContract: BasicContract): Promise<ContractCreation>;
  /** The address is missing when the reply is empty. */
  getContractDocument(identity: StoredIdentity, contractId: number | string): Promise<string | undefined>;
  getMultipleContracts(
    identity: StoredIdentity,
    contractIds: readonly (number | string)[],
  ): Promise<string | undefined>;
  getCustomer(identity: StoredIdentity, customerId: number): Promise<Customer>;
  getCustomerBasicInfo(identity: StoredIdentity, customerId: number): Promise<CustomerBasicInfo>;
  /** With the token of a bank identification, which no renewal may replace. */
  getCustomerBasicInfoWithToken(accessToken: Token, customerId: number): Promise<CustomerBasicInfo>;
  getCustomerForcedKnowledge(identity: StoredIdentity, customerId: number): Promise<ProductKnowledge>;
  getTupasCustomer(identity: StoredIdentity): Promise<Customer>;
  createContract(identity: StoredIdentity, basicContract: BasicContract): Promise<ContractCreation>;
  /**
   * Asks once. False means that the contract is not ready yet, so repeating the call and pausing
   * in between is up to the caller.
   */
  pollContract(identity: StoredIdentity): Promise<boolean>;
  /**
   * Asks once, like `pollContract`. Null stands for a customer whose basic contract is not signed
   * yet.
   */
  pollCustomer(identity: StoredIdentity, customerId: number): Promise<Customer | null>;
  getInvestmentProposal(
    customerId: number,
    identity: StoredIdentity,
    basicInfo: BasicInfoOnboarding,
  ): Promise<InvestmentProposal>;
  getImpactStrategy(strategyId: string, identity: StoredIdentity): Promise<PortfolioDistribution>;
  getInvestmentProposalSaved(customerId: number, identity: StoredIdentity): Promise<InvestmentProposal>;
  getInvestmentProposalOnboarding(
    basicInfo: BasicInfoOnboarding,
    withImpact?: boolean,
  ): Promise<InvestmentProposal>;
  getFirstProposal(
    basicInfo: BasicInfoOnboarding,
    age: number,
    withImpact: boolean,
  ): Promise<InvestmentProposal>;
  getPreliminaryProposal(basicInfo: BasicInfoOnboarding, age: number): Promise<PreliminaryProposal>;
  saveIdentityCard(
    identity: StoredIdentity,
    customerId: number,
    customerName: string,
    validity: IdentityCardData,
    base64Image: string | undefined,
  ): Promise<boolean>;
  validateIban(identity: StoredIdentity, accountNumber: string): Promise<AccountNumberCheck>;
  getOnboardingState(identity: StoredIdentity): Promise<{ id: string }>;
  sendFeedback(
    identity: StoredIdentity,
    question: string,
    message: string,
    customerId: number,
    skipEmail: boolean,
  ): Promise<{ value: boolean }>;
  /**
   * Gives the strategies as the back end sends them, with figures in percent;
   * `toPortfolioDistribution` has to run before they are mixed with converted ones.
   */
  getStrategyByRiskLevel(
    identity: StoredIdentity,
    isImpact: boolean,
    riskLevel: number,
  ): Promise<StrategyReply[]>;
  /**
   * The type leaves no room for false: the view is either recorded or the promise rejects.
   */
  postCustomerView(identity: StoredIdentity, customerId: number): Promise<true>;
  /**
   * Takes the customer id as text, unlike the other methods, since it travels in the body and not
   * in the address.
   */
  saveLastUsedLanguage(identity: StoredIdentity, customerId: string, language: string): Promise<unknown>;
}

/** A digital customer's contract names a risk level and has a path of its own. */
function basicInfoPath({ customer, riskLevel }: BasicContract): string {
  const { customerId } = customer;
  // Comes first, so a consultative customer without a contract gets this path even when a risk
  // level is set.
  if (appStore.isConsultativeWithoutContract) return backendUrl`/Customers/V2/consultative/${customerId}`;
  // For customer 42 with risk level 3 this gives /Customers/V2/basicInfo/42/digi. With no level,
  // or level 0, the suffix falls away and /Customers/V2/basicInfo/42 remains.
  return backendUrl`/Customers/V2/basicInfo/${customerId}` + (riskLevel ? '/digi' : '');
}

/**
 * The body shared by the customer's proposal and the onboarding one, so a change here alters both
 * requests. `withImpact` is sent twice, inside `basicInfo` and beside it, and the horizon is sent
 * as 0 whatever the customer answered.
 */
const proposalRequest = (basicInfo: BasicInfoOnboarding) => ({
  amount: basicInfo.initialInvestment,
  monthlySavingAmount: basicInfo.monthlyInvestment,
  investmentHorizonYears: 0,
  basicInfo,
  withImpact: basicInfo.withImpact,
});

export const customerApi: CustomerApi = {
  // An identity need not hold a customer id. The address then ends in 0, so that the word
  // undefined never gets into it.
  updateStrategy: ({ accessToken, customerId }, allowIlliquid, strategyIdentifier) =>
    post(backendUrl`/StrategyUpdate/${customerId ?? 0}`, accessToken, { allowIlliquid, strategyIdentifier }),

  async basicInfoPost({ accessToken }, basicContract) {
    const address = basicInfoPath(basicContract);
    const reply = await post<ContractCreation>(address, accessToken, toBasicInfoRequest(basicContract));
    // An empty or missing confirmation id becomes null, so callers have one value to test for
    // "nothing to confirm by SMS". Other members of the reply are dropped.
    return { smsConfirmationId: reply.smsConfirmationId || null, assetContractId: reply.assetContractId };
  },

  getContractDocument: async ({ accessToken }, contractId) =>
    (await get<{ value?: string }>(backendUrl`/document/contract/${contractId}`, accessToken)).value,

  // The ids go into a query string made by `query` and appended to the finished path, so one
  // request covers the whole selection.
  getMultipleContracts: async ({ accessToken }, contractIds) =>
    (await get<{ value?: string }>(backendUrl`/document/contracts` + query({ contractIds }), accessToken))
      .value,

  getCustomer: async ({ accessToken }, customerId) =>
    toCustomer(
      await get(
        backendUrl`/Customers/account/${customerId}?language=${appStore.currentLanguage}`,
        accessToken,
      ),
    ),

  getCustomerBasicInfo: async ({ accessToken }, customerId) =>
    toCustomerBasicInfo(await get(backendUrl`/Customers/V2/basicInfo/${customerId}`, accessToken)),

  // The token comes straight from the caller instead of from a stored identity. The closing `true`
  // is what sets this request apart from `getCustomerBasicInfo`; null and undefined only hold the
  // places before it.
  getCustomerBasicInfoWithToken: async (accessToken, customerId) =>
    toCustomerBasicInfo(
      await get(backendUrl`/Customers/V2/basicInfo/${customerId}`, accessToken, null, undefined, true),
    ),

  getCustomerForcedKnowledge: ({ accessToken }, customerId) =>
    get(backendUrl`/Customers/basicInfo/${customerId}/forced`, accessToken),

  // The customer id is not needed: the process id, awaited before the request is made, tells the
  // back end whose record is meant. The reply has the shape of basic info, of which just the
  // customer is kept.
  getTupasCustomer: async ({ accessToken }) =>
    toCustomerBasicInfo(await get(backendUrl`/Customers/${await getOnboardingProcessId()}`, accessToken))
      .customer,

  // Sends the same body as `basicInfoPost`, but to the onboarding process. The confirmation id is
  // handed on as it came, without the change to null made there.
  async createContract({ accessToken }, basicContract) {
    const address = backendUrl`/Customers/V2/onboarding/${await getOnboardingProcessId()}`;
    const reply = await post<ContractCreation>(address, accessToken, toBasicInfoRequest(basicContract));
    const { smsConfirmationId, assetContractId, basicInfoContractId } = reply;
    return { smsConfirmationId, assetContractId, basicInfoContractId };
  },

  async pollContract({ accessToken }) {
    const address = backendUrl`/Customers/contractpreview/${await getOnboardingProcessId()}/poll`;
    const reply = await get<{ isSuccess?: boolean }>(address, accessToken);
    logger.devInfo('pollContract', reply);
    // The strict comparison makes a reply without `isSuccess` count as not ready, where a plain
    // return would hand out undefined.
    return reply.isSuccess === true;
  },

  async pollCustomer({ accessToken }, customerId) {
    const address = backendUrl`/Customers/account/${customerId}?requireCustomer=true`;
    const reply = await get<CustomerReply>(address, accessToken);
    logger.devInfo('pollCustomer', customerId);
    // The record may well arrive before the signature does. It is held back until then, so whoever
    // gets a customer from here can rely on the basic contract being signed.
    return reply.basicContractSigned ? toCustomer(reply) : null;
  },

  async getInvestmentProposal(customerId, { accessToken }, basicInfo) {
    logger.devInfo('getInvestmentProposal', basicInfo);
    // Adds the language to the shared body; the onboarding request goes without it.
    const body = { ...proposalRequest(basicInfo), language: appStore.currentLanguage };
    return toInvestmentProposal(
      await post(backendUrl`/InvestmentStrategies/${customerId}`, accessToken, body),
    );
  },

  // Converted without a current strategy, so there is nothing for the groups to be compared with.
  getImpactStrategy: async (strategyId, { accessToken }) =>
    toPortfolioDistribution(
      await get(
        backendUrl`/InvestmentStrategies/impact/${strategyId}?language=${appStore.currentLanguage}`,
        accessToken,
      ),
    ),

  // The reply is a single strategy, not a proposal, hence the converter of its own that wraps it
  // into a list of one.
  getInvestmentProposalSaved: async (customerId, { accessToken }) =>
    toInvestmentProposalFromSaved(
      await get(
        backendUrl`/InvestmentStrategies/${customerId}/currentstrategy?language=${appStore.currentLanguage}`,
        accessToken,
      ),
    ),

  async getInvestmentProposalOnboarding(basicInfo) {
    logger.devInfo('getInvestmentProposalOnboarding', basicInfo);
    return toInvestmentProposal(
      await unauthenticatedPost(backendUrl`/InvestmentStrategies`, proposalRequest(basicInfo)),
    );
  },

  async getFirstProposal(basicInfo, age, withImpact) {
    logger.devInfo('getFirstProposal', basicInfo);
    // Of all the answers only the goal is sent, next to the age and the impact choice from the
    // arguments. The rest of `basicInfo` has no influence on this proposal.
    const { investmentGoal } = basicInfo;
    return toInvestmentProposal(
      await unauthenticatedPost(backendUrl`/InvestmentStrategies/simple`, {
        age,
        investmentGoal,
        withImpact,
        language: appStore.currentLanguage,
      }),
    );
  },

  async getPreliminaryProposal(basicInfo, age) {
    logger.devInfo('getPreliminaryProposal', basicInfo);
    // A goal not chosen yet is replaced here, because the template would otherwise write the word
    // undefined into the address.
    const investmentGoal = basicInfo.investmentGoal ?? '';
    return toPreliminaryProposal(
      await unauthenticatedGet(
        backendUrl`/InvestmentStrategies/preliminary?age=${age}&investmentGoal=${investmentGoal}`,
      ),
    );
  },

  async saveIdentityCard({ accessToken }, customerId, customerName, validity, base64Image) {
    const { day, month, year, identityNumber, identityIssuer } = validity;
    const address = backendUrl`/document/identificationdocument/${customerId}`;
    // The expiry date is put together from the form's text: day 05, month 09 and year 2031 become
    // 2031-09-05T00:00:00. Nothing is padded or checked here, so day and month must already have
    // two digits.
    const reply = await post<{ isSuccess?: boolean }>(address, accessToken, {
      customerName,
      base64Image,
      expirationDate: `${year}-${month}-${day}T00:00:00`,
      identityMethodIdentificationNumber: identityNumber,
      identityMethodIssuer: identityIssuer,
    });
    return reply.isSuccess === true;
  },

  async validateIban({ accessToken }, accountNumber) {
    const reply = await post<{ result: boolean; formattedValue: string }>(
      backendUrl`/Validation/AccountNumber`,
      accessToken,
      { value: accountNumber },
    );
    const { result, formattedValue } = reply;
    // The declared type is no guarantee at run time, so a formatted value that is null or absent
    // is replaced by a string, as `AccountNumberCheck` promises.
    return { isSuccess: result, formattedValue: typeof formattedValue === 'string' ? formattedValue : '' };
  },

  getOnboardingState: ({ accessToken }) => get(backendUrl`/Customers/processState`, accessToken),

  // `createdOn` is the device's clock at the time of sending, written in UTC by `toISOString`.
  sendFeedback: ({ accessToken }, question, message, customerId, skipEmail) =>
    post(backendUrl`/Feedback`, accessToken, {
      customerId,
      source: installedVersion,
      question,
      message,
      skipEmail,
      createdOn: new Date().toISOString(),
    }),

  getStrategyByRiskLevel: ({ accessToken }, isImpact, riskLevel) =>
    get(backendUrl`/InvestmentStrategies/${isImpact ? 'impact' : 'etf'}/risklevel/${riskLevel}`, accessToken),

  async postCustomerView({ accessToken }, customerId) {
    // Awaited although the reply is ignored: without that, true would be reported before the
    // request had succeeded.
    await post(backendUrl`/CustomerViews/${customerId}`, accessToken);
    return true;
  },

  saveLastUsedLanguage: ({ accessToken }, customerId, language) =>
    post(backendUrl`/Customers/updateLanguage`, accessToken, { customerId, language }),
};
