/*
 * Runs the savings plan requests with the stored identity and returns failures as results holding
 * the caught error. The identity is read inside the wrapped call, so a failure there is returned
 * in the same way.
 */
import { api } from '@core/backend/api';
import { withRawError } from '@core/backend/resultStyles';
import { getIdentity } from '@core/storage/secureItems';

export const getSavingsPlan = (customerId: number) =>
  withRawError('getSavingsPlan', async () =>
    api().savingsPlan.getSavingsPlan(await getIdentity(), customerId),
  );

export const createSavingsPlan = (customerId: number, monthlyTarget: number) =>
  withRawError('createSavingsPlan', async () =>
    api().savingsPlan.createSavingsPlan(await getIdentity(), customerId, monthlyTarget),
  );

export const deleteSavingsPlan = (customerId: number) =>
  withRawError('deleteSavingsPlan', async () => {
    // Awaited without being returned, so a success carries no response.
    await api().savingsPlan.deleteSavingsPlan(await getIdentity(), customerId);
  });
