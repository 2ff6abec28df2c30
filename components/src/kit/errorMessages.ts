/*
 * Offers error texts by name, in two kinds that callers must tell apart. Nearly all entries are
 * translation keys, which have to go through a translation before they are shown and so can follow
 * the language. The two others are built here from the customer service contact details and are
 * ready to show.
 */
import type { TextKey } from '@core/language/translation';
import { CustomerServiceContact } from './customerServiceContact';

/**
 * Read as the module loads; the sentences below keep these values from then on.
 */
const { email, phoneNumberFormatted } = CustomerServiceContact;
/**
 * Begins with a capital and stands alone, since both messages that use it put a complete sentence
 * before it.
 */
const contactUs = `Yritä uudelleen tai ota yhteyttä asiakaspalveluun sähköpostitse ${email} tai puhelimitse ${phoneNumberFormatted}`;

/**
 * `satisfies` makes the compiler check that each value is a `TextKey`, while `as const` keeps its
 * exact type, so that `mandatory` is 'validation.mandatory' and not just a string. Finished
 * sentences can't stand in here for that reason. Names and keys may differ, as
 * `queryAtLeastNChars` and 'validation.at-least-3-char' do, so search for both when changing one.
 */
const messageKeys = {
  authenticationCancelledByUser: 'validation.cancelled-by-user',
  checkBankAccountNumber: 'validation.check-account-number',
  checkMissingInformation: 'validation.check-missing-information',
  checkPhoneNumber: 'validation.check-phone-number',
  chooseAccountPurpose: 'validation.choose-account-purpose',
  chooseAtLeastOne: 'validation.choose-at-least-one',
  chooseAtLeastOneOption: 'validation.at-least-one-option',
  chooseOneSourceOfFunds: 'validation.choose-source-of-funds',
  chooseEducation: 'validation.choose-education',
  chooseWorkStatus: 'validation.choose-work-status',
  emailTaken: 'validation.email-taken',
  expiredCredentials: 'validation.expired-credentials',
  expiredMobileCredentials: 'validation.expired-mobile-credentials',
  financeExpensesAsNumbers: 'validation.expenses-as-numbers',
  financeIncomeAsNumbers: 'validation.income-as-numbers',
  initialInvestmentAsNumbers: 'validation.initial-investment-as-numbers',
  monthlyInvestmentAsNumbers: 'validation.monthly-investment-as-numbers',
  investmentMustBePositive: 'validation.invest-must-be-positive',
  incomeMustBePositive: 'validation.income-positive',
  eitherInitialOrMonthlyInvestment: 'validation.initial-or-monthly',
  expensesMustBePositive: 'validation.expenses-positive',
  incorrectCredentials: 'validation.incorrect-credentials',
  noCredentials: 'validation.no-credentials',
  incorrectEmail: 'validation.email-incorrect',
  mandatory: 'validation.mandatory',
  required: 'validation.required',
  missingEmail: 'validation.email-missing',
  missingPassword: 'validation.password-missing',
  passwordAtLeastNChars: 'validation.password-short',
  paymentCancelled: 'validation.payment-cancelled',
  paymentFailed: 'validation.payment-failed',
  termsUnaccepted: 'validation.need-to-accept',
  unexpectedError: 'validation.unexpected-error',
  emptyField: 'validation.empty-field',
  queryAtLeastNChars: 'validation.at-least-3-char',
  idExpired: 'validation.id-expired',
  invalidDiscountCode: 'validation.invalid-discount-code',
  uniqueEmail: 'validation.email-already-used',
  privacyAccepted: 'validation.privacy-accept',
  infoVerified: 'validation.info-verified',
  primaryReportingVerified: 'validation.primary-reporting-verified',
} as const satisfies Record<string, TextKey>;

/** What schemas and screens say about an error. */
export const ErrorMessages = {
  ...messageKeys,
  // Two finished sentences, Finnish in both languages.
  authenticationFailed: `Tunnistautuminen epäonnistui. ${contactUs}`,
  registrationError: `Tunnuksia luotaessa tapahtui virhe. ${contactUs}`,
};
