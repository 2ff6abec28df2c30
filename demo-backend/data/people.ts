/*
 * Defines customers with special circumstances, keyed by id, for other data modules to refer to by
 * constant. The records are built once at load, so their relative dates don't move while the
 * process runs.
 */
import { cannedAccount } from '@core/backend/authentication/cannedCustomers';
import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import type { CustomerReply } from '@core/backend/customer/customer';

/**
 * The ids are strings because they serve as record keys; the customer records take them as
 * numbers.
 */
export const RENEWING_CUSTOMER_ID = '800201';
/**
 * The strategy table in plans.ts writes this id out as a literal, so a change here has to be made
 * there too.
 */
export const CONVERTING_CUSTOMER_ID = '800202';
export const BLOCKED_CUSTOMER_ID = '800203';
/**
 * These ids also seed the made-up series and transactions in portfolios.ts and transactions.ts;
 * changing one changes that person's figures.
 */
export const GUARDED_CUSTOMER_ID = '800204';

/** People to whom something particular applies. Only this back end has them, the app's own mock data don't. */
export const particularPeople: Readonly<Record<string, CustomerReply>> = {
  [RENEWING_CUSTOMER_ID]: cannedAccount({
    customerId: Number(RENEWING_CUSTOMER_ID),
    firstName: 'Raakel',
    lastName: 'Uusikari',
    emailAddress: 'raakel@kovra.example',
    basicContractSigned: daysAgo(340).slice(0, 10),
    phoneNumber: '',
    iban: null,
    age: 45,
  }),
  [CONVERTING_CUSTOMER_ID]: cannedAccount({
    customerId: Number(CONVERTING_CUSTOMER_ID),
    firstName: 'Konsta',
    lastName: 'Muutosaho',
    emailAddress: 'konsta@kovra.example',
    isDigiConversionAllowed: true,
    age: 39,
  }),
  [BLOCKED_CUSTOMER_ID]: cannedAccount({
    customerId: Number(BLOCKED_CUSTOMER_ID),
    firstName: 'Ester',
    lastName: 'Estola',
    emailAddress: 'ester@kovra.example',
    isBlocked: true,
    idValidity: daysFromNow(12),
    age: 63,
  }),
  [GUARDED_CUSTOMER_ID]: cannedAccount({
    customerId: Number(GUARDED_CUSTOMER_ID),
    firstName: 'Valto',
    lastName: 'Edunvaara',
    emailAddress: 'valto@kovra.example',
    incompetent: true,
    rules: { reportOrdersForbidden: true, hideIncomeReport: true },
    age: 88,
  }),
};
