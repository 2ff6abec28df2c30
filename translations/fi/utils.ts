/**
 * Finnish messages on how long a discount lasts and why a campaign code is refused. One month has
 * its own text because Finnish inflects the noun differently after other numbers: months = 3 gives
 * "3 kuukautta", while a single month needs "kuukauden".
 */
export const utils = {
  'not-known': 'Ei tiedossa',
  'discount-one-month': 'Alennus on voimassa kuukauden',
  'discount-months': 'Alennus on voimassa {{months}} kuukautta',
  'discount-until': 'Alennus on voimassa {{day}} saakka',
  discount: 'Alennus on voimassa',
  'discount-expired': 'Alennus ei ole enää voimassa',
  'code-invalid': 'Kampanjakoodia ei ole olemassa',
  'out-of-codes': 'Kampanjakoodit loppuivat kesken',
  'can-not-use-code': 'Et voi käyttää tätä kampanjakoodia',
  'onboarding-only': 'Kampanjakoodi on vain uusille asiakkaille',
  'only-not-digi': 'Kampanjakoodi on vain asiakkaille, joilla on ETF- tai Vurovir-salkku',
  'discount-already-in-use': 'Sinulla on jo etu käytössä',
};
