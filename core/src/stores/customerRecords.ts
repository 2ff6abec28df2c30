import { runInAction } from 'mobx';
import type { Customer } from '@core/backend/customer/customer';
import { appStore } from './appStore';
import { questionStore } from './questionStore';

type RecordChange = Partial<
  Pick<
    Customer,
    | 'email'
    | 'phone'
    | 'address'
    | 'bankAccountNumber'
    | 'basicContractSigned'
    | 'consultativeContractSigned'
    | 'isConsultative'
  >
>;

/**
 * Takes over what a customer has just changed or signed, in every record of that customer. The one in view may be another by now,
 * and the signed-in person may have acted for somebody else.
 */
export function changeCustomerRecords(customerId: number, change: RecordChange) {
  const changed = (customer?: Customer, news = change) =>
    customer?.customerId === customerId ? { ...customer, ...news } : customer;
  runInAction(() => {
    appStore.activeCustomerMaybe = changed(appStore.activeCustomerMaybe);
    appStore.customerMaybe = changed(appStore.customerMaybe);
    // The questionnaire asks for all else by itself. The phone number it only shows.
    const { phone } = change;
    if (phone) questionStore.customerMaybe = changed(questionStore.customerMaybe, { phone });
  });
}
