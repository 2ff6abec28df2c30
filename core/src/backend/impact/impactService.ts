/*
 * Reads impact data with the stored identity. Figures are always returned complete, while goal
 * holdings keep the result of withFlag, so their callers must handle a failure themselves.
 */
import { api } from '@core/backend/api';
import { withFlag } from '@core/backend/resultStyles';
import { withoutNulls } from '@core/http/lists';
import { getIdentity } from '@core/storage/secureItems';
import { type CustomerImpact, EmptyImpactResponse } from './impact';

/** Figures that cannot be read, or are missing, count as none. */
export async function getCustomerImpact(customerId: number): Promise<CustomerImpact> {
  const { response } = await withFlag('getCustomerImpact', async () =>
    api().impact.getCustomerImpact(await getIdentity(), customerId),
  );
  // The order matters: zeros first, then the reply over them. Nulls are removed beforehand, or a
  // null impactValue would replace the 0.
  return { ...EmptyImpactResponse, ...withoutNulls(response ?? {}) };
}

export const getCustomerSdgProducts = (customerId: number) =>
  withFlag('getCustomerSdgs', async () =>
    api().impact.getCustomerSdgProducts(await getIdentity(), customerId),
  );

export const impact = { getCustomerImpact, getCustomerSdgProducts };
