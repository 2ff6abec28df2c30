/*
 * Builds complete customer records for the mock back end from a few personal details and a common
 * set of defaults. One table holds the people who can sign in, another those they may act for,
 * both with the customer id as key. The authorizations are derived from the second table, so an
 * entry added there appears in the list too. Dates are counted from the day on which the module is
 * loaded.
 */
import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import type { AccountManager, CustomerReply } from '@core/backend/customer/customer';

/**
 * One object shared by the records that do not name a manager of their own, so a change to it
 * would show in all of them.
 */
const cannedAccountManager: AccountManager = {
  firstName: 'Riikka',
  lastName: 'Haavikoski',
  description: 'Varainhoitaja',
  phoneNumber: '+358 00 111 2233',
  email: 'riikka.haavikoski@kovra.example',
  imgRound: '',
};

/**
 * The four required members have no default; the others may replace one. Since cannedAccount
 * spreads the person last, even an explicit undefined wins: that is how customer 1078286 comes to
 * have no account manager. The company 700102 gives its full name itself, because its empty first
 * and last names would join to a single space.
 */
type Person = Pick<CustomerReply, 'customerId' | 'firstName' | 'lastName' | 'emailAddress'> &
  Partial<CustomerReply>;

/** Signed lately, and valid for years, whenever the app is tried. */
export const cannedAccount = (person: Person): CustomerReply => ({
  accountPurpose: 'InvestmentServices',
  accountPurposeDescription: '',
  basicContractSigned: daysAgo(60).slice(0, 10),
  digiContractSigned: null,
  consultativeContractSigned: null,
  fullName: `${person.firstName} ${person.lastName}`,
  identityNumber: '',
  phoneNumber: '+358000000001',
  iban: 'FI0000000000000001',
  address: { street: 'Rantakuja 4 B 12', postalCode: '00999', city: 'Helsinki', country: 'FI' },
  incompetent: false,
  representativeType: null,
  accountManager: cannedAccountManager,
  accountType: 'Person',
  idValidity: daysFromNow(1500),
  isDigiCustomer: false,
  isCustomer: true,
  isConsultative: false,
  isDigiConversionAllowed: false,
  isDigiConverted: false,
  isDiscretionary: true,
  hasDigiBanker: false,
  age: 52,
  isBlocked: false,
  rules: { reportOrdersForbidden: false, hideIncomeReport: false },
  ...person,
});

/** The customers of the mock back end, found by e-mail address or id. All of them are invented. */
export const cannedCustomers: Readonly<Record<string, CustomerReply>> = {
  125849: cannedAccount({
    customerId: 125849,
    firstName: 'Aino Maria',
    lastName: 'Saarivirta',
    emailAddress: 'aino@kovra.example',
  }),
  492967: cannedAccount({
    customerId: 492967,
    firstName: 'Mikael',
    lastName: 'Strandholm',
    emailAddress: 'mikael@kovra.example',
    age: 58,
  }),
  613745: cannedAccount({
    customerId: 613745,
    firstName: 'Kerttu',
    lastName: 'Rautajärvi',
    emailAddress: 'kerttu@kovra.example',
    isConsultative: true,
    age: 71,
  }),
  647123: cannedAccount({
    customerId: 647123,
    firstName: 'Elias',
    lastName: 'Kuusiranta',
    emailAddress: 'elias@kovra.example',
    age: 34,
  }),
  1078286: cannedAccount({
    customerId: 1078286,
    firstName: 'Uuno',
    lastName: 'Alkula',
    emailAddress: 'uuno@kovra.example',
    accountManager: undefined,
    age: 27,
  }),
  518258: cannedAccount({
    customerId: 518258,
    firstName: 'Wilhelmina Charlotta',
    lastName: 'von Taavetinsaari-Hämäläinen',
    emailAddress: 'wilhelmina@kovra.example',
    age: 66,
  }),
};

/** Customers for whom one of the above may act. */
export const cannedAuthorizedCustomers: Readonly<Record<string, CustomerReply>> = {
  700101: cannedAccount({
    customerId: 700101,
    firstName: 'Greta',
    lastName: 'Strandholm',
    emailAddress: '',
    representativeType: 'Representative',
    age: 84,
  }),
  700102: cannedAccount({
    customerId: 700102,
    firstName: '',
    lastName: '',
    fullName: 'Strandholm Skogar Ab',
    emailAddress: '',
    accountType: 'Company',
    age: 0,
  }),
  700103: cannedAccount({
    customerId: 700103,
    firstName: 'Oskar',
    lastName: 'Strandholm',
    emailAddress: '',
    representativeType: 'Representative',
    isDiscretionary: false,
    age: 12,
  }),
};

/**
 * Only customer 492967 may act for others. The id is compared as text, since it may come as a
 * number or a string. The result starts with the customer's own entry, followed by 700101, 700102
 * and 700103, because integer keys are listed in ascending order. That makes four entries, and
 * anybody else gets an empty list.
 */
export const cannedAuthorizations = (customerId: number | string) =>
  String(customerId) === '492967'
    ? [
        { id: '492967', name: 'Mikael Strandholm' },
        ...Object.values(cannedAuthorizedCustomers).map(({ customerId: id, fullName }) => ({
          id: String(id),
          name: fullName,
        })),
      ]
    : [];
