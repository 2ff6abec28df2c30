/*
 * Composes the screens that take a new customer from the account number through contracts and
 * proof of identity to the first payment. Most of the wording is borrowed from the namespaces, and
 * the rest comes from the `app` wording passed as the second argument. The result is spread last
 * into `OnboardingCustomerForm` by `appTexts`, so a key repeated from an earlier helper would
 * replace that one. `contractConfirmation` is shared with the `ImpactToggleContract` entry, which
 * keeps the two confirmations identical.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { contractConfirmation } from './impactToggle';
import { lines } from './lines';

/** A new customer's steps from the account number to the first payment. */
export function firstPayment(t: Namespaces, { calculator, contractLinks, screens }: AppWording) {
  // `t` is kept whole besides the parts taken from it, since `contractConfirmation` needs all of
  // it and keys such as `impact-portfolio` are read from it directly.
  const { button, form, idUpdate, invest, onboarding, portfolio, steps } = t;
  const { accountNumber, onboardingCustomerForm } = t.questions;
  // Closes each of the three payment screens, so the offer to invest later reads the same on all
  // of them.
  const investLater = button['first-invest-later'];

  // The amounts, the risk level and the payment details in `OnboardingPaymentTransaction` are
  // written here and not taken from a namespace, so they are the same in every language. "1 000 €"
  // occurs twice in that screen, and both must be changed together. The last two entries are
  // single texts and not whole screens; the header is also the first line of
  // `OnboardingCustomerFormCustomerdetail`.
  return {
    OnboardingAccountNumber: lines(
      accountNumber.title,
      accountNumber['give-account-number-title'],
      accountNumber['account-description'],
      '',
      t.validation['check-account-number'],
    ),
    OnboardingContracts: lines(
      contractConfirmation(t),
      contractLinks.checkcontractbuttton,
      contractLinks.Impaktipricelink,
      contractLinks.Impaktiinvestmentinformationlink,
      contractLinks.impaktitermslink,
      ...['', '', '', ''],
    ),
    OnboardingIdPhoto: lines(
      idUpdate.id,
      idUpdate['update-disclaimer-1'],
      '',
      idUpdate['upload-helptext'],
      idUpdate['finnish-passport'],
      idUpdate['finnish-idcard'],
      idUpdate['finnish-driving-license'],
      idUpdate['foreign-passport'],
      idUpdate['foreign-id'],
      '',
      idUpdate['id-help-title'],
      idUpdate['id-help-clear'],
      idUpdate['id-help-inside'],
      idUpdate['id-help-readable'],
      idUpdate.upload,
      '',
      '',
      idUpdate.later,
    ),
    OnboardingIdentityValidity: lines(
      idUpdate.id,
      idUpdate['valid-text'],
      form.day,
      form.month,
      form.year,
      form['identity-number'],
      form['identity-issuer'],
    ),
    OnboardingPaymentSum: lines(
      screens.firstPlacement,
      onboarding['payment-sum-title'],
      '',
      onboarding['payment-sum-content'],
      calculator.oneoffinvestment,
      steps.sum,
      '',
      '',
      investLater,
    ),
    OnboardingPaymentBank: lines(
      screens.firstPlacement,
      steps.payment,
      screens.choosePaymentMethod,
      steps.sum,
      portfolio.text,
      t['impact-portfolio'],
      calculator.risklevel,
      invest['online-payment'],
      invest['other-payment-types'],
      invest['bank-transaction'],
      investLater,
    ),
    OnboardingPaymentTransaction: lines(
      invest['bank-transaction'],
      invest['making-invest'],
      steps.sum,
      '1 000 €',
      portfolio.text,
      t['impact-portfolio'],
      calculator.risklevel,
      '5',
      invest['bank-transaction-payment-info'],
      invest['copy-virtual-barcode'],
      invest['recipient-account-number'],
      'FI00 0000 0000 0000 00',
      invest.recipient,
      screens.bank,
      invest.reference,
      '00000 00000',
      steps.sum,
      '1 000 €',
      '',
      button['bank-transaction-done'],
      '',
      investLater,
    ),
    OnboardingCustomerFormHeader: onboardingCustomerForm.header,
    OnboardingCustomerFormcheckinfo: onboardingCustomerForm.checkinfo,
  };
}
