import { runInAction } from 'mobx';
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

/** What the app knows about a customer once their updated contract is signed. Another may be in view by then. */
export const recordSignature = (customerId: number) =>
  runInAction(() => {
    const today = formatDateDash(new Date());
    changeCustomerRecords(customerId, { basicContractSigned: today });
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
