/*
 * Serves three fixed prices, oldest first, for any security and period, with dates counted back
 * from module load.
 */
import { daysAgo } from '@core/backend/cannedDates';
import type { SecurityPricesApi } from './securityPricesApi';

export const cannedSecurityPrices = [
  { date: daysAgo(75), value: 101.2 },
  { date: daysAgo(40), value: 103.7 },
  { date: daysAgo(10), value: 102.9 },
];

export const securityPricesApiMock: SecurityPricesApi = {
  getSecurityPrices: async () => cannedSecurityPrices,
};
