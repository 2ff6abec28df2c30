import { runInAction } from 'mobx';
import { api } from '@core/backend/api';
import type { CustomerBasicInfo } from '@core/backend/customer/basicInfo';
import { toBasicContract } from '@core/backend/customer/basicInfoRequest';
import type { ContractCreation } from '@core/backend/customer/contractRequest';
import { getCustomerBasicInfo, getCustomerForcedKnowledge } from '@core/backend/customer/customerService';
import { withOnboardingKnowledge } from '@core/backend/customer/onboardingKnowledge';
import { countries } from '@core/constants/countries';
import { handleErrors } from '@core/http/handleErrors';
import { ErrorCode, type ServiceResult } from '@core/http/serviceResult';
import type { LogLevel } from '@core/logger';
import { QUESTION_ILLIQUID_ASSETS_ALLOWED } from '@core/questionnaire/questionIds';
import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import type { ContractOrderRecord, ContractRecord } from './contractRecord';

const conflict = { success: false, error: ErrorCode.CONFLICT };

async function withKind<Response = undefined>(
  context: string,
  call: () => Promise<ServiceResult<Response>>,
  level: LogLevel = 'fatal',
): Promise<ServiceResult<Response>> {
  try {
    return await call();
  } catch (error) {
    return { success: false, error: handleErrors(error, context, level) };
  }
}

const hiddenFromPrivateCustomers = ['rejected', 'sent_for_banker_approval'];
const shownToOthers = ['finished', 'opening_service', 'review', 'reviewed', 'signed'];

export const contractPdfList = (customerId: number, privateCustomer: boolean) =>
  withKind<ContractRecord[]>(
    'contractPdfList',
    async () => {
      const contracts = await api().contract.contracts(await getIdentity(), customerId);
      const response = contracts.filter(({ state }) =>
        privateCustomer ? !hiddenFromPrivateCustomers.includes(state) : shownToOthers.includes(state),
      );
      return { success: true, response };
    },
    'error',
  );

export const contractOrdersPdfList = (customerId: number) =>
  withKind<ContractOrderRecord[]>(
    'contractOrdersPdfList',
    async () => ({
      success: true,
      response: await api().contract.contractOrders(await getIdentity(), customerId),
    }),
    'error',
  );

/** Without an address there is no document to open. The mock back end's empty text counts as one. */
const withAddress = (address: string | null | undefined): ServiceResult<string> =>
  address === undefined || address === null ? conflict : { success: true, response: address };

export const getContractDocument = (contractId: ContractRecord['id']) =>
  withKind('getContractDocument', async () =>
    withAddress(await api().customer.getContractDocument(await getIdentity(), contractId)),
  );

export const getMultipleContracts = (contractIds: readonly ContractRecord['id'][]) =>
  withKind('getMultipleContracts', async () =>
    withAddress(await api().customer.getMultipleContracts(await getIdentity(), contractIds)),
  );

/** A country that the table lacks keeps its code, which then goes back unchanged. */
const toCountry = (code: string) =>
  countries.find((country) => country.code === code) ?? { code, name: `countryCode.${code}` };

/** Everything is worked out before the first field changes: a failed load leaves the old data whole. */
function toQuestionnaireData(info: CustomerBasicInfo) {
  const transactions = info.privateMonetaryTransactions;
  if (!transactions) throw new Error('The basic info has no monetary transactions.');
  return {
    customerMaybe: info.customer,
    regulatoryQuestions: info.requlatoryQuestions,
    answers: info.answers,
    monthlyIncome: info.monthlyIncome,
    monthlyExpenses: info.monthlyExpenses,
    monthlyCapitalIncome: info.monthlyCapitalIncome,
    basicInfoLoaded: true,
    monthlyForeignMoneyTransfersCountry: (transactions.monthlyForeignMoneyTransfersCountries ?? []).map(
      toCountry,
    ),
    purposeOfForeignMoneyTransfers: transactions.purposeOfForeignMoneyTransfers ?? [],
    purposeOfForeignMoneyTransfersOther: transactions.purposeOfForeignMoneyTransfersOther ?? '',
    intendedUseOfCash: transactions.intendedUseOfCash ?? [],
    intendedUseOfCashOther: transactions.intendedUseOfCashOther,
  };
}

/** Loads the customer's data into the questionnaire. */
export const loadBasicInfo = () =>
  withKind('loadBasicInfo', async () => {
    const info = await getCustomerBasicInfo(appStore.customerId);
    if (!info) return conflict;
    const data = toQuestionnaireData(info);
    runInAction(() => Object.assign(questionStore, data));
    return { success: true };
  });

export const loadForcedKnowledge = () =>
  withKind('loadForcedKnowledge', async () => {
    const knowledge = await getCustomerForcedKnowledge(appStore.customerId);
    if (!knowledge) return conflict;
    questionStore.updateForcedKnowledge(knowledge);
    return { success: true };
  });

export const createContract = () =>
  withKind<ContractCreation>('createContract', async () => {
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
    const basicInfo = withOnboardingKnowledge(contract.basicInfo);
    const response = await api().customer.createContract(await getIdentity(), { ...contract, basicInfo });
    return response.smsConfirmationId ? { success: true, response } : conflict;
  });

export const updateContract = () =>
  withKind<ContractCreation>('updateContract', async () => {
    const { answers, customer, regulatoryQuestions, riskLevel, strategyIdentifier } = questionStore;
    const { isDigiDiscretionary, portfolio } = appStore;
    const contract = toBasicContract(
      answers,
      customer,
      regulatoryQuestions,
      portfolio,
      isDigiDiscretionary ? riskLevel : undefined,
      isDigiDiscretionary ? strategyIdentifier : undefined,
    );
    const response = await api().customer.basicInfoPost(await getIdentity(), contract);
    return response.smsConfirmationId ? { success: true, response } : conflict;
  });

export const updateStrategy = () =>
  withKind<Partial<ContractCreation>>('updateStrategy', async () => {
    const identity = await getIdentity();
    const allowIlliquid = questionStore.getAnswer(QUESTION_ILLIQUID_ASSETS_ALLOWED) !== 'None';
    const response = await api().customer.updateStrategy(
      { ...identity, customerId: appStore.baseCustomerId || identity.customerId },
      allowIlliquid,
      questionStore.strategyIdentifier,
    );
    return response.smsConfirmationId && response.assetContractId ? { success: true, response } : conflict;
  });
