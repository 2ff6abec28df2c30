/*
 * Builds the texts of the form on the customer's bank relationship, source of funds, political
 * exposure and taxation. Questions, their answer options and their tooltips come mostly from one
 * wording group, and entries with option lists spread a whole group of options into the text. All
 * but one of the entries sit under a common key, and the tooltip for the main bank question stands
 * beside it.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { lines } from './lines';

/** What the law requires the bank to ask a new customer. */
export function regulatoryForm(t: Namespaces, { screens }: AppWording) {
  const { button, customerService, form, no, onboarding, questions, yes } = t;
  const { onboardingRegulatoryForm: regulatory, pepOptions, pepPersonOptions, purposeOptions } = questions;
  const { sourceOption, taxationOptions } = questions;
  // Borrowed from the foreign transfer question and added by hand after two of the spread lists,
  // so it stays last there even when options are added to the groups.
  const otherOption = questions.foreignMoneyTransfer.other;

  // Spreading `Object.values` gives one line per option in the order the keys were written, and an
  // empty group adds no line at all. With purposes "Saving" and "Salary" the text reads: question,
  // "Saving", "Salary", then the shared other option. The empty strings between groups become
  // empty lines, and the two closing `PEPboxfull` make it end in two line feeds. Each bullet sign
  // is a line of its own above its text.
  return {
    OnboardingCustomerAuthorityrequirements: {
      Mainbank: lines(regulatory.title, screens.lawRequires, regulatory['is-main-bank-kovra'], yes, no),
      Reasonforbanking: lines(regulatory['account-purpose'], ...Object.values(purposeOptions), otherOption),
      moneyorigin: lines(regulatory['source-of-funds'], ...Object.values(sourceOption), otherOption),
      trustee: lines(regulatory.trustee, regulatory['has-trustee']),
      trusteetooltip: lines(regulatory.trustee, regulatory['trustee-info']),
      PEPbox: lines(regulatory.pep, regulatory['is-pep']),
      PEPtooltip: lines(
        regulatory.pep,
        regulatory['pep-info-1'],
        regulatory['pep-info-2'],
        '•',
        regulatory['pep-info-3'],
        '•',
        regulatory['pep-info-4'],
      ),
      USAtax: lines(regulatory['is-us-taxation'], yes, no),
      USAtaxtooltip: lines(regulatory['is-us-taxation'], regulatory['is-us-taxation-info']),
      taxcountries: lines(
        regulatory['taxation-countries'],
        ...Object.values(taxationOptions),
        '',
        regulatory['foreign-tax'],
        regulatory['foreign-tax-tin'],
        regulatory['add-foreign-tax'],
      ),
      taxcountriestooltip: lines('', regulatory['foreign-tax-info'], regulatory['foreign-tax-info-text']),
      activityabroad: lines(regulatory['foreign-activity'], regulatory['have-dual-citizenship']),
      activityabroadtooltip: lines(
        regulatory['foreign-activity'],
        regulatory['foreign-activity-info-1'],
        '',
        regulatory['foreign-activity-info2'],
      ),
      OnboardingFurtherClarification: lines(
        onboarding['further-clarification'],
        onboarding['further-clarification-content1'],
        screens.contactCustomerService,
        '',
        customerService.call,
        customerService['send-email'],
        button.back,
      ),
      PEPboxfull: lines(
        regulatory['pep-connection'],
        ...Object.values(pepOptions),
        '',
        form['country-short'],
        '',
        regulatory['pep-position'],
        ...Object.values(pepPersonOptions),
        '',
        '',
      ),
    },
    OnboardingCustomerAuthorityrequirementsTooltip: lines(
      regulatory['is-main-bank-kovra'],
      regulatory['main-bank-info'],
    ),
  };
}
