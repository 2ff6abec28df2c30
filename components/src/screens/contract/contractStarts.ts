import { ROUTE_FUNDS_INTRO } from '@core/constants/FundRoutes';
import type { TextKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';

export type ContractStartType = 'default' | 'consultative' | 'forceconsultative' | 'openconsultative';

interface ContractStart {
  title: TextKey;
  text: TextKey;
  instructions: readonly TextKey[];
}

const profileCompleting: ContractStart = {
  title: 'investProfileCompleting.title',
  text: 'investProfileCompleting.description',
  instructions: [
    'investProfileCompleting.instruction-1',
    'investProfileCompleting.instruction-2',
    'investProfileCompleting.instruction-3',
  ],
};

/** What an update of the contract begins with, by its occasion. */
export const contractStarts: Readonly<Record<ContractStartType, ContractStart>> = {
  default: { title: 'updateBasicInfo.title', text: 'updateBasicInfo.update-reason-1', instructions: [] },
  consultative: profileCompleting,
  forceconsultative: profileCompleting,
  openconsultative: {
    title: 'openConsultative.title',
    text: 'openConsultative.description',
    instructions: ['openConsultative.instruction-1', 'openConsultative.instruction-2'],
  },
};

/** Decides where the flow leads once the contract is signed. An advisory contract leaves that to whoever asked for it. */
export function beginContractUpdate(type: ContractStartType) {
  appStore.openConsultative = type === 'openconsultative';
  if (type === 'default') appStore.investmentMode = 'default';
  if (type !== 'openconsultative') return;
  appStore.investmentMode = 'fund';
  appStore.contractNextScreen = ROUTE_FUNDS_INTRO;
}
