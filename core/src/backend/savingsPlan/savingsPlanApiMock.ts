/*
 * Answers after 100 ms with the same canned plan, whatever customer or target is given; deleting
 * changes nothing.
 */
import { wait } from '@core/helpers/wait';
import { cannedSavingsPlan } from './cannedSavingsPlan';
import type { SavingsPlanApi } from './savingsPlanApi';

async function answer() {
  await wait(100);
  return cannedSavingsPlan;
}

export const savingsPlanApiMock: SavingsPlanApi = {
  getSavingsPlan: answer,
  createSavingsPlan: answer,
  deleteSavingsPlan: () => wait(100),
};
