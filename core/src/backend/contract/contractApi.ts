/*
 * Fetches a customer's contracts and order confirmations, with a mock beside it that has neither.
 * Both fulfil the same interface, so a caller works with either one unchanged.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { get } from '@core/http/http';
import { listOrNothing } from '@core/http/lists';
import { wait } from '@core/helpers/wait';
import { appStore } from '@core/stores/appStore';
import type { ContractOrderRecord, ContractRecord } from './contractRecord';

export interface ContractApi {
  contracts(identity: StoredIdentity, customerId: number): Promise<ContractRecord[]>;
  contractOrders(identity: StoredIdentity, customerId: number): Promise<ContractOrderRecord[]>;
}

export const contractApi: ContractApi = {
  // A customer without contracts may get an empty text instead of a list. `listOrNothing` turns
  // that into an empty list, so callers can filter it straight away.
  contracts: async ({ accessToken }, customerId) =>
    listOrNothing<ContractRecord>(await get(backendUrl`/Contracts/${customerId}`, accessToken)),

  // The language is read from the store at the time of the call, so a later change of language
  // affects only new requests.
  contractOrders: async ({ accessToken }, customerId) =>
    listOrNothing<ContractOrderRecord>(
      await get(
        backendUrl`/Contracts/${customerId}/orders?language=${appStore.currentLanguage}`,
        accessToken,
      ),
    ),
};

export const contractApiMock: ContractApi = {
  async contracts() {
    await wait(100);
    return [];
  },
  contractOrders: async () => [],
};
