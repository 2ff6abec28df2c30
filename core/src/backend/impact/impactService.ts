import { api } from '@core/backend/api';
import { handleErrors } from '@core/http/handleErrors';
import type { ServiceResult } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';
import { type CustomerImpact, EmptyImpactResponse, type SdgHoldings } from './impact';

export async function getCustomerImpact(customerId: number): Promise<CustomerImpact> {
  try {
    return await api().impact.getCustomerImpact(await getIdentity(), customerId);
  } catch (error) {
    handleErrors(error, 'getCustomerImpact');
    return EmptyImpactResponse;
  }
}

export async function getCustomerSdgProducts(customerId: number): Promise<ServiceResult<SdgHoldings>> {
  try {
    return {
      success: true,
      response: await api().impact.getCustomerSdgProducts(await getIdentity(), customerId),
    };
  } catch (error) {
    handleErrors(error, 'getCustomerSdgs');
    return { success: false };
  }
}

export const impact = { getCustomerImpact, getCustomerSdgProducts };
