import { useConfirmedOperation } from '@components/screens/sms/confirmedOperation';
import {
  createContract,
  getContractDocument,
  getMultipleContracts,
  updateContract,
  updateStrategy,
} from '@core/backend/contract/contractService';
import { useReply } from '@core/loading/useReply';

type ContractRequest = typeof createContract;
type Contract = NonNullable<Awaited<ReturnType<ContractRequest>>['response']>;

/** The address of what the customer is about to sign. */
async function contractAddress({ assetContractId, basicInfoContractId }: Partial<Contract>) {
  const ids = [assetContractId, basicInfoContractId].filter((id) => id !== undefined && id !== null);
  if (ids.length === 0) throw new Error('The contract has no document.');
  const { response } = await (ids.length > 1 ? getMultipleContracts(ids) : getContractDocument(ids[0]));
  if (response === undefined) throw new Error('The contract cannot be opened.');
  return response;
}

/** Has a contract drawn up when the view opens and on each `retry`, and finds the document to review. */
function useContract(request: ContractRequest) {
  const contract = useConfirmedOperation(request);
  const { smsConfirmationId } = contract.reply ?? {};
  const document = useReply(smsConfirmationId, () => contractAddress(contract.reply ?? {}));
  return {
    url: document.reply,
    error: contract.error || document.error,
    retry: contract.retry,
    /** Call it before the signing step, which then signs this contract. */
    takeUp: contract.takeUp,
  };
}

export const useCreateContract = () => useContract(createContract);
export const useUpdateContract = () => useContract(updateContract);
export const useUpdateStrategy = () => useContract(updateStrategy);
