import { api } from '@core/backend/api';
import { rethrowing } from '@core/backend/resultStyles';
import { succeeded } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';

/** Raises its failures again: its caller tells a cancelled request from a failed one. */
export const getSecurityPrices = (securityId: string, startDate: string, endDate: string) =>
  rethrowing('getSecurityPrices', async () =>
    succeeded(
      await api().securityPrices.getSecurityPrices(await getIdentity(), securityId, startDate, endDate),
    ),
  );
