import { runInAction } from 'mobx';
import type { Customer } from '@core/backend/authentication/customer';
import { formatDateDash } from '@core/helpers/formatDates';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';

/** The plan follows the answers, which the update may have changed. */
function updatePlan() {
  const { investmentProposal, impactShare } = questionStore;
  if (!investmentProposal) return void appStore.loadInvestmentProposalSaved();
  appStore.impactShare = impactShare;
  appStore.investmentProposalSaved = investmentProposal;
}

/** What the app knows about the customer once their updated contract is signed. */
export const recordSignature = () =>
  runInAction(() => {
    const today = formatDateDash(new Date());
    const { customerId } = questionStore.customer;
    const stamped = (customer?: Customer) =>
      customer?.customerId === customerId ? { ...customer, basicContractSigned: today } : customer;

    appStore.showContractForcekModal = false;
    appStore.showContractBox = false;
    appStore.forceContractUpdate = false;
    appStore.updateFeedCache = true;
    updatePlan();
    appStore.customerMaybe = stamped(appStore.customerMaybe);
    appStore.activeCustomerMaybe = stamped(appStore.activeCustomerMaybe);

    if (!appStore.isConsultativeWithoutContract) return;
    appStore.openConsultative = false;
    appStore.activeCustomerMaybe = {
      ...appStore.activeCustomer,
      consultativeContractSigned: today,
      isConsultative: true,
    };
  });
