/*
 * Builds the texts for changing the sign-in name, phone number, two-factor setting and password,
 * and for the investment plan and monthly saving. Each function returns a fresh object of finished
 * strings and keeps no state. Values that depend on the customer stay as markers in the text, in
 * the form `{{value}}` or `((value))` depending on the entry.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { lines, VALUE } from './lines';

/** The sign-in name and the phone number. */
export const credentialChanges = ({ email, form, profile, validation }: Namespaces) => ({
  emailupdate: lines(profile['change-username'], profile['change-username-confirmation-info'], email),
  phonenumberupdate: lines(
    profile['change-phonenumber'],
    profile['phonenumber-change-info'],
    `${profile['current-phone']} {{value}}`,
    form['phone-number'],
    '',
    '',
    validation.required,
    '',
    profile['proceed-to-login'],
    '',
  ),
});

/**
 * Covers both directions, turning the second factor on and off, each with an intro, a verification
 * and a confirmation. The two intros share their last line, so rewording `remove-two-way-info-2`
 * changes both.
 */
export function twoFactorToggle({ invest, profile }: Namespaces) {
  const title = profile['two-way-authentication'];
  const { 'add-two-factor': turnOn } = profile.settingsSection;
  // Swaps the phone marker of the wording for the one used in the finished text: "Sent to
  // {{phone}}" becomes "Sent to ((value))". Only the first marker in a text is replaced, and a
  // text without one comes back unchanged.
  const codeSent = (text: string) => text.replace('{{phone}}', VALUE);

  // The verification texts differ in spacing as well as wording: turning on has an empty line
  // between the new code and the change phone pieces, and turning off does not.
  return {
    twofactortogglestartintro: lines(
      turnOn,
      profile['enable-two-way-info'],
      profile['remove-two-way-info-2'],
    ),
    twofactortoggleverification: lines(
      title,
      codeSent(profile['verify-two-way-activation']),
      '',
      invest['send-new-code'],
      '',
      invest['change-phone'],
    ),
    twofactortoggleconfirmation: lines(title, profile['two-way-enabled']),
    removetwofactortoggleintro: lines(
      profile['remove-two-way-authentication'],
      profile['remove-two-way-info'],
      profile['remove-two-way-info-2'],
    ),
    removetwofactortoggleverification: lines(
      title,
      codeSent(profile['verify-two-way-removal']),
      '',
      invest['send-new-code'],
      invest['change-phone'],
    ),
    removetwofactortoggleconfirmation: lines(title, profile['two-way-disabled']),
  };
}

/** The password, the investment plan, the archive and the monthly saving. */
export function planScreens(t: Namespaces, { calculator, registration, screens }: AppWording) {
  const { profile, savingsPlan } = t;

  // In `savingsplan` the 20 years and the 8,5 % are written here as fixed text, so other numbers
  // in the wording objects do not alter them: "In {{years}} years" becomes "In 20 years". The four
  // spread empty strings make the text end in four line feeds.
  return {
    profilechangepassword: lines(
      profile.settingsSection['change-password'],
      registration['createsmartusername-short'],
      profile['current-password'],
      screens.newPassword,
    ),
    ProfileChangePasswordDone: screens.passwordChanged,
    ProfileInvestmentProposal: lines(
      profile.investmentSection['invest-plan'],
      profile['investment-proposal'],
      '',
      profile['investment-proposal-info'],
    ),
    ReportArchive: screens.reportArchive,
    savingsplan: lines(
      t.reportBox['monthly-savings'],
      savingsPlan['monthly-saving-goal'],
      savingsPlan['monthly-saving-info'],
      '',
      savingsPlan['set-goal-start-saving'],
      savingsPlan['stop-monthly-saving'],
      savingsPlan.now,
      savingsPlan['your-portfolio-value-now'],
      savingsPlan['saved-total'],
      savingsPlan['profit-total'],
      savingsPlan['portfolio-value-now'],
      '',
      savingsPlan['your-portfolio-value-n-years'].replace('{{years}}', '20'),
      calculator['total-title'],
      calculator['saved-principal-title'],
      `${calculator['for-profit']} (8,5 %)`,
      ...['', '', '', ''],
    ),
  };
}
