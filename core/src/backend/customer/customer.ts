/*
 * Defines the customer record that the app works with and converts the back end's reply into it.
 * CustomerReply borrows the members that are the same on both sides from Customer and declares the
 * differing ones itself, so changing a borrowed member's type changes both. toCustomer then
 * renames, parses and fills in defaults. Members that this reply does not carry, such as
 * nationality and profession, start out blank.
 */
import { type Address, emptyAddress } from './address';

/** A customer whom the signed-in person may act for. */
export interface Authorization {
  id: string;
  name: string;
}

export interface AccountManager {
  firstName: string;
  lastName: string;
  /** The job title. */
  description: string;
  phoneNumber: string;
  email: string;
  /** The address of a round portrait. */
  imgRound: string;
}

/**
 * Both the rules object and its members may be missing, so readers must handle undefined at either
 * level.
 */
export interface CustomerRules {
  reportOrdersForbidden?: boolean;
  hideIncomeReport?: boolean;
}

/** A customer account as the app keeps it. */
export interface Customer {
  /**
   * toCustomer copies this and the description from the reply, whereas a contract request takes
   * the purpose from the regulatory answers.
   */
  accountPurpose: string;
  accountPurposeDescription: string;
  basicContractSigned: string | null;
  digiContractSigned: string | null;
  consultativeContractSigned: string | null;
  /**
   * toCustomer sets this to null, as the reply has no such member.
   */
  onboardingId: number | null;
  /**
   * A number in the app, although the back end may send text and contract requests turn it into
   * text again.
   */
  customerId: number;
  customerName: string;
  firstName: string;
  lastName: string;
  fullName: string;
  identityNumber: string;
  email: string;
  phone: string;
  nationality: string;
  countryOfBirth: string;
  profession: string;
  socioeconomicStatus: string;
  levelOfEducation: string;
  bankAccountNumber: string;
  marketingAllowance: boolean;
  address: Address;
  /**
   * Decides whether postAddress counts: when false, a contract request carries an empty postal
   * address whatever postAddress holds.
   */
  isPostAddress: boolean;
  postAddress: Address;
  /**
   * Not part of the reply's customer object. The caller of toCustomer supplies the list, which is
   * otherwise empty.
   */
  customerAuthorizations: Authorization[];
  accountManager?: AccountManager;
  incompetent: boolean;
  isRepresentative: boolean;
  accountType: string;
  /** Last day of validity of the identity document. */
  idValidity: string;
  isDigiCustomer: boolean;
  isCustomer: boolean;
  isConsultative: boolean;
  isDigiConversionAllowed: boolean;
  isDigiConverted: boolean;
  isDiscretionary: boolean;
  hasDigiBanker: boolean;
  age: number;
  isBlocked: boolean;
  rules?: CustomerRules;
}

/** The customer object of the back end's replies. */
export interface CustomerReply extends Pick<
  Customer,
  | 'accountPurpose'
  | 'accountPurposeDescription'
  | 'basicContractSigned'
  | 'digiContractSigned'
  | 'consultativeContractSigned'
  | 'firstName'
  | 'lastName'
  | 'fullName'
  | 'identityNumber'
  | 'address'
  | 'accountType'
  | 'idValidity'
  | 'isDigiCustomer'
  | 'isCustomer'
  | 'isConsultative'
  | 'isDigiConversionAllowed'
  | 'isDigiConverted'
  | 'isDiscretionary'
  | 'hasDigiBanker'
  | 'age'
  | 'isBlocked'
> {
  /**
   * May arrive in either form, so toCustomer turns it into text first and then parses it.
   */
  customerId: number | string;
  /**
   * This, phoneNumber and iban become email, phone and bankAccountNumber in Customer.
   */
  emailAddress: string;
  phoneNumber: string;
  iban?: string | null;
  incompetent?: boolean | null;
  /**
   * Only the exact text "Representative" sets isRepresentative. Null, a missing value or other
   * text gives false.
   */
  representativeType?: string | null;
  accountManager?: AccountManager;
  rules?: CustomerRules;
}

/**
 * Builds a new record, but address, accountManager, rules and the authorization list are the
 * caller's own objects, not copies. The id is parsed as a decimal number: "125849" gives 125849,
 * and text that does not start with a number gives NaN. A null or empty iban becomes empty text,
 * and a missing incompetent becomes false. A post address is not read from this reply, so its flag
 * starts as false.
 */
export function toCustomer(reply: CustomerReply, customerAuthorizations: Authorization[] = []): Customer {
  return {
    accountPurpose: reply.accountPurpose,
    accountPurposeDescription: reply.accountPurposeDescription,
    basicContractSigned: reply.basicContractSigned,
    digiContractSigned: reply.digiContractSigned,
    consultativeContractSigned: reply.consultativeContractSigned,
    onboardingId: null,
    customerId: parseInt(String(reply.customerId), 10),
    customerName: reply.fullName,
    firstName: reply.firstName,
    lastName: reply.lastName,
    fullName: reply.fullName,
    identityNumber: reply.identityNumber,
    email: reply.emailAddress,
    phone: reply.phoneNumber,
    nationality: '',
    countryOfBirth: '',
    profession: '',
    socioeconomicStatus: '',
    levelOfEducation: '',
    bankAccountNumber: reply.iban || '',
    marketingAllowance: false,
    address: reply.address,
    isPostAddress: false,
    postAddress: emptyAddress(''),
    customerAuthorizations,
    accountManager: reply.accountManager,
    incompetent: reply.incompetent ?? false,
    isRepresentative: reply.representativeType === 'Representative',
    accountType: reply.accountType,
    idValidity: reply.idValidity,
    isDigiCustomer: reply.isDigiCustomer,
    isCustomer: reply.isCustomer,
    isConsultative: reply.isConsultative,
    isDigiConversionAllowed: reply.isDigiConversionAllowed,
    isDigiConverted: reply.isDigiConverted,
    isDiscretionary: reply.isDiscretionary,
    hasDigiBanker: reply.hasDigiBanker,
    age: reply.age,
    isBlocked: reply.isBlocked,
    rules: reply.rules,
  };
}
