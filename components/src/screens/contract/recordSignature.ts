import { runInAction } from 'mobx';
import type { Customer } from '@core/backend/customer/customer';
import { formatDateDash } from '@core/helpers/formatDates';
import { appStore } from '@core/stores/appStore';
import { changeCustomerRecords } from '@core/stores/customerRecords';
import { questionStore } from '@core/stores/questionStore';

/** The plan follows the answers, which the update may have changed. */
function updatePlan() {
  const { investmentProposal, impactShare } = questionStore;
  if (!investmentProposal) return void appStore.loadInvestmentProposalSaved();
  appStore.impactShare = impactShare;
  appStore.investmentProposalSaved = investmentProposal;
}

type SignedRecord = Pick<Customer, 'customerId' | 'phone' | 'address' | 'bankAccountNumber'>;

/**
 * What the app knows about a customer once their updated contract is signed, with the record that was sent. Another may
 * be in view by then. The e-mail address stays: the app shows the one to sign in with.
 */
export const recordSignature = ({ customerId, phone, address, bankAccountNumber }: SignedRecord) =>
  runInAction(() => {
    const today = formatDateDash(new Date());
    changeCustomerRecords(customerId, { basicContractSigned: today, phone, address, bankAccountNumber });
    if (appStore.customerId !== customerId) return;

    appStore.showContractForcekModal = false;
    appStore.showContractBox = false;
    appStore.forceContractUpdate = false;
    appStore.updateFeedCache = true;
    updatePlan();

    if (!appStore.isConsultativeWithoutContract) return;
    appStore.openConsultative = false;
    changeCustomerRecords(customerId, { consultativeContractSigned: today, isConsultative: true });
  });
