import type { AccountManager, CustomerReply } from './customer';

const cannedAccountManager: AccountManager = {
  firstName: 'Riikka',
  lastName: 'Haavikoski',
  description: 'Varainhoitaja',
  phoneNumber: '+358 00 111 2233',
  email: 'riikka.haavikoski@kovra.example',
  imgRound: '',
};

type Person = Pick<CustomerReply, 'customerId' | 'firstName' | 'lastName' | 'emailAddress'> &
  Partial<CustomerReply>;

/** A year that keeps canned people signed and valid whenever the app is tried. */
const thisYear = new Date().getFullYear();

const account = (person: Person): CustomerReply => ({
  accountPurpose: 'InvestmentServices',
  accountPurposeDescription: '',
  basicContractSigned: `${thisYear}-01-15`,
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
  idValidity: `${thisYear + 4}-05-31T00:00:00`,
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
  125849: account({
    customerId: 125849,
    firstName: 'Aino Maria',
    lastName: 'Saarivirta',
    emailAddress: 'aino@kovra.example',
  }),
  492967: account({
    customerId: 492967,
    firstName: 'Mikael',
    lastName: 'Strandholm',
    emailAddress: 'mikael@kovra.example',
    age: 58,
  }),
  613745: account({
    customerId: 613745,
    firstName: 'Kerttu',
    lastName: 'Rautajärvi',
    emailAddress: 'kerttu@kovra.example',
    isConsultative: true,
    age: 71,
  }),
  647123: account({
    customerId: 647123,
    firstName: 'Elias',
    lastName: 'Kuusiranta',
    emailAddress: 'elias@kovra.example',
    age: 34,
  }),
  1078286: account({
    customerId: 1078286,
    firstName: 'Uuno',
    lastName: 'Alkula',
    emailAddress: 'uuno@kovra.example',
    accountManager: undefined,
    age: 27,
  }),
  518258: account({
    customerId: 518258,
    firstName: 'Wilhelmina Charlotta',
    lastName: 'von Taavetinsaari-Hämäläinen',
    emailAddress: 'wilhelmina@kovra.example',
    age: 66,
  }),
};

/** Customers for whom one of the above may act. */
export const cannedAuthorizedCustomers: Readonly<Record<string, CustomerReply>> = {
  700101: account({
    customerId: 700101,
    firstName: 'Greta',
    lastName: 'Strandholm',
    emailAddress: '',
    representativeType: 'Representative',
    age: 84,
  }),
  700102: account({
    customerId: 700102,
    firstName: '',
    lastName: '',
    fullName: 'Strandholm Skogar Ab',
    emailAddress: '',
    accountType: 'Company',
    age: 0,
  }),
  700103: account({
    customerId: 700103,
    firstName: 'Oskar',
    lastName: 'Strandholm',
    emailAddress: '',
    representativeType: 'Representative',
    isDiscretionary: false,
    age: 12,
  }),
};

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
