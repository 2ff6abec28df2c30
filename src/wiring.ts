import { onModalHidden } from '@components/kit/hiddenModal';
import { PhaseStore } from '@components/kit/phaseStore';
import { api } from '@core/backend/api';
import { refreshAccessToken } from '@core/backend/authentication/tokenRenewal';
import {
  getCustomer,
  getInvestmentProposalSaved,
  postCustomerView,
  saveLanguage,
} from '@core/backend/customer/customerService';
import {
  customerFundRecommendations,
  getCustomerFunds,
  getOpenOrders,
} from '@core/backend/funds/fundService';
import { getCustomerImpact, getCustomerSdgProducts } from '@core/backend/impact/impactService';
import { getOrders } from '@core/backend/orders/ordersService';
import {
  getCustomerPortfolio,
  getCustomerPortfolioList,
  getReportingPortfolioList,
  getYieldHistory,
} from '@core/backend/reports/reportsService';
import { getSavingsPlan } from '@core/backend/savingsPlan/savingsPlanService';
import { connectTokenRenewal } from '@core/http/http';
import { connectLanguageSaving } from '@core/language/language';
import { questionPhase, questionPhaseCount } from '@core/questionnaire/questionRouting';
import { appStore } from '@core/stores/appStore';

/** Joins what may not import each other. Runs once, before the first render and before any test that needs it. */
export function wire() {
  onModalHidden(appStore.checkMultipleModals);
  PhaseStore.connect({ questionPhase, questionPhaseCount });
  connectTokenRenewal(refreshAccessToken);
  connectLanguageSaving(saveLanguage);
  appStore.connect({
    getCustomer,
    getInvestmentProposalSaved,
    postCustomerView,
    getCustomerFunds,
    customerFundRecommendations,
    getOpenOrders,
    getCustomerImpact,
    getCustomerSdgProducts,
    getOrders,
    getCustomerPortfolio,
    getCustomerPortfolioList,
    getReportingPortfolioList,
    getYieldHistory,
    getSavingsPlan,
    maintenance: () => api().versionApi.maintenance(),
  });
}
