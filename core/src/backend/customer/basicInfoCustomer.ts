import { type Address, emptyAddress } from './address';
import type { Customer } from './customer';

/** The address alone: a record from the back end may carry more. */
const toAddress = ({ city, country, postalCode, street }: Address) => ({ city, country, postalCode, street });

/** The contact data of a contract request. Name and identity number are the bank's own and never sent. */
export const toBasicInfoCustomer = (customer: Customer) => ({
  address: toAddress(customer.address ?? emptyAddress('')),
  countryOfBirth: customer.countryOfBirth,
  customerId: String(customer.customerId),
  email: customer.email,
  fullName: null,
  isMarketingPermitted: customer.marketingAllowance,
  nationality: customer.nationality,
  phoneNumber: customer.phone,
  postalAddress: toAddress((customer.isPostAddress && customer.postAddress) || emptyAddress()),
  ssnBic: null,
});

export type BasicInfoCustomer = ReturnType<typeof toBasicInfoCustomer>;
