/**
 * Finnish labels for moving around the app, in three independent groups: menu entries, screen
 * titles and the steps of a longer process. Keys and labels may differ, as with `impact`, which
 * shows the product name Vurovir.
 */
export const menu = {
  frontpage: 'Etusivu',
  portfolio: 'Omistukset',
  impact: 'Vurovir',
  reports: 'Raportit',
  information: 'Omat tiedot',
  faq: 'Usein kysytyt kysymykset',
  'monthly-calculator': 'Kuukausisäästölaskuri',
  'report-orders': 'Raporttitilaukset',
  'report-archive': 'Raporttiarkisto',
  logout: 'Kirjaudu ulos',
};

/**
 * 'to-login' is inflected to mean "to the login", so it doesn't work as a plain title.
 */
export const navigator = {
  test: 'Testaa',
  username: 'Kirjautumistunnus',
  'payment-info': 'Maksutiedot',
  'to-login': 'Kirjautumiseen',
  'expense-report': 'Kuluraportti',
};

/**
 * `finalize` reads "Valmis" (done): it marks the finished state, not an action to take.
 */
export const steps = {
  way: 'Tapa',
  sum: 'Summa',
  payment: 'Maksu',
  'due-date': 'Eräpäivä',
  confirmation: 'Vahvistus',
  finalize: 'Valmis',
  'customer-creation': 'Asiakkuuden luonti',
  'invest-plan': 'Sijoitussuunnitelma',
  'first-investment': 'Ensisijoitus',
};
