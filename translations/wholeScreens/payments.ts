/*
 * Assembles the texts for account changes, payment details, contracts and portfolio payments. Most
 * entries are joined line by line from several wording groups, while two are passed on unchanged
 * from `screens`.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { lines, VALUE } from './lines';

/** Accounts, contracts and payments. */
export function payments(t: Namespaces, { calculator, lastupdates, screens }: AppWording) {
  const { invest, profile } = t;
  const { customerServiceSection: service } = profile;
  // Built once because two entries below hold the same string. Each label is followed by a line
  // with the marker for its value, so label and marker must stay in pairs.
  const paymentInfo = lines(
    invest['bank-transaction-payment-info'],
    screens.copyBarcode,
    invest['recipient-account-number'],
    VALUE,
    invest.recipient,
    VALUE,
    invest.reference,
    VALUE,
  );

  // The select text fills `{{name}}` with the portfolio name that also stands as a line of its own
  // below it. `replace` changes the first match only and gives `$` sequences in the inserted name
  // a special meaning. The title there keeps a space before its line feed.
  return {
    ProfileChangeAccountNumber: lines(
      profile.contractSection['update-bankno'],
      profile['account-number-change-info'],
      profile['current-account-number'],
      VALUE,
      profile['new-account-number'],
      t.questions.accountNumber['account-description'],
      '',
      profile['proceed-to-login'],
    ),
    ProfileDigiPaymentInfo: paymentInfo,
    ProfileConsPaymentInfo: paymentInfo,
    Contracts: screens.contracts,
    ProfileAccountRemoval: lines(
      profile.contractSection['service-end'],
      profile['account-removal-text-1'],
      profile['account-removal-text-2'],
      service.contact,
      service.customerService,
      VALUE,
      '{{value}}',
      service.call,
      service.message,
    ),
    PortfolioInvestSelectContract: lines(
      `${invest.title} `,
      invest.description.replace('{{name}}', t['etf-portfolio']),
      t['etf-portfolio'],
      invest['fund-portfolio'],
    ),
    PortfolioPaymentSelect: lines(
      lastupdates['additional-purchase'],
      invest['one-time-or-monthly'],
      calculator.oneoffinvestment,
      calculator.monthlyinvestment,
      invest['monthly-invest-desc'],
    ),
    PortfolioPaymentSum: screens.paymentSum,
  };
}
