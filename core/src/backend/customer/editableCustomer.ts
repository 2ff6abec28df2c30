/*
 * Turns the back end's basic info reply into the flat `Customer` record. Values come from two
 * halves of the reply, the person from `customer` and the answers from `basicInfo`, with defaults
 * where something is missing. Contract marks, roles and the age are not read from the reply but
 * set to fixed values, so they say nothing about the real customer.
 */
import { FINLAND } from '@core/constants/countries';
import { formatIban } from '@core/helpers/formatTexts';
import { type Address, emptyAddress } from './address';
import type { BasicInfoReply, Received } from './basicInfoReply';
import type { Customer } from './customer';

/** An address without a street is none, whatever else it holds. */
function toAddress(reply?: Received<Address> | null): Address {
  if (typeof reply?.street !== 'string') return emptyAddress();
  return {
    street: reply.street,
    postalCode: reply.postalCode ?? '',
    city: reply.city ?? '',
    country: reply.country || FINLAND.code,
  };
}

/** The customer record that the forms of a contract renewal edit. */
export function toCustomerContractUpdate({ customer, basicInfo }: BasicInfoReply): Customer {
  // Worked out beforehand because two members need it. `isPostAddress` compares streets alone:
  // Rantatie 1 at home and Satamakatu 5 for post give true, while the same street in another city
  // gives false, as does a missing home address.
  const postAddress = toAddress(customer.postalAddress);
  // The id may come as text or number: "123" becomes 123, and null, which parses to NaN, becomes
  // 0.
  return {
    accountPurpose: basicInfo.accountPurpose ?? '',
    accountPurposeDescription: basicInfo.accountPurposeDescription ?? '',
    basicContractSigned: null,
    digiContractSigned: null,
    consultativeContractSigned: null,
    onboardingId: null,
    customerId: Number.parseInt(String(customer.customerId), 10) || 0,
    customerName: '',
    firstName: customer.firstName ?? '',
    lastName: customer.lastName ?? '',
    fullName: customer.fullName ?? '',
    identityNumber: customer.ssnBic ?? '',
    email: customer.email ?? '',
    phone: customer.phoneNumber ?? '',
    nationality: customer.nationality ?? '',
    countryOfBirth: customer.countryOfBirth ?? '',
    profession: basicInfo.profession ?? '',
    socioeconomicStatus: basicInfo.socioeconomicStatus ?? '',
    levelOfEducation: basicInfo.levelOfEducation ?? '',
    bankAccountNumber: formatIban(basicInfo.bankAccountNumber),
    marketingAllowance: customer.isMarketingPermitted ?? false,
    address: toAddress(customer.address),
    isPostAddress:
      Boolean(customer.address && postAddress.street) && postAddress.street !== customer.address?.street,
    postAddress,
    customerAuthorizations: [],
    incompetent: false,
    isRepresentative: false,
    accountType: '',
    idValidity: '',
    isDigiCustomer: false,
    isCustomer: true,
    isConsultative: false,
    isDigiConversionAllowed: false,
    isDigiConverted: false,
    isDiscretionary: false,
    hasDigiBanker: false,
    age: 35,
    isBlocked: false,
  };
}
