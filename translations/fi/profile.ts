/**
 * Finnish texts for the user's own details: the nested sections label groups of settings, and the
 * flat keys after them serve the flows for changing or confirming something. How a change is
 * confirmed depends on what changes: account and phone numbers take bank identification, the
 * username an SMS code. Turning off two-factor login affects signing in alone; updates and
 * withdrawals are still confirmed by text message, and the wording must keep saying so. Both
 * two-way verification texts need {{phone}}, whereas 'username-change-verification' names no
 * number. In 'portfolio-payment' the hyphen is part of the text, so {{portfolio}} as "ETF" gives
 * "ETF-salkun maksutiedot".
 */
export const profile = {
  settingsSection: {
    title: 'Sovelluksen asetukset',
    'remove-two-factor': 'Poista kaksoisvarmenne käytöstä',
    'add-two-factor': 'Ota kaksoisvarmenne käyttöön',
    'change-password': 'Vaihda salasana',
    'use-face-id': 'Käytä kasvotunnistusta',
    'use-fingerprint': 'Käytä sormenjälkitunnistusta',
    'change-language': 'Vaihda sovelluksen kieli',
    'change-password-info': 'Tarkista tiedot, luo uusi käyttäjätunnus ja salasana',
  },
  contactSection: {
    title: 'Yhteystiedot',
  },
  customerServiceSection: {
    contact: 'Ota yhteyttä',
    customerService: 'Asiakaspalvelu',
    call: 'Soita',
    message: 'Viesti',
  },
  helpSection: {
    'need-help': 'Tarvitsetko apua?',
  },
  accountManagerSection: {
    banker: 'Pankkiiri',
  },
  investmentSection: {
    'invest-plan': 'Sijoitussuunnitelma',
    'create-invest-portfolio': 'Avaa rahastosalkku',
    'fund-monthly-saving': 'Rahastokuukausisäästö',
    'monthly-saving': 'Kuukausisäästö',
    'change-etf': 'Vaihda ETF-salkkuun',
    'campaign-code': 'Syötä kampanjakoodi',
    'change-impact': 'Vaihda Vurovir-salkkuun',
    investing: 'Sijoittaminen',
  },
  contractSection: {
    'update-contract': 'Päivitä sopimuksen perustiedot',
    'update-id': 'Päivitä henkilöllisyystodistus',
    'update-bankno': 'Vaihda tilinumero',
    etf: 'ETF',
    'portfolio-payment': '{{portfolio}}-salkun maksutiedot',
    'fund-portfolio-payment': 'Rahastosalkun maksutiedot',
    'service-end': 'Palveluiden lopetus',
    'update-kyc': 'Päivitä asiakastietosi (KYC)',
  },
  appInfoSection: {
    announcements: 'Tiedotteet',
    documents: 'Dokumentit',
    opinions: 'Lausunnot',
  },
  'distance-bulletin': 'Etämyyntitiedote',
  'account-number-updated': 'Kiitos, tilinumero päivitetty!',
  'proceed-to-login': 'Jatka tunnistautumiseen',
  'new-account-number': 'Uusi tilinumero',
  'account-number-change-info': 'Tilinumeron vaihto vahvistetaan pankki-tunnistautumisella.',
  'current-account-number': 'Nykyinen tilinumero',
  'current-password': 'Nykyinen salasana',
  'phone-changed': 'Kiitos, puhelinnumero päivitetty!',
  'change-phonenumber': 'Vaihda puhelinnumero',
  'phonenumber-change-info': 'Puhelinnumeron vaihtaminen vahvistetaan pankki-tunnistuksella',
  'current-phone': 'Nykyinen puhelinnumero:',
  'login-updated': 'Kiitos, tunnus päivitetty!',
  'change-username': 'Vaihda kirjautumistunnus',
  'change-username-confirmation-info':
    'Tunnuksen muutos vahvistetaan sms-koodilla. Tunnus pitää olla toimiva sähköposti. Sama sähköposti päivittyy yhteystietoihin.',
  'username-verification': 'Vahvista tunnuksen muutos',
  'username-change-verification':
    'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroosi. Vahvista tietojen päivitys syöttämällä koodi.',
  'change-customer': 'Vaihda asiakasta',
  'campaign-code-claimed': 'Kampanjakoodi lunastettu!',
  'discount-code-usage-info': 'Syötä kampanjakoodi ja lunasta etusi.',
  'account-removal-text-1':
    'Voit päättää omaisuudenhoitosopimuksen tai lopettaa koko asiakkuutesi ottamalla yhteyttä asiakaspalveluumme. Asiakaspalvelu käsittelee pyyntösi ja lähettää asiakirjat sähköisesti allekirjoitettaviksi.',
  'account-removal-text-2':
    'Tarkista, että omissa tiedoissasi on voimassa oleva henkilöllisyystodistus ja se tilinumero, jolle varat siirretään. Jos perustietosi ovat vanhentuneet, päivitä ne ennen varojen siirtämistä.',
  'investment-proposal': 'Varasi pyritään sijoittamaan seuraavan jakauman mukaisesti.',
  'investment-proposal-info':
    'Suunnitelma perustuu antamiisi vastauksiin. Voit vaikuttaa jakaumaan päivittämällä sopimuksesi perustiedot.',
  'remove-two-way-authentication': 'Poista kaksoisvarmenne',
  'remove-two-way-info': 'Poistamalla kaksoisvarmenteen voit kirjautua palveluun pelkällä salasanalla.',
  'remove-two-way-info-2':
    'Asetus ei vaikuta tietojen päivitysten ja lunastusten vahvistamiseen tekstiviestillä. Turvallisuussyistä vahvistus pyydetään aina.',
  'two-way-authentication': 'Kaksoisvarmenne',
  'two-way-enabled':
    'Kaksoisvarmenne on otettu käyttöön. Seuraavan kerran kirjautuessassi palvelu pyytää tekstiviestikoodin kirjautumisen yhteydessä.',
  'two-way-disabled':
    'Kaksoisvarmenne on otettu pois käytöstä. Palvelu ei kysy enää tekstiviestikoodia kirjautumisen yhteydessä.',
  'enable-two-way-info':
    'Kaksoisvarmenne parantaa käyttäjätilisi turvallisuutta. Jokaisen kirjautumisen yhteydessä puhelimeesi lähetetään tekstiviestillä varmistuskoodi, jolla vahvistat kirjautumisen.',
  'verify-two-way-removal':
    'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroon {{phone}}. Poista kaksoisvarmenne käytöstä syöttämällä koodi.',
  'verify-two-way-activation':
    'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroon {{phone}}. Ota kaksoisvarmenne käyttöön syöttämällä koodi.',
  'quality-document': 'Laadunparannuspalvelut',
  'suitability-statement': 'Soveltuvuuslausunto',
  'no-statements': 'Ei lausuntoja',
};
