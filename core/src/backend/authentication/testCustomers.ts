/** The customer whose canned data stand in where there are none for an id. */
export const TEST_CUSTOMER_ID = 125849;

/**
 * The first entry repeats the number of `TEST_CUSTOMER_ID` by hand, so the two have to be changed
 * together. The Finnish descriptions tell what is in each portfolio, down to the empty one of a
 * new customer, 1078286.
 */
export const TEST_CUSTOMERS: readonly { customerId: number; description: string }[] = [
  { customerId: 125849, description: 'Maltillinen salkku, vain suoria osakkeita ja korkoja' },
  { customerId: 492967, description: 'Yksi salkku, jossa on eri tuotteita' },
  { customerId: 613745, description: 'Yksi salkku, jossa on useita rahastoja' },
  { customerId: 647123, description: 'Yksi salkku, jossa on yksi osake' },
  { customerId: 518258, description: 'Yksi salkku, jossa on yksi rahasto' },
  { customerId: 100248, description: 'Yksi salkku, jossa on vain pääomarahastoja' },
  { customerId: 614297, description: 'Fellow Finance -omistus ja Vantrel-rahasto' },
  { customerId: 1078286, description: 'Uusi asiakas, tyhjä salkku' },
];
