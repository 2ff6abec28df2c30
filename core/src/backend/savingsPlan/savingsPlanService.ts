import { api } from '@core/backend/api';
import { handleErrors } from '@core/http/handleErrors';
import { getIdentity } from '@core/storage/secureItems';
import type { SavingsPlan } from './savingsPlan';

/** In this area a failure carries the caught error itself, not an error kind. */
export interface SavingsPlanResult<Response = undefined> {
  success: boolean;
  response?: Response;
  error?: unknown;
}

export async function getSavingsPlan(customerId: number): Promise<SavingsPlanResult<SavingsPlan>> {
  try {
    return {
      success: true,
      response: await api().savingsPlan.getSavingsPlan(await getIdentity(), customerId),
    };
  } catch (error) {
    handleErrors(error, 'getSavingsPlan');
    return { success: false, error };
  }
}

export async function createSavingsPlan(
  customerId: number,
  monthlyTarget: number,
): Promise<SavingsPlanResult<SavingsPlan>> {
  try {
    const response = await api().savingsPlan.createSavingsPlan(
      await getIdentity(),
      customerId,
      monthlyTarget,
    );
    return { success: true, response };
  } catch (error) {
    handleErrors(error, 'createSavingsPlan');
    return { success: false, error };
  }
}

export async function deleteSavingsPlan(customerId: number): Promise<SavingsPlanResult> {
  try {
    await api().savingsPlan.deleteSavingsPlan(await getIdentity(), customerId);
    return { success: true };
  } catch (error) {
    handleErrors(error, 'deleteSavingsPlan');
    return { success: false, error };
  }
}
