import type { BasicInfoReply } from '@core/backend/customer/basicInfoReply';
import { cannedBasicInfo, cannedForcedKnowledge } from '@core/backend/customer/cannedBasicInfo';
import { emptyBasicInfo } from '@core/backend/customer/emptyBasicInfo';
import type { ProductKnowledge } from '@core/questionnaire/productKnowledge';
import { CONVERTING_CUSTOMER_ID, RENEWING_CUSTOMER_ID } from './people';

type Answers = BasicInfoReply['basicInfo'];

const complete = cannedBasicInfo.basicInfo;

/** Nothing has been asked yet. */
const none: Answers = {
  ...emptyBasicInfo.basicInfo,
  privateCustomerMonetaryTransactionsInKovra: {},
};

/** The first half, from a time when less was asked. */
const partial: Answers = {
  ...none,
  accountPurpose: complete.accountPurpose,
  profession: complete.profession,
  isKovraMainBank: false,
  monthlyIncome: 3100,
  monthlyExpenditure: 1900,
  savings: complete.savings,
  otherAssets: complete.otherAssets,
  investorExperience: complete.investorExperience,
  knowledgeEquities: 'Knows',
  taxCountry1: 'FI',
};

/** What a customer had answered when the back end started. */
export function startingAnswers(customerId: string): Answers {
  if (customerId === RENEWING_CUSTOMER_ID) return structuredClone(none);
  if (customerId === CONVERTING_CUSTOMER_ID) return structuredClone(partial);
  return structuredClone(complete);
}

/** What the bank itself knows about a customer's experience. */
export const forcedKnowledgeOf = (customerId: string): ProductKnowledge =>
  customerId === RENEWING_CUSTOMER_ID ? {} : cannedForcedKnowledge;
