import type { BasicContract } from './basicInfoRequest';

/** The answer to a contract request. An SMS code then signs the contract. */
export interface ContractCreation {
  smsConfirmationId: string | null;
  assetContractId?: number | string;
  basicInfoContractId?: number | string;
}

/** The contract stands whole inside the request; the back end reads its parts from both places. */
export const toBasicInfoRequest = (contract: BasicContract) => ({
  strategyIdentifier: contract.strategyIdentifier,
  basicInfo: contract,
  phoneNumber: contract.customer.phoneNumber,
  discountCode: contract.discountCode,
});
