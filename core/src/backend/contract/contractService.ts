/*
 * Lists contracts and their documents, loads a customer's data into the questionnaire, and turns
 * the answers back into a contract for the back end. `questionStore` links the two halves: loading
 * fills it, and creating or updating a contract reads from it. The exported functions run inside
 * `withErrorKind`, each under its own name. A reply that lacks what the next step needs ends as
 * `conflict`.
 */
import { runInAction } from 'mobx';
import { api } from '@core/backend/api';
import { getSignedInIdentity } from '@core/backend/authentication/signedInIdentity';
import { toBasicContract } from '@core/backend/customer/basicInfoRequest';
import type { ContractCreation } from '@core/backend/customer/contractRequest';
import { getCustomerBasicInfo, getCustomerForcedKnowledge } from '@core/backend/customer/customerService';
import { withOnboardingKnowledge } from '@core/backend/customer/onboardingKnowledge';
import { withErrorKind } from '@core/backend/resultStyles';
import { conflict, type ServiceResult, succeeded } from '@core/http/serviceResult';
import { QUESTION_ILLIQUID_ASSETS_ALLOWED } from '@core/questionnaire/questionIds';
import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import type { ContractRecord } from './contractRecord';
import { toQuestionnaireData } from './questionnaireData';

/**
 * Without `as const` the level would widen to a plain string type in this shared object.
 */
const fatal = { level: 'fatal' } as const;

/**
 * The two lists work in opposite ways: this one names what is left out, the next one what is let
 * through. A state that is in neither, such as "waiting", is shown to private customers and kept
 * from others. A new back-end state thus reaches private customers at once, and others only when
 * it is added below.
 */
const hiddenFromPrivateCustomers = ['rejected', 'sent_for_banker_approval'];
const shownToOthers = ['finished', 'opening_service', 'review', 'reviewed', 'signed'];

export const contractPdfList = (customerId: number, privateCustomer: boolean) =>
  withErrorKind('contractPdfList', async () => {
    const contracts = await api().contract.contracts(await getIdentity(), customerId);
    return succeeded(
      contracts.filter(({ state }) =>
        privateCustomer ? !hiddenFromPrivateCustomers.includes(state) : shownToOthers.includes(state),
      ),
    );
  });

/**
 * Orders are passed on as they come, without the choice by state that contracts go through.
 */
export const contractOrdersPdfList = (customerId: number) =>
  withErrorKind('contractOrdersPdfList', async () =>
    succeeded(await api().contract.contractOrders(await getIdentity(), customerId)),
  );

/** Without an address there is no document to open. The mock back end's empty text counts as one. */
const withAddress = (address: string | null | undefined): ServiceResult<string> =>
  address === undefined || address === null ? conflict : succeeded(address);

export const getContractDocument = (contractId: ContractRecord['id']) =>
  withErrorKind(
    'getContractDocument',
    async () => withAddress(await api().customer.getContractDocument(await getIdentity(), contractId)),
    fatal,
  );

/**
 * One address stands for all the documents asked for, so the result has the same form as for a
 * single contract.
 */
export const getMultipleContracts = (contractIds: readonly ContractRecord['id'][]) =>
  withErrorKind(
    'getMultipleContracts',
    async () => withAddress(await api().customer.getMultipleContracts(await getIdentity(), contractIds)),
    fatal,
  );

/** The customer may have been switched while their data were on the way. */
const isStillViewed = (customerId: number) => appStore.customerId === customerId;

/** Loads the customer's data into the questionnaire. A failed load leaves the old data whole. */
export const loadBasicInfo = () =>
  withErrorKind(
    'loadBasicInfo',
    async () => {
      // Noted before the request, because the store may name another customer by the time the
      // reply is here.
      const { customerId } = appStore;
      const info = await getCustomerBasicInfo(customerId);
      if (!info || !isStillViewed(customerId)) return conflict;
      // Built completely before the store is touched. `toQuestionnaireData` throws when the
      // monetary transactions are absent, and at that point nothing has been overwritten.
      const data = toQuestionnaireData(info);
      // A single action lets observers see all the fields change together, never a mix of old and
      // new data.
      runInAction(() => Object.assign(questionStore, data));
      return { success: true };
    },
    fatal,
  );

export const loadForcedKnowledge = () =>
  withErrorKind(
    'loadForcedKnowledge',
    async () => {
      const { customerId } = appStore;
      const knowledge = await getCustomerForcedKnowledge(customerId);
      // The check has to come after the await and directly before the store is written. With
      // another await in between, the customer could change unnoticed.
      if (!knowledge || !isStillViewed(customerId)) return conflict;
      questionStore.updateForcedKnowledge(knowledge);
      return { success: true };
    },
    fatal,
  );

/** A contract waits for the SMS code that signs it. */
const withConfirmation = ({ smsConfirmationId, ...documents }: Partial<ContractCreation>) =>
  smsConfirmationId ? succeeded({ smsConfirmationId, ...documents }) : conflict;

export const createContract = () =>
  withErrorKind(
    'createContract',
    async () => {
      const { answers, customer, regulatoryQuestions, riskLevel, strategyIdentifier, discountCode } =
        questionStore;
      const contract = toBasicContract(
        answers,
        customer,
        regulatoryQuestions,
        appStore.portfolio,
        riskLevel,
        strategyIdentifier,
        discountCode,
      );
      // Only a new contract gets the onboarding knowledge added. `updateContract` sends what
      // `toBasicContract` has made.
      const basicInfo = withOnboardingKnowledge(contract.basicInfo);
      const identity = await getIdentity();
      // The spread comes first, so the extended `basicInfo` replaces the one inside `contract`.
      return withConfirmation(await api().customer.createContract(identity, { ...contract, basicInfo }));
    },
    fatal,
  );

export const updateContract = () =>
  withErrorKind(
    'updateContract',
    async () => {
      const { answers, customer, regulatoryQuestions, riskLevel, strategyIdentifier } = questionStore;
      const { isDigiDiscretionary, portfolio } = appStore;
      // Risk level and strategy are handed on only when `isDigiDiscretionary` is set. Otherwise
      // both are undefined, whatever the question store holds. The discount code belongs to
      // creation alone.
      const contract = toBasicContract(
        answers,
        customer,
        regulatoryQuestions,
        portfolio,
        isDigiDiscretionary ? riskLevel : undefined,
        isDigiDiscretionary ? strategyIdentifier : undefined,
      );
      return withConfirmation(await api().customer.basicInfoPost(await getIdentity(), contract));
    },
    fatal,
  );

export const updateStrategy = () =>
  withErrorKind(
    'updateStrategy',
    async () => {
      // Only the answer "None" sends false; every other answer allows illiquid assets.
      const allowIlliquid = questionStore.getAnswer(QUESTION_ILLIQUID_ASSETS_ALLOWED) !== 'None';
      const { strategyIdentifier } = questionStore;
      // `getSignedInIdentity` is used here instead of the bare stored identity, so that the
      // customer id comes from the app store whenever it has one.
      const reply = await api().customer.updateStrategy(
        await getSignedInIdentity(),
        allowIlliquid,
        strategyIdentifier,
      );
      // The reply needs two ids: the one checked here and the SMS confirmation id that
      // `withConfirmation` looks for. If either is absent, the result is `conflict`.
      return reply.assetContractId ? withConfirmation(reply) : conflict;
    },
    fatal,
  );
