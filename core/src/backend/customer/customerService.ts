import { api } from '@core/backend/api';
import type { Customer } from '@core/backend/authentication/customer';
import { backendUrl } from '@core/backend/backendUrl';
import { FINLAND } from '@core/constants/countries';
import { handleErrors } from '@core/http/handleErrors';
import { ErrorCode, type ServiceResult } from '@core/http/serviceResult';
import { logger } from '@core/logger';
import { getIdentity, getOnboardingProcessIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { doTupas } from './bankIdentification';
import { toBasicInfoOnboarding } from './basicInfoRequest';
import type { IdentityCardData } from './identityCardData';
import { withOnboardingKnowledge } from './onboardingKnowledge';

/** The failure is logged and raised again, for callers that handle it themselves. */
async function rethrowing<Reply>(context: string, call: () => Promise<Reply>): Promise<Reply> {
  try {
    return await call();
  } catch (error) {
    handleErrors(error, context);
    throw error;
  }
}

async function withKind<Response>(
  context: string,
  call: () => Promise<ServiceResult<Response>>,
): Promise<ServiceResult<Response>> {
  try {
    return await call();
  } catch (error) {
    return { success: false, error: handleErrors(error, context) };
  }
}

const refused = { success: false, error: ErrorCode.CONFLICT };
const onboardingInfo = () => toBasicInfoOnboarding(questionStore.answers);

/** Nothing when the customer cannot be read. */
export async function getCustomer(customerId: number): Promise<Customer | undefined> {
  try {
    return await api().customer.getCustomer(await getIdentity(), customerId);
  } catch (error) {
    handleErrors(error, 'getCustomer');
    return undefined;
  }
}

export async function getTupasCustomer(): Promise<Customer | null> {
  try {
    const customer = { ...(await api().customer.getTupasCustomer(await getIdentity())) };
    customer.nationality ||= FINLAND.code;
    customer.countryOfBirth ||= FINLAND.code;
    customer.email ||= questionStore.email ?? '';
    logger.devInfo('getTupasCustomer', 'received');
    questionStore.customerMaybe = customer;
    return customer;
  } catch (error) {
    handleErrors(error, 'getTupasCustomer');
    return null;
  }
}

export async function getTupasUrl(): Promise<string> {
  const processId = String(await getOnboardingProcessIdentity());
  return doTupas(backendUrl`/Authentication/identification/onboarding/${processId}`, 'onboarding');
}

export const getTupasUrlPassword = async () =>
  doTupas(backendUrl`/Authentication/identification/resetornew`, 'password');

export const getTupasUrlChangePhone = async (phoneNumber: string) =>
  doTupas(
    backendUrl`/User/phonenumber/${appStore.customerId}`,
    'phone',
    `phoneNumber=${encodeURIComponent(phoneNumber)}`,
  );

export const getTupasUrlChangeAccountNumber = async (accountNumber: string) =>
  doTupas(
    backendUrl`/User/bankaccount/${appStore.customerId}`,
    'accountNumber',
    `bankAccountNumber=${encodeURIComponent(accountNumber.replace(/\s/g, ''))}`,
  );

export const getCustomerForcedKnowledge = (customerId: number) =>
  rethrowing('getCustomerForcedKnowledge', async () =>
    api().customer.getCustomerForcedKnowledge(await getIdentity(), customerId),
  );

export const getCustomerBasicInfo = (customerId: number) =>
  rethrowing('getCustomerBasicInfo', async () =>
    api().customer.getCustomerBasicInfo(await getIdentity(), customerId),
  );

export const getInvestmentProposal = (customerId: number) =>
  rethrowing('getInvestmentProposal', async () =>
    api().customer.getInvestmentProposal(customerId, await getIdentity(), onboardingInfo()),
  );

export const getCorrespondingImpactStrategy = (strategyId: string) =>
  rethrowing('getImpactStrategy', async () =>
    api().customer.getImpactStrategy(strategyId, await getIdentity()),
  );

export const getInvestmentProposalSaved = (customerId: number) =>
  rethrowing('getInvestmentProposalSaved', async () =>
    api().customer.getInvestmentProposalSaved(customerId, await getIdentity()),
  );

export const getInvestmentProposalOnboarding = () =>
  rethrowing('getInvestmentProposalOnboarding', () =>
    api().customer.getInvestmentProposalOnboarding(withOnboardingKnowledge(onboardingInfo())),
  );

export const getFirstProposal = () =>
  rethrowing('getFirstProposal', () =>
    api().customer.getFirstProposal(onboardingInfo(), questionStore.age, questionStore.isImpact),
  );

export const getPreliminaryProposal = () =>
  rethrowing('getPreliminaryProposal', () =>
    api().customer.getPreliminaryProposal(onboardingInfo(), questionStore.age),
  );

export const pollContract = () =>
  withKind('pollContract', async () =>
    (await api().customer.pollContract(await getIdentity())) ? { success: true } : refused,
  );

export const pollCustomer = (customerId: number) =>
  withKind<Customer>('pollCustomer', async () => {
    const response = await api().customer.pollCustomer(await getIdentity(), customerId);
    return response ? { success: true, response } : refused;
  });

export const postCustomerView = (customerId: number) =>
  withKind<true>('postCustomerView', async () => ({
    success: true,
    response: await api().customer.postCustomerView(await getIdentity(), customerId),
  }));

export async function validateIban(accountNumber: string): Promise<ServiceResult<string>> {
  const result = await withKind<string>('validateIban', async () => {
    const check = await api().customer.validateIban(await getIdentity(), accountNumber);
    return { success: check.isSuccess, response: check.formattedValue };
  });
  return result.error ? { ...result, response: accountNumber } : result;
}

export const updateIdentityCard = (
  validity: IdentityCardData,
  { customerId, firstName, lastName }: Pick<Customer, 'customerId' | 'firstName' | 'lastName'>,
  picture: { base64?: string },
) =>
  withKind('updateIdentityCard', async () => {
    const isTaken = await api().customer.saveIdentityCard(
      await getIdentity(),
      customerId,
      `${firstName} ${lastName}`,
      validity,
      picture.base64,
    );
    return isTaken ? { success: true } : refused;
  });

export const getOnboardingState = () =>
  withKind<unknown>('getOnboardingState', async () => ({
    success: true,
    response: await api().customer.getOnboardingState(await getIdentity()),
  }));

export const sendFeedback = (question: string, message: string, customerId: number, skipEmail = false) =>
  withKind<{ value: boolean }>('sendFeedback', async () => {
    const identity = await getIdentity();
    const response = await api().customer.sendFeedback(identity, question, message, customerId, skipEmail);
    return { success: response.value, response };
  });

export const sendFeedbackWithEmoji = (question: string, message: string, customerId: number, emoji: string) =>
  sendFeedback(question, `:${emoji}: ${message}`, customerId);

export const sendEmoji = (emoji: string, customerId: number) => sendFeedback('', `:${emoji}:`, customerId);

/** Here a failure carries the caught error itself, not an error kind. */
export async function getStrategyByRiskLevel(isImpact: boolean, riskLevel: number) {
  try {
    const response = await api().customer.getStrategyByRiskLevel(await getIdentity(), isImpact, riskLevel);
    return { success: true, response };
  } catch (error) {
    handleErrors(error, 'getStrategyByRiskLevel');
    return { success: false, error };
  }
}

export const saveLanguage = async (customerId: number, language: string) =>
  api().customer.saveLastUsedLanguage(await getIdentity(), String(customerId), language);

export const customers = {
  getCustomer,
  getTupasCustomer,
  getTupasUrl,
  getTupasUrlPassword,
  getTupasUrlChangePhone,
  getTupasUrlChangeAccountNumber,
  getCustomerForcedKnowledge,
  getInvestmentProposal,
  getCorrespondingImpactStrategy,
  getInvestmentProposalSaved,
  getInvestmentProposalOnboarding,
  getFirstProposal,
  getPreliminaryProposal,
  pollContract,
  pollCustomer,
  postCustomerView,
  validateIban,
  getCustomerBasicInfo,
  updateIdentityCard,
  getOnboardingState,
  sendFeedback,
  sendFeedbackWithEmoji,
  sendEmoji,
  getStrategyByRiskLevel,
  saveLanguage,
};
