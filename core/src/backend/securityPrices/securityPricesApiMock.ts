import type { SecurityPricesApi } from './securityPricesApi';

export const cannedSecurityPrices = [
  { date: '2026-10-01T00:00:00', value: 101.2 },
  { date: '2026-11-02T00:00:00', value: 103.7 },
  { date: '2026-12-01T00:00:00', value: 102.9 },
];

export const securityPricesApiMock: SecurityPricesApi = {
  getSecurityPrices: async () => cannedSecurityPrices,
};
