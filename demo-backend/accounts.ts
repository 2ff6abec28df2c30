import {
  cannedAuthorizations,
  cannedAuthorizedCustomers,
  cannedCustomers,
} from '@core/backend/authentication/cannedCustomers';
import type { Authorization, CustomerReply } from '@core/backend/authentication/customer';

export interface Account {
  email: string;
  password: string;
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
  613745: 'restricted and insurance portfolios',
  647123: 'signs in with an SMS code as well',
  1078286: 'has nothing yet',
  518258: 'fifteen years, 300 positions, 10,000 transactions',
};

const swedishSpeakers = ['492967'];
const twoFactorUsers = ['647123'];

const toAccount = ([customerId, customer]: [string, CustomerReply]): Account => ({
  email: customer.emailAddress,
  password: PASSWORD,
  customerId,
  authorizations: cannedAuthorizations(customerId),
  usesTwoFactor: twoFactorUsers.includes(customerId),
  lastUsedLanguage: swedishSpeakers.includes(customerId) ? 'sv' : 'fi',
  about: abouts[customerId] ?? '',
});

export const createAccounts = () => Object.entries(cannedCustomers).map(toAccount);

/** A copy: what is saved while the back end runs must not outlive it. */
export const createCustomers = () =>
  new Map<string, CustomerReply>(
    Object.entries(structuredClone({ ...cannedCustomers, ...cannedAuthorizedCustomers })),
  );
