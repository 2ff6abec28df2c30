/*
 * Holds the Swedish texts for the profile area: settings, contact details, contracts, documents,
 * and the flows that change an account number, phone number, username or two-factor login.
 * Menu-like labels are grouped in section objects, while the texts of the individual flows lie
 * flat beside them. A short key such as title or call therefore has meaning only within its
 * section. The object is checked against the Finnish one for its keys, but the wording and the
 * {{...}} placeholders inside the strings are beyond the compiler's reach, so those must be kept
 * by hand.
 */
import type * as finnish from '../fi/profile';

/**
 * Placeholder names must stay exactly as written, or the value has nothing to replace. With
 * portfolio set to ETF, portfolio-payment reads "Betalningsuppgifter för ETF-portföljen", so the
 * hyphen belongs to the text. The flows promise different checks: account and phone number changes
 * are confirmed by bank identification, a username change by an SMS code. Switching off two-factor
 * login affects login only, since remove-two-way-info-2 says updates and redemptions still need an
 * SMS code. If any of these procedures changes, its text must change too. The proceed-to-login
 * text leads to identification, and current-phone already ends with a colon.
 */
export const profile: typeof finnish.profile = {
  settingsSection: {
    title: 'Applikationens inställningar',
    'remove-two-factor': 'Avaktivera tvåfaktorsautentisering',
    'add-two-factor': 'Aktivera tvåfaktorsautentisering',
    'change-password': 'Byt lösenord',
    'use-face-id': 'Använd ansiktsigenkänning',
    'use-fingerprint': 'Använd fingeravtrycksigenkänning',
    'change-language': 'Byt språk i applikationen',
    'change-password-info': 'Kontrollera uppgifterna, skapa ett nytt användarnamn och lösenord',
  },
  contactSection: {
    title: 'Kontaktinformation',
  },
  customerServiceSection: {
    contact: 'Ta kontakt',
    customerService: 'Kundservice',
    call: 'Ring',
    message: 'Meddelande',
  },
  helpSection: {
    'need-help': 'Behöver du hjälp?',
  },
  accountManagerSection: {
    banker: 'Bankir',
  },
  investmentSection: {
    'invest-plan': 'Placeringsplan',
    'create-invest-portfolio': 'Öppna placeringsportföljen',
    'fund-monthly-saving': 'Månatligt fondsparbelopp',
    'monthly-saving': 'Månatligt sparbelopp',
    'change-etf': 'Byt till en ETF-portfölj',
    'campaign-code': 'Mata in en kampanjkod',
    'change-impact': 'Byt till en Impact-portfölj',
    investing: 'Placering',
  },
  contractSection: {
    'update-contract': 'Uppdatera grunduppgifterna i avtalet',
    'update-id': 'Uppdatera identitetsbevis',
    'update-bankno': 'Byt kontonummer',
    etf: 'ETF',
    'portfolio-payment': 'Betalningsuppgifter för {{portfolio}}-portföljen',
    'fund-portfolio-payment': 'Betalningsuppgifter för fondportföljen',
    'service-end': 'Avsluta tjänsterna',
    'update-kyc': 'Uppdatera kunduppgifterna (KYC)',
  },
  appInfoSection: {
    announcements: 'Meddelanden',
    documents: 'Dokument',
    opinions: 'Utlåtanden',
  },
  'distance-bulletin': 'Distansförsäljningsmeddelandet',
  'account-number-updated': 'Tack, kontonumret har uppdaterats!',
  'proceed-to-login': 'Fortsätt till identifieringen',
  'new-account-number': 'Nytt kontonummer',
  'account-number-change-info': 'Ändringen av kontonumret bekräftas genom bankidentifiering.',
  'current-account-number': 'Nuvarande kontonummer',
  'current-password': 'Nuvarande lösenord',
  'phone-changed': 'Tack, telefonnumret har uppdaterats!',
  'change-phonenumber': 'Byt telefonnummer',
  'phonenumber-change-info': 'Ändringen av telefonnumret bekräftas genom bankidentifiering',
  'current-phone': 'Nuvarande telefonnummer:',
  'login-updated': 'Tack, användarnamnet har uppdaterats!',
  'change-username': 'Byt användarnamn för inloggning',
  'change-username-confirmation-info':
    'Ändringen av användarnamnet bekräftas med en sms-kod. Användarnamnet måste vara en fungerande e-postadress. Samma e-postadress uppdateras i kontaktinformationen.',
  'username-verification': 'Bekräfta ändringen av användarnamnet',
  'username-change-verification':
    'Du har fått en bekräftelsekod per sms. Bekräfta uppdateringen av uppgifterna genom att mata in koden.',
  'change-customer': 'Byt kund',
  'campaign-code-claimed': 'Kampanjkoden har lösts in!',
  'discount-code-usage-info': 'Mata in en kampanjkod och lös in din förmån',
  'account-removal-text-1':
    'Du kan säga upp ett kapitalförvaltningsavtal eller avsluta hela kundrelationen genom att kontakta vår kundservice. Kundservicen behandlar din begäran och skickar dokumenten för elektronisk underskrift.',
  'account-removal-text-2':
    'Kontrollera att det i dina uppgifter finns ett giltigt identitetsbevis och det kontonummer som medlen ska överföras till. Om dina grunduppgifter är föråldrade måste du uppdatera dem innan medlen kan överföras.',
  'investment-proposal': 'Vi strävar efter att placera dina medel enligt följande fördelning.',
  'investment-proposal-info':
    'Planen bygger på de svar som du gett. Du kan påverka fördelningen genom att uppdatera grunduppgifterna i ditt avtal.',
  'remove-two-way-authentication': 'Avaktivera tvåfaktorsautentisering',
  'remove-two-way-info':
    'Genom att avaktivera tvåfaktorsautentiseringen kan du logga in i tjänsten med bara ett lösenord.',
  'remove-two-way-info-2':
    'Inställningen påverkar inte sms-bekräftelsen av uppdaterade uppgifter och inlösen. Av säkerhetsskäl begär vi alltid en bekräftelse.',
  'two-way-authentication': 'Tvåfaktorsautentisering',
  'two-way-enabled':
    'Tvåfaktorsautentiseringen har aktiverats. Följande gång du loggar in i tjänsten begär tjänsten en kod som du fått per sms.',
  'two-way-disabled':
    'Tvåfaktorsautentiseringen har avaktiverats. Tjänsten begär inte längre en kod som skickats per sms i samband med inloggningen.',
  'enable-two-way-info':
    'Tvåfaktorsautentiseringen gör ditt användarkonto säkrare. Vid varje inloggning skickas en bekräftelsekod per sms till din telefon, och med koden bekräftar du inloggningen.',
  'verify-two-way-removal':
    'Du har fått en verifieringskod per sms till numret {{phone}}. Avaktivera tvåfaktorsautentiseringen genom att mata in koden.',
  'verify-two-way-activation':
    'Du har fått en verifieringskod per sms till numret {{phone}}. Aktivera tvåfaktorsautentiseringen genom att mata in en kod.',
  'quality-document': 'Kvalitetshöjande tjänster',
  'suitability-statement': 'Lämplighetsutlåtande',
  'no-statements': 'Inga utlåtanden',
};
