/*
 * Puts identity and error handling around the customer API for screens and stores. A call reads
 * the identity afresh from secure storage, asks `api()` for the client, and runs inside one of the
 * wrappers `withFlag`, `rethrowing` or `withErrorKind`, which settles how a failure is reported;
 * `saveLanguage` alone does without. Only `getTupasCustomer` also writes shared state, the
 * customer in `questionStore`. The `customers` object joins these functions with those for bank
 * identification, proposals and feedback.
 */
import { runInAction } from 'mobx';
import { api } from '@core/backend/api';
import { rethrowing, withErrorKind, withFlag } from '@core/backend/resultStyles';
import { FINLAND } from '@core/constants/countries';
import { conflict, type ServiceResult, succeeded } from '@core/http/serviceResult';
import { logger } from '@core/logger';
import { getIdentity } from '@core/storage/secureItems';
import { questionStore } from '@core/stores/questionStore';
import {
  getTupasUrl,
  getTupasUrlChangeAccountNumber,
  getTupasUrlChangePhone,
  getTupasUrlPassword,
} from './bankIdentification';
import type { Customer } from './customer';
import { sendEmoji, sendFeedback, sendFeedbackWithEmoji } from './feedbackService';
import type { IdentityCardData } from './identityCardData';
import {
  getCorrespondingImpactStrategy,
  getFirstProposal,
  getInvestmentProposal,
  getInvestmentProposalOnboarding,
  getPreliminaryProposal,
  getStrategyByRiskLevel,
} from './proposalService';

/** Nothing when the customer cannot be read. A record without an id is nobody's. */
export async function getCustomer(customerId: number): Promise<Customer | undefined> {
  const { response } = await withFlag('getCustomer', async () =>
    api().customer.getCustomer(await getIdentity(), customerId),
  );
  // An id of 0 counts as missing too, so such a record ends up as undefined just like a failed
  // request.
  return response?.customerId ? response : undefined;
}

/** The person whom the bank has just identified. What the bank does not tell is filled in. */
export async function getTupasCustomer(): Promise<Customer | null> {
  const { response } = await withFlag('getTupasCustomer', async () => {
    const customer = await api().customer.getTupasCustomer(await getIdentity());
    // The tests use `||`, so an empty text is filled in as well as a null. Nationality and country
    // of birth fall back to Finland, the email to what was entered in the questionnaire.
    return {
      ...customer,
      nationality: customer.nationality || FINLAND.code,
      countryOfBirth: customer.countryOfBirth || FINLAND.code,
      email: customer.email || (questionStore.email ?? ''),
    };
  });
  // Leaves before the store is touched: after a failure `questionStore` keeps the customer it had.
  if (!response) return null;
  logger.devInfo('getTupasCustomer', response.customerId);
  // Code after an await no longer belongs to a MobX action, so the change needs one of its own.
  // The store is given the completed record, with the defaults above.
  runInAction(() => (questionStore.customerMaybe = response));
  return response;
}

export const getCustomerForcedKnowledge = (customerId: number) =>
  rethrowing('getCustomerForcedKnowledge', async () =>
    api().customer.getCustomerForcedKnowledge(await getIdentity(), customerId),
  );

export const getCustomerBasicInfo = (customerId: number) =>
  rethrowing('getCustomerBasicInfo', async () =>
    api().customer.getCustomerBasicInfo(await getIdentity(), customerId),
  );

/**
 * The API takes the customer id before the identity here, the other way round from most of its
 * methods.
 */
export const getInvestmentProposalSaved = (customerId: number) =>
  rethrowing('getInvestmentProposalSaved', async () =>
    api().customer.getInvestmentProposalSaved(customerId, await getIdentity()),
  );

/**
 * `conflict` means "not ready yet" here. A caller that polls should tell it apart from real
 * failures, and ask again.
 */
export const pollContract = () =>
  withErrorKind('pollContract', async () =>
    (await api().customer.pollContract(await getIdentity())) ? { success: true } : conflict,
  );

export const pollCustomer = (customerId: number) =>
  withErrorKind<Customer>('pollCustomer', async () => {
    const response = await api().customer.pollCustomer(await getIdentity(), customerId);
    // Null from the API is a customer who has not signed yet, reported as `conflict` just as in
    // `pollContract`.
    return response ? succeeded(response) : conflict;
  });

export const postCustomerView = (customerId: number) =>
  withErrorKind('postCustomerView', async () =>
    succeeded(await api().customer.postCustomerView(await getIdentity(), customerId)),
  );

export async function validateIban(accountNumber: string): Promise<ServiceResult<string>> {
  const result = await withErrorKind<string>('validateIban', async () => {
    const check = await api().customer.validateIban(await getIdentity(), accountNumber);
    // A number that the back end turns down is an ordinary answer with `success` false, not an
    // exception.
    return { success: check.isSuccess, response: check.formattedValue };
  });
  // When the result carries an error, the number as typed takes the place of the response, so a
  // form can go on showing what the customer entered.
  return result.error ? { ...result, response: accountNumber } : result;
}

/**
 * Needs just three members of the customer. The names are joined with a space, so Anna and Laine
 * are sent as "Anna Laine"; the picture may lack its data, which then goes out as undefined.
 */
export const updateIdentityCard = (
  validity: IdentityCardData,
  { customerId, firstName, lastName }: Pick<Customer, 'customerId' | 'firstName' | 'lastName'>,
  picture: { base64?: string },
) =>
  withErrorKind('updateIdentityCard', async () => {
    const isTaken = await api().customer.saveIdentityCard(
      await getIdentity(),
      customerId,
      `${firstName} ${lastName}`,
      validity,
      picture.base64,
    );
    return isTaken ? { success: true } : conflict;
  });

export const getOnboardingState = () =>
  withErrorKind('getOnboardingState', async () =>
    succeeded(await api().customer.getOnboardingState(await getIdentity())),
  );

/**
 * Has no wrapper, so a failure rejects and the caller has to deal with it. The id is turned into
 * text because the API wants it so.
 */
export const saveLanguage = async (customerId: number, language: string) =>
  api().customer.saveLastUsedLanguage(await getIdentity(), String(customerId), language);

/** The one way in which screens and stores reach the customer area. */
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
