/*
 * Picks the screen that an investing or withdrawing flow opens with, and keeps the flow's mode in
 * `appStore`. The two start functions write that mode; the route functions navigate nowhere, they
 * read the store and return a route name. Their checks run in a fixed order and the first one that
 * applies decides. `paymentStartRoute` and `withdrawalNotAllowed` read `investmentMode`, so a
 * start function has to run before them, or the mode of an earlier flow decides.
 */
import type { AssetClass } from '@core/backend/reports/portfolio';
import { getConfig } from '@core/config/config';
import { ROUTE_CONTRACT_START, ROUTE_CONTRACT_START_CONSULTATIVE } from '@core/constants/ContractRoutes';
import { ROUTE_FUNDS_INTRO } from '@core/constants/FundRoutes';
import { ROUTE_IDENTITY_CARD_PHOTO_ID } from '@core/constants/IdentityCardRoutes';
import {
  ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL,
  ROUTE_PORTFOLIO_EXISTING_ORDER,
  ROUTE_PORTFOLIO_INVEST_SELECT_CONTRACT,
  ROUTE_PORTFOLIO_PAYMENT_BANK,
  ROUTE_PORTFOLIO_PAYMENT_RECURRING,
  ROUTE_PORTFOLIO_PAYMENT_SELECT,
  ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL,
  ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_LIST,
  ROUTE_PORTFOLIO_WITHDRAW_SELECT_CONTRACT,
} from '@core/constants/PortfolioRoutes';
import { isWeb } from '@core/platform/platformFlags';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import type { PlainRoute } from './routeParams';

/** Sets the mode in which an investing flow runs. */
export function startInvest() {
  if (appStore.isConsultative) {
    appStore.investmentMode = 'fund';
    if (appStore.isConsultativeWithoutContract) appStore.contractNextScreen = ROUTE_FUNDS_INTRO;
  } else {
    appStore.investmentMode = 'digi';
  }
  // With an updated identity card `questionMode` keeps whatever value it had.
  if (!appStore.identityCardUpdated) questionStore.questionMode = 'contract';
}

/** The first screen of an investing flow: whatever is missing comes first. */
export function investStartRoute(): PlainRoute {
  // Expired info does not stop a customer without the consultative contract here: `fundIntroRoute`
  // sends them to that contract's start.
  if (appStore.basicInfoExpired && !appStore.isConsultativeWithoutContract) return ROUTE_CONTRACT_START;
  if (!appStore.identityCardUpdated) return ROUTE_IDENTITY_CARD_PHOTO_ID;
  if (appStore.isDigiAndConsultative) return ROUTE_PORTFOLIO_INVEST_SELECT_CONTRACT;
  return investStartRouteForContract(appStore.isConsultative);
}

/**
 * The argument decides, not the store's flag, so one of two contracts can be asked for by name.
 */
export const investStartRouteForContract = (isConsultative: boolean) =>
  isConsultative ? fundIntroRoute() : paymentStartRoute();

export function fundIntroRoute(): PlainRoute {
  // Comes before the expiry check: when both hold, the consultative start wins.
  if (appStore.isConsultativeWithoutContract) return ROUTE_CONTRACT_START_CONSULTATIVE;
  return appStore.basicInfoExpired ? ROUTE_CONTRACT_START : ROUTE_FUNDS_INTRO;
}

/**
 * Any other payment type finds `undefined` here, which the value type admits, so the lookup needs
 * a fallback.
 */
const fundPaymentRoutes: Readonly<Record<string, PlainRoute | undefined>> = {
  recurring: ROUTE_PORTFOLIO_PAYMENT_RECURRING,
  onetime: ROUTE_PORTFOLIO_PAYMENT_BANK,
};

export function paymentStartRoute(): PlainRoute {
  // Checked again because `investStartRouteForContract(false)` leads here without passing
  // `investStartRoute`.
  if (!appStore.identityCardUpdated) return ROUTE_IDENTITY_CARD_PHOTO_ID;
  // Mode "fund" with "onetime" gives the bank screen; mode "digi" with "onetime" gives the
  // selection.
  const fundRoute = appStore.investmentMode === 'fund' ? fundPaymentRoutes[appStore.paymentType] : undefined;
  return fundRoute ?? ROUTE_PORTFOLIO_PAYMENT_SELECT;
}

export function startWithdraw() {
  appStore.investmentMode = appStore.isConsultative ? 'withdrawfund' : 'withdraw';
}

export const getWithdrawalRoute = () =>
  appStore.isDigiAndConsultative
    ? ROUTE_PORTFOLIO_WITHDRAW_SELECT_CONTRACT
    : getWithdrawalRouteContract(appStore.isConsultative);

export function getWithdrawalRouteContract(isConsultative: boolean): PlainRoute {
  // Both conditions count: a missing consultative contract does not hold up a withdrawal from the
  // other one.
  if (isConsultative && appStore.isConsultativeWithoutContract) return ROUTE_CONTRACT_START_CONSULTATIVE;
  if (appStore.basicInfoExpired) return ROUTE_CONTRACT_START;
  if (!appStore.identityCardUpdated) return ROUTE_IDENTITY_CARD_PHOTO_ID;
  if (isConsultative) return ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_LIST;
  return withdrawalNotAllowed() ? ROUTE_PORTFOLIO_EXISTING_ORDER : ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL;
}

/** A pending withdrawal blocks another one from the managed portfolio. */
export function withdrawalNotAllowed(): boolean {
  if (appStore.investmentMode === 'withdrawfund') return false;
  // Test mode lifts only the block by `withdrawAll`; a confirmed new withdrawal blocks there too.
  return appStore.newWithdrawalConfirmed > 0 || (appStore.withdrawAll && !getConfig().testMode);
}

/**
 * Calls no React hook, so it also works outside a component.
 */
export const useAssetClassDetailRoute = ({ name }: Pick<AssetClass, 'name'>) =>
  ({
    routeName: ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL,
    params: { assetClass: name },
  }) as const;

export const useAdvancedPortfolio = () => isWeb && !appStore.isPureDigiCustomer;
