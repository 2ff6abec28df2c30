/**
 * Finnish texts for a monthly savings goal and the projected value of the portfolio. The two
 * projection texts take differently named placeholders: with {{year}} as 10, 'after-n-years' reads
 * "10 v päästä", while 'your-portfolio-value-n-years' needs {{years}}.
 */
export const savingsPlan = {
  'set-goal-start-saving': 'Aseta tavoite ja aloita säästäminen',
  'stop-monthly-saving': 'Lopeta kuukausisäästäminen',
  'your-portfolio-value-now': 'Salkkusi arvo nyt',
  'saved-total': 'Säästetty yhteensä',
  'profit-total': 'Tuotto yhteensä',
  'portfolio-value-now': 'Salkun arvo nyt',
  'monthly-saving-goal': 'Kuukausisäästötavoite',
  'monthly-saving-info':
    'Kuukausisäästötavoitteen avulla on helppo suunnitella, miten salkkusi arvo voisi kehittyä ajan myötä. Tutkimusten mukaan suomalaiset sijoittavat keskimäärin 300 € kuukaudessa.',
  'last-invests': 'Viimeiset sijoitukset',
  now: 'Nyt',
  'after-n-years': '{{year}} v päästä',
  'your-portfolio-value-n-years': 'Salkkusi arvo {{years}} v päästä',
};

/**
 * A bare string, not a group of keys; the namespaces object exposes it as
 * 'monthly-saving-contract'.
 */
export const monthlySavingContract = 'Kuukausisäästösopimus';
