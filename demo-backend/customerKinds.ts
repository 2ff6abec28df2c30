export const LARGE_CUSTOMER_ID = '518258';
const NEW_CUSTOMER_ID = '1078286';
const FIRST_ONBOARDED_ID = 2_000_000;

export const onboardedCustomerId = (index: number) => String(FIRST_ONBOARDED_ID + index);

/** Customers who have only just come: no holdings, no orders, no documents. */
export const hasNothing = (customerId: string) =>
  customerId === NEW_CUSTOMER_ID || Number(customerId) >= FIRST_ONBOARDED_ID;
