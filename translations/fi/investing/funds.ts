/**
 * Gives the Finnish labels for funds, their fees, charts and investment styles. This first export
 * is a bare string, unlike the objects below it, so it has no keys to look up.
 */
export const funds = 'Rahastot';

/**
 * The four fee names also stand in capitals in the `fees` text of sharedWords.ts, so a change of
 * wording has to be made in both places.
 */
export const fund = {
  'distribution-title': 'Omaisuuslajit',
  'fee-title': 'Palkkiot ja kulut',
  managementfee: 'Hallinnointipalkkio',
  performancefee: 'Tuottopalkkio',
  subscriptionfee: 'Merkintäpalkkio',
  redemptionfee: 'Lunastuspalkkio',
  'fee-description': 'Lue miten lunastuspalkkio määräytyy rahastoesitteestä',
  'managers-title': 'Salkunhoitajat',
  cash: 'Rahaliikenne',
  markable: 'Merkittävissä',
  next: 'Seuraava merkintä',
};

/**
 * Both headings are also typed out as lines of the fund page texts in mixedAndBondFunds.ts, which
 * don't read them from here.
 */
export const fundChart = {
  'value-title': 'Arvonkehitys',
  'historic-title': 'Historialliset tuotot',
};

/** Shown in place of the funds while the customer's fund portfolio is being handled. */
export const fundsSection = {
  'blocked-customer-title': 'Salkkuasi käsitellään',
  'blocked-customer-text':
    'Rahastosalkkusi on käsiteltävänä. Ilmoitamme heti, kun voit tehdä rahastotoimeksiantoja.',
};

/**
 * A style's key gives its label, and the same key with '-desc' gives its description: `growth`
 * pairs with 'growth-desc'. Four styles have no description: 'diversified-alternate',
 * 'diversified-interest', `diversified` and 'real-estate'. Code that builds the second key from
 * the first must allow for that.
 */
export const investmentStyle = {
  'diversified-equity': 'Hajautetut osakesijoitukset',
  value: 'Arvosijoittaminen',
  dividend: 'Osinkosijoittaminen',
  growth: 'Kasvu- ja pienyhtiösijoittaminen',
  interest: 'Lyhyet korkosijoitukset',
  company: 'Yrityslainasijoitukset',
  combined: 'Yhdistelmäratkaisut',
  'diversified-alternate': 'Hajautetut vaihtoehtoiset sijoitukset',
  'diversified-interest': 'Hajautetut korkosijoitukset',
  diversified: 'Hajautetut sijoitukset',
  'real-estate': 'Kiinteistösijoitukset',
  'value-desc':
    'Arvosijoittaminen perustuu siihen, että osakkeen tai yrityksen hinta ja arvo ovat kaksi eri asiaa. Salkunhoitajamme etsivät arvorahastoihimme parhaita arvoyhtiöitä Suomesta, Skandinaviasta ja saksankielisestä Euroopasta.',
  'dividend-desc': 'Sijoitusrahasto vakaata kassavirtaa arvostavalle.',
  'growth-desc':
    'Pienet ja keskisuuret yhtiöt tarjoavat huomattavaa arvonnousupotentiaalia kasvaessaan onnistuneesti tai esimerkiksi yrityskaupan kautta.',
  'diversified-equity-desc':
    'Hajautettujen sijoitusten painotuksia muokkaamme aktiivisesti maantieteen lisäksi toimialojen, yhtiökoon ja eri teemojen suhteen.',
  'interest-desc': 'Lyhyet korkosijoitukset tarjoavat tasaista tuottoa, vakautta ja likvidiyttä.',
  'company-desc':
    'Yrityslainasijoitukset tarjoavat tavallisesti korkeampaa tuottoa verrattuna lyhyisiin korkosijoituksiin.',
  'combined-desc':
    'Yhdistelmäratkaisuissa lähtökohtamme on, että sijoitukset hajautetaan sekä maantieteellisesti että yli omaisuuslajien.',
};
