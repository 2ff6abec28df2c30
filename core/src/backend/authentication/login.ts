import {
  type Authorization,
  type Customer,
  type CustomerReply,
  toCustomer,
} from '@core/backend/customer/customer';
import { nowInSeconds } from '@core/helpers/dates';
import { listOrNothing } from '@core/http/lists';

/** The tokens of the signed-in person. */
export interface Identity {
  accessToken: string;
  refreshToken: string;
  /** Epoch seconds. */
  expiresOn: number;
  tokenType: string;
  customerId: number;
}

/** The identity as the phone keeps it: empty before the first sign-in. */
export type StoredIdentity = Partial<Identity>;

export interface Credentials {
  email: string;
  password: string;
  customerid?: string;
}

export interface TwoFactor {
  /** The id of the SMS confirmation that completes the sign-in. */
  twoFactorId: string;
  isTwoFactor: boolean;
}

/** What a sign-in reply says about a person whose onboarding is under way. */
export type MinimalCustomer = Pick<
  Customer,
  'accountType' | 'isDigiCustomer' | 'isCustomer' | 'customerAuthorizations'
> & { customerId?: number };

export interface Login {
  identity: Identity;
  customer: Customer;
  twoFactor: TwoFactor;
  isOnboardingInProgress?: boolean;
  lastUsedLanguage: string;
}

export interface IdentityReply {
  token?: string | null;
  refreshToken?: string | null;
  expiresOn?: number | null;
  customerId?: number | null;
}

export interface LoginReply extends IdentityReply {
  customer?: CustomerReply | null;
  customerAuthorizations?: (Authorization | null)[] | null;
  isTwoFactor?: boolean | null;
  twoFactorId?: string | null;
  isOnboardingInProgress?: boolean;
  lastUsedLanguage?: string | null;
  isSuccess?: boolean;
}

/** Stands in where a reply names nobody. */
const UNNAMED_CUSTOMER_ID = 492967;

const DEFAULT_LIFETIME_SECONDS = 300;

export function toIdentity(reply: IdentityReply): Identity {
  return {
    accessToken: reply.token || '',
    refreshToken: reply.refreshToken || '',
    expiresOn: reply.expiresOn || Math.round(nowInSeconds() + DEFAULT_LIFETIME_SECONDS),
    tokenType: 'Bearer',
    customerId: reply.customerId || UNNAMED_CUSTOMER_ID,
  };
}

export function toTwoFactor(isTwoFactor?: boolean | null, twoFactorId?: string | null): TwoFactor {
  return { twoFactorId: twoFactorId ?? '', isTwoFactor: isTwoFactor ?? false };
}

/** Only these members are known; the rest of the record stays absent until the onboarding ends. */
function toMinimalCustomer(reply: LoginReply): Customer {
  const customer: MinimalCustomer = {
    customerId: reply.customerId ?? undefined,
    accountType: 'Person',
    isDigiCustomer: true,
    isCustomer: false,
    customerAuthorizations: [],
  };
  return customer as Customer;
}

export function toLogin(reply: LoginReply): Login {
  return {
    identity: toIdentity(reply),
    customer: reply.customer
      ? toCustomer(reply.customer, listOrNothing(reply.customerAuthorizations))
      : toMinimalCustomer(reply),
    twoFactor: toTwoFactor(reply.isTwoFactor, reply.twoFactorId),
    isOnboardingInProgress: reply.isOnboardingInProgress,
    lastUsedLanguage: reply.lastUsedLanguage ?? '',
  };
}
