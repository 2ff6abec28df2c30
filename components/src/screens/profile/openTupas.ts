import { type BankFlow, visitBank } from '@core/bank/bankVisit';
import {
  ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER_DONE,
  ROUTE_PROFILE_CHANGE_PHONE_DONE,
  ROUTE_PROFILE_CHANGE_PHONE_ERROR,
} from '@core/constants/ProfileRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { changeCustomerRecords } from '@core/stores/customerRecords';

interface IdentifiedChange {
  flow: BankFlow;
  /** The bank's page for this change. */
  address: string;
  doneRoute: PlainRoute;
  /** Takes the new value over. The back end has done so already. */
  onSuccess: () => void;
}

/** Has the customer identified by their bank, which confirms a change. */
async function openTupas({ flow, address, doneRoute, onSuccess }: IdentifiedChange) {
  const fail = () => NavigationService.navigate(ROUTE_PROFILE_CHANGE_PHONE_ERROR);
  try {
    await visitBank(flow, address, (values) => {
      // Whoever has closed the bank's page finds the form as they left it.
      if (!values) return;
      if (values.result === 'error') return fail();
      onSuccess();
      NavigationService.navigate(doneRoute);
    });
  } catch {
    fail();
  }
}

export function openPhoneTupas(address: string, phone: string) {
  const { customerId } = appStore;
  return openTupas({
    flow: 'phone',
    address,
    doneRoute: ROUTE_PROFILE_CHANGE_PHONE_DONE,
    onSuccess: () => changeCustomerRecords(customerId, { phone }),
  });
}

export function openAccountNumberTupas(address: string, bankAccountNumber: string) {
  const { customerId } = appStore;
  return openTupas({
    flow: 'account',
    address,
    doneRoute: ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER_DONE,
    onSuccess: () => changeCustomerRecords(customerId, { bankAccountNumber }),
  });
}
