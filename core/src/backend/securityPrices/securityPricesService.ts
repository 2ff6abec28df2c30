import { api } from '@core/backend/api';
import { handleErrors } from '@core/http/handleErrors';
import type { ServiceResult } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';

/** Raises its failures again: its caller tells a cancelled request from a failed one. */
export async function getSecurityPrices(
  securityId: string,
  startDate: string,
  endDate: string,
): Promise<ServiceResult<unknown>> {
  const identity = await getIdentity();
  try {
    const response = await api().securityPrices.getSecurityPrices(identity, securityId, startDate, endDate);
    return { success: true, response };
  } catch (error) {
    handleErrors(error, 'getSecurityPrices');
    throw error;
  }
}
