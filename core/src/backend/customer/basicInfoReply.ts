import type { Address } from './address';
import type { BasicInfo } from './basicInfoRequest';
import type { PrivateMonetaryTransactions } from './monetaryTransactions';

/** A record as the back end sends it: any member may be null or missing. */
export type Received<Record> = { [Member in keyof Record]?: Record[Member] | null };

interface CustomerMembers {
  customerId: number | string;
  firstName: string;
  lastName: string;
  fullName: string;
  email: string;
  phoneNumber: string;
  /** The personal identity number. */
  ssnBic: string;
  nationality: string;
  countryOfBirth: string;
  isMarketingPermitted: boolean;
  address: Received<Address>;
  postalAddress: Received<Address>;
}

/** What the customer told at the last contract signing. */
export interface BasicInfoReply {
  customer: Received<CustomerMembers>;
  basicInfo: Received<Omit<BasicInfo, 'privateCustomerMonetaryTransactionsInKovra'>> & {
    privateCustomerMonetaryTransactionsInKovra?: Received<PrivateMonetaryTransactions> | null;
  };
}
