/*
 * Builds the accounts that can sign in and the customer records behind them, both from the same
 * set of people. The records also include customers for whom somebody may act, and these get no
 * account here. An account and its record are separate objects joined by the customer id, so a new
 * e-mail address in one does not reach the other.
 */
import {
  cannedAuthorizations,
  cannedAuthorizedCustomers,
  cannedCustomers,
} from '@core/backend/authentication/cannedCustomers';
import type { Authorization, CustomerReply } from '@core/backend/customer/customer';
import {
  BLOCKED_CUSTOMER_ID,
  CONVERTING_CUSTOMER_ID,
  GUARDED_CUSTOMER_ID,
  particularPeople,
  RENEWING_CUSTOMER_ID,
} from './data/people';

export interface Account {
  email: string;
  password: string;
  /**
   * A string, as it is the key of the customer map; the sign-in reply turns it into a number.
   */
  customerId: string;
  authorizations: Authorization[];
  usesTwoFactor: boolean;
  lastUsedLanguage: string;
  /** What makes this customer worth trying, for the list printed at the start. */
  about: string;
}

export const PASSWORD = 'kovra-2026';

const abouts: Readonly<Record<string, string>> = {
  125849: 'a managed portfolio with a bit of everything',
  492967: 'in Swedish, may also act for three others',
  613745: 'three portfolios, one of them an insurance',
  647123: 'needs an SMS code as well, which is printed here',
  1078286: 'has nothing yet',
  518258: 'fifteen years, 300 positions, 10,000 transactions',
  [RENEWING_CUSTOMER_ID]: 'has to renew the contract; no phone number, bank account or answers yet',
  [CONVERTING_CUSTOMER_ID]: 'is led into an advisory contract first; half of the answers are known',
  [BLOCKED_CUSTOMER_ID]: 'two share funds: one has gained, one has lost',
  [GUARDED_CUSTOMER_ID]: 'may neither order reports nor update the customer data (KYC)',
};

const swedishSpeakers = ['492967'];
const twoFactorUsers = ['647123'];

/**
 * Customer 492967 starts with 'sv' and 647123 with two-factor on; the others get 'fi' and no SMS
 * code. An id without a description gets an empty one.
 */
const toAccount = ([customerId, customer]: [string, CustomerReply]): Account => ({
  email: customer.emailAddress,
  password: PASSWORD,
  customerId,
  authorizations: cannedAuthorizations(customerId),
  usesTwoFactor: twoFactorUsers.includes(customerId),
  lastUsedLanguage: swedishSpeakers.includes(customerId) ? 'sv' : 'fi',
  about: abouts[customerId] ?? '',
});

/**
 * Where both sources have the same id, the record from particularPeople wins.
 */
const signingIn = { ...cannedCustomers, ...particularPeople };

/**
 * Object.entries lists integer-like ids in ascending order, whichever source they come from, so
 * the first account is not simply the first one written down.
 */
export const createAccounts = () => Object.entries(signingIn).map(toAccount);

/**
 * Replaces the manager's picture and leaves a customer without a manager as is.
 */
const withPortrait = ({ accountManager, ...customer }: CustomerReply): CustomerReply => ({
  ...customer,
  accountManager: accountManager && { ...accountManager, imgRound: '/pages/portrait.png' },
});

/** A copy: what is saved while the back end runs must not outlive it. */
export const createCustomers = () =>
  new Map(
    Object.entries({ ...signingIn, ...cannedAuthorizedCustomers }).map(
      ([id, customer]) => [id, structuredClone(withPortrait(customer))] as const,
    ),
  );
