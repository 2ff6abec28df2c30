/*
 * Provides the Swedish texts for the customer's own details and for creating the contract: the
 * contact form, the account number, the signing steps, and the messages for people who are already
 * known. The nested groups follow the parts of the process, while the existing-... messages sit at
 * the top level. Its shape is fixed by the Finnish object of the same name.
 */
import type * as finnish from '../../fi/questions/customerData';

/**
 * The two existing-... pairs cover different cases and must not be swapped. An existing customer
 * is told to log in and view their holdings; someone who merely has a username is told that
 * customer service will be in touch within days. In accountCreation, creating and confirming
 * describe work in progress, hence the trailing dots. The confirm-text wording makes confirming
 * the contract also an acceptance of its terms, so it has legal weight.
 */
export const customerData: typeof finnish.customerData = {
  onboardingCustomerForm: {
    header: 'Kunduppgifter',
    checkinfo: 'Kontrollera att dina uppgifter är korrekta och fyll i de uppgifter som saknas.',
    'marketing-allowance': 'Marknadsföringssamtycke',
    'marketing-allowance-yes':
      'Ja tack, jag tar gärna emot veckovisa marknadsöversikter och annan aktuell information om placering.',
  },
  customersForm: {
    'phone-info':
      'Vi samlar in telefonnummer för att kunna garantera en smidig kundservice. Du kan också bekräfta betalningar i nätbanken med hjälp av ditt telefonnummer.',
    'email-info': 'E-postadressen används för elektroniska underskrifter av avtal.',
    'address-info':
      'Adressuppgifterna uppdateras från befolkningsdatasystemet. Om det finns ett fel i din adress ska du först korrigera det i befolkningsdatasystemet. Om det inte går att korrigera felet där kan du kontakta Kovras kundservice.',
  },
  accountNumber: {
    title: 'Kontonummer',
    'give-account-number-title': 'Mata in ditt kontonummer',
    'account-description':
      'De medel som du löser in betalas till det här kontot. Kontot ska vara ditt personliga konto eller ett gemensamt konto i ditt namn i en depositionsbank som erbjuder betaltjänster (t.ex. Kovra, OP, Nordea, Danske).',
  },
  accountCreation: {
    'confirm-text':
      'Kontrollera avtalet och bekräfta det per sms. Efter att du bekräftat avtalet hittar du det under Mina uppgifter. När du bekräftar avtalet godkänner du samtidigt avtalsvillkoren.',
    'contract-details': 'Avtalsuppgifter',
    'check-contract': 'Kontrollera avtalet',
    'sign-contract': 'Underskrift',
    'creating-customership': 'En kundrelation skapas',
    'contract-signing': 'Underteckna avtalet',
    'confirm-sign-with-text-code':
      'Du har fått en bekräftelsekod per sms till numret {{phone}}. Underteckna avtalet genom att mata in koden.',
    creating: 'Ett avtal skapas utifrån dina svar ...',
    confirming: 'Kundrelationen bekräftas ...',
  },
  'existing-customer-title': 'Du är redan kund hos oss',
  'existing-customer-text':
    'Enligt dina identifikationsuppgifter är du redan kund hos oss. Du kan se dina innehav genom att logga in på applikationen med ditt användarnamn och lösenord.',
  'existing-authorization-title': 'Du har redan ett användarnamn',
  'existing-authorization-text':
    'Enligt dina identifikationsuppgifter har du redan ett användarnamn och lösenord till tjänsten. Vår kundservice kontaktar dig inom de närmaste dagarna angående din önskan om att bli kund i Kovra.',
};
