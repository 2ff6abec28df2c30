import { loadBasicInfo, loadForcedKnowledge } from '@core/backend/contract/contractService';
import { getOnboardingState } from '@core/backend/customer/customerService';
import {
  ROUTE_APP,
  ROUTE_PROFILE_TAB,
  ROUTE_QUESTIONS,
  ROUTE_SIGN_IN,
  ROUTE_TWO_FACTOR,
} from '@core/constants/AppRoutes';
import {
  ROUTE_CONTRACT_FORCE_START_CONSULTATIVE,
  ROUTE_CONTRACT_START_HALCYRA,
} from '@core/constants/ContractRoutes';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { ROUTE_QUESTION_AGE } from '@core/constants/QuestionRoutes';
import { wait } from '@core/helpers/wait';
import { NavigationService } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { isWeb } from '@core/platform/platformFlags';
import { getCredentials } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { userStore } from '@core/stores/userStore';

/** Prepares the questionnaire of a customer who has a login but no contract yet. */
async function prepareNewCustomer() {
  if (appStore.customer.phone) {
    await loadBasicInfo();
    await loadForcedKnowledge();
  }
  await getOnboardingState();
  if (!isWeb) questionStore.email = (await getCredentials()).email;
  questionStore.tupasDone = true;
}

/** The screen that a person sees first after signing in. */
export async function signInRoute(): Promise<PlainRoute> {
  if (appStore.isTwoFactor) return ROUTE_TWO_FACTOR;
  if (appStore.isNewCustomerWithoutContract) {
    await prepareNewCustomer();
    return ROUTE_APP;
  }
  if (appStore.isHalcyraCustomerWithoutContract && appStore.isPerson) {
    appStore.showContractBox = true;
    return ROUTE_CONTRACT_START_HALCYRA;
  }
  if (appStore.forceConsultativeConversion) return ROUTE_CONTRACT_FORCE_START_CONSULTATIVE;
  const route = appStore.routeAfterLogin ?? ROUTE_APP;
  appStore.routeAfterLogin = undefined;
  return route;
}

/** These lie in a tab's stack, which exists only once the tabs are mounted. */
const routesInsideTabs = [ROUTE_CONTRACT_START_HALCYRA, ROUTE_CONTRACT_FORCE_START_CONSULTATIVE] as const;

export async function navigateToApp() {
  const route = await signInRoute();
  // The root navigator registers the signed-in part when it is drawn next.
  await wait(0);
  // The session may have ended while a question was open: only a new form lets anybody in again.
  if (!userStore.loggedIn && route !== ROUTE_TWO_FACTOR) return NavigationService.reset(1, ROUTE_SIGN_IN);
  if (route === ROUTE_QUESTION_AGE) return NavigationService.navigate(ROUTE_QUESTIONS, { screen: route });
  const isInsideTabs = routesInsideTabs.some((inside) => inside === route);
  if (isInsideTabs) {
    NavigationService.navigate(ROUTE_APP, {
      screen: ROUTE_PROFILE_TAB,
      // Opened on top of the tab's first screen, it would be made anew half a second later.
      params: { state: { routes: [{ name: ROUTE_PROFILE }, { name: route }] } },
    });
  } else {
    NavigationService.navigate(route);
  }
}
