/** The customer data form and the contract that follows it. */
export const customerData = {
  onboardingCustomerForm: {
    header: 'Asiakastiedot',
    checkinfo: 'Tarkista että tietosi ovat oikein ja täytä puuttuvat tiedot',
    'marketing-allowance': 'Markkinointisuostumus',
    'marketing-allowance-yes':
      'Kyllä kiitos, haluan vastaanottaa viikoittaisen markkinakatsauksen ja muuta ajankohtaista tietoa sijoittamisesta.',
  },
  customersForm: {
    'phone-info':
      'Keräämme puhelinnumeroita sujuvaa yhteydenpitoa varten. Pystyt myös vahvistamaan puhelinnumerollasi maksuja verkkopankissa.',
    'email-info': 'Sähköpostiosoitetta käytetään sopimuksien sähköisiin allekirjoituksiin.',
    'address-info':
      'Osoitetiedot päivittyvät meille väestötietojärjestelmästä. Jos osoitteessasi on virhe, korjaa se ensin väestötietojärjestelmään. Jos korjaaminen siellä ei onnistu, voit ottaa yhteyttä Kovran asiakaspalveluun.',
  },
  accountNumber: {
    title: 'Tilinumero',
    'give-account-number-title': 'Syötä tilinumerosi',
    'account-description':
      'Lunastamasi varat maksetaan tälle tilille. Tilin on oltava henkilökohtainen tilisi tai nimissäsi oleva yhteistili maksupalveluja tarjoavassa talletuspankissa (esim. Kovra, OP, Nordea, Danske).',
  },
  accountCreation: {
    'confirm-text':
      'Tarkista sopimus ja vahvista se tekstiviestillä. Sopimus löytyy vahvistamisen jälkeen Omat tiedot -sivulta. Vahvistamalla sopimuksen hyväksyt myös sopimusehdot.',
    'contract-details': 'Sopimuksen tiedot',
    'check-contract': 'Sopimuksen tarkistus',
    'sign-contract': 'Sopimuksen allekirjoitus',
    'creating-customership': 'Luodaan asiakkuutta',
    'contract-signing': 'Sopimuksen allekirjoittaminen',
    'confirm-sign-with-text-code':
      'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroon {{phone}}. Allekirjoita sopimus syöttämällä koodi.',
    creating: 'Luodaan sopimusta vastaustesi pohjalta...',
    confirming: 'Vahvistetaan asiakkuus...',
  },
  'existing-customer-title': 'Asiakkuus on jo olemassa',
  'existing-customer-text':
    'Tunnistautumistietojesi perusteella olet jo olemassa oleva asiakas. Näet omistuksesi kirjautumalla sovellukseen tunnuksillasi.',
  'existing-authorization-title': 'Tunnus on jo olemassa',
  'existing-authorization-text':
    'Tunnistautumistietojesi perusteella sinulla on jo tunnukset palveluun. Asiakaspalvelumme on sinuun yhteydessä asiakkuuden perustamiseen liittyen lähipäivinä.',
};
