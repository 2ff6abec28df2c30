/**
 * Holds Finnish wording for comparing portfolios, contract links, registration, the investment
 * plan and a number of single screens. It is plain data: the groups are exported separately and
 * joined under the same names in `appWording`. Text in double braces is replaced at lookup, and
 * `\n` inside a string is a line break that belongs to the layout, so a changed wording should
 * keep both.
 */
export const compareBox = {
  header: 'Sijoitusten uusi jakauma',
  currentportfolio: 'Nykysalkku',
  newportfolio: 'Uusi salkku',
  responsibleshares: 'Vastuulliset osakkeet',
};

/**
 * Lookups match the keys letter by letter, capitals included: `Impaktipricelink` starts with a
 * capital and `impaktitermslink` does not. A key changed here has to change wherever it is asked
 * for.
 */
export const contractLinks = {
  Impaktipricelink: 'Hinnasto',
  Impaktiinvestmentinformationlink: 'Sijoittajatiedote',
  impaktitermslink: 'Sopimusehdot',
  checkcontractbuttton: 'Tarkista sopimus',
  confirmbuttton: 'Vahvista',
};

/**
 * `createsmartusername` begins with the very sentence that `createsmartusername-short` consists
 * of, then adds that bank credentials also work if the password is forgotten. Both state a minimum
 * of 10 characters as plain text; nothing here enforces it, so a new limit means editing both
 * lines along with the check itself.
 */
export const registration = {
  onboardingregisterheader: 'Tunnuksen luonti',
  createusername: 'Luodaan sinulle tunnus, jolla voit kirjautua sisään',
  createsmartusername:
    'Keksi itsellesi hyvä, vähintään 10 merkkiä pitkä salasana. Jos salasana unohtuu voit aina kirjautua pankkitunnuksillasi!',
  acceptterms: 'Hyväksyn palvelun \nkäyttöehdot',
  'createsmartusername-short': 'Keksi itsellesi hyvä, vähintään 10 merkkiä pitkä salasana.',
};

/** Lines of the first investment plan. */
export const plan = {
  impactPortfolio: 'Vurovir-salkku\nTehokas ja päästöjä vähentävä salkku\n',
  etfPortfolio: 'ETF-salkku\nTehokas ja hajautettu salkku',
  emissionReduction: '{{value}} t\nkeskimääräinen CO₂\npäästövähennys',
  impactGoals: '{{value}} SDG\nYK:n kestävän kehityksen\ntavoitetta',
  etfGoals: '{{value}}\nYK:n kestävän kehityksen \ntavoitetta',
  comparison: 'Salkkujen vertailu',
  impact: 'IMPAKTI',
  moreQuestions: 'Jäikö sinua vielä mietityttämään joku asia?',
  forecast:
    '{{value}} euron alkusijoituksella sekä sijoittamalla {{value}} euroa kuukaudessa sinulla voisi esimerkiksi {{value}}-vuotiaana olla säästössä',
  co2PerYear: 'CO₂-päästövähennys vuodessa',
};

/** Lines that stand on one screen only. */
export const screens = {
  paymentsInFinland:
    'Onko sinulla nyt tai lähitulevaisuudessa säännöllistä kuukausittaista rahaliikennettä Kovrassa?',
  paymentsAbroad:
    'Säännöllisiin ulkomaanmaksuihin kuuluvat kaikki Suomen ulkopuoliset maksut korttimaksuja lukuun ottamatta.',
  capitalIncomeExamples: 'Esimerkiksi osingot, vuokratulot yms..',
  fallingPortfolio: 'Miten uskot reagoivasi jos 5 000 euron sijoitussalkkusi arvo tippuu 4 000 euroon?',
  riskSeeking:
    'Vastauksiesi perusteella tavoittelet riskiä, ja voit halutessasi hienosäätää riskitasoasi sinulle räätälöidyn vaihteluvälin puitteissa.',
  lawRequires: 'Laki vaatii, että selvitämme sinulta vielä seuraavat tiedot',
  contactCustomerService: 'Ota yhteyttä asiakaspalveluumme, joka on avoinna arkisin klo 8–18.',
  firstPlacement: 'Ensisijoitus',
  choosePaymentMethod: 'Valitse, miten haluat maksaa sijoituksesi.',
  bank: 'Kovra Pankki Oyj',
  copyBarcode: 'Kopioi virtuaalinen viivakoodi',
  newPassword: 'Uusi salasana',
  passwordChanged: 'Salasana vaihdettu!',
  reportArchive: 'Raporttiarkisto\nKuukausiraportit\nOma varallisuuus\nValitse kuukausi\nKuukausiraportti',
  contracts:
    'Sopimukset\n\nDigiasiakkaan rirorizazivsopimus\nDigiperustiedot\nDigi konsultatiivinen omaisuudenhoitosopimus',
  paymentSum: 'Kertasijoitus\nSijoitettava summa\nSumma\n\nPalaa\nJatkaa',
};
