/*
 * Works out values from the app store's state without writing to it: contract status, CO2 figures,
 * cash, the current strategy and the portfolio as shown. The estimate builds on the actualized
 * figure, which it reads from the store and not from the function here. Without a portfolio the
 * functions that need one still answer, with true, 0 or undefined.
 */
import { getSdgs } from '@core/backend/impact/impact';
import type { Portfolio } from '@core/backend/reports/portfolio';
import {
  ASSET_CLASS_ID_CASH,
  ASSET_CLASS_ID_IMPACT,
  ASSET_CLASS_ID_OTHER,
  ASSET_CLASS_NAME_IMPACT,
} from '@core/constants/assetClasses';
import { calculateCo2Compensation } from '@core/helpers/co2';
import { isDateMoreThanYearAgo } from '@core/helpers/dates';
import { formatDateFull } from '@core/helpers/formatDates';
import { inKilos } from '@core/helpers/numbers';
import type { AppStoreInternal } from './appStore';

const ESTIMATE_YEARS = 20;

/**
 * Both signatures are needed; a missing customer counts as lacking them.
 */
export const lacksDigiContract = ({ customerMaybe }: AppStoreInternal) =>
  !customerMaybe?.basicContractSigned || !customerMaybe.digiContractSigned;

export const customerCo2Actualized = ({ totalEmission }: AppStoreInternal) => inKilos(totalEmission.total);

export function customerCo2Estimate(store: AppStoreInternal): number {
  if (!store.isDigiDiscretionary) {
    // The estimate does not fall below what is already actualized: 300 against 450 gives 450.
    return Math.max(inKilos(store.totalEmission.estimation), store.customerCo2Actualized);
  }
  // The return is held in percent, so 5 goes in as 0.05. The present market value counts as one
  // investment, with nothing added monthly over 20 years.
  return calculateCo2Compensation({
    impactShare: store.impactShare,
    expectedReturn: store.expectedReturn / 100,
    initialInvestment: store.portfolioMarketValue,
    monthlyInvestment: 0,
    investmentTime: ESTIMATE_YEARS,
    actualizedCo2Kilos: store.customerCo2Actualized,
    isPrivateEquity: false,
  });
}

export function showContactCustomerServiceBox({ customer }: AppStoreInternal): boolean {
  const { isDigiConversionAllowed, isDigiConverted, isConsultative, hasDigiBanker, isDigiCustomer } =
    customer;
  // The banker flag counts only while the customer is not yet a digi customer; each of the other
  // three is enough alone.
  return Boolean(
    isDigiConversionAllowed || isDigiConverted || isConsultative || (hasDigiBanker && !isDigiCustomer),
  );
}

export function basicInfoExpired({ customer }: AppStoreInternal): boolean {
  const signed = customer.basicContractSigned;
  return !signed || isDateMoreThanYearAgo(signed);
}

export const portfolioDate = ({ yieldHistory }: AppStoreInternal): string =>
  formatDateFull(yieldHistory?.endDate ?? new Date());

/**
 * Also true without a portfolio and when all classes are at 0. A negative value outside cash makes
 * it false.
 */
export const hasOnlyCash = ({ portfolio }: AppStoreInternal): boolean =>
  !portfolio?.assetClasses.some(({ id, marketValue }) => id !== ASSET_CLASS_ID_CASH && marketValue !== 0);

export const cashValue = ({ portfolio }: AppStoreInternal): number =>
  portfolio?.assetClasses.find(({ id }) => id === ASSET_CLASS_ID_CASH)?.marketValue ?? 0;

/**
 * Risk level 0 means none is set, the same fallback that `loadInvestmentProposalSaved` writes.
 */
export const currentStrategy = ({ riskLevel, investmentProposalSaved }: AppStoreInternal) =>
  riskLevel === 0
    ? undefined
    : investmentProposalSaved?.portfolioDistributions.find(
        (distribution) => distribution.riskLevel === riskLevel,
      );

export const sdgs = ({ securities }: AppStoreInternal) => getSdgs(securities);

/** Customers of the digital service see their other assets as impact investments. */
export function withImpactClass({ isPureDigiCustomer }: AppStoreInternal, portfolio?: Portfolio) {
  const other = portfolio?.assetClasses.find(({ id }) => id === ASSET_CLASS_ID_OTHER);
  if (!portfolio || !other || !isPureDigiCustomer) return portfolio;
  // Copies are made, so the portfolio passed in stays as it was. The renamed class keeps its value
  // and its place in the list.
  const impact = { ...other, id: ASSET_CLASS_ID_IMPACT, name: ASSET_CLASS_NAME_IMPACT };
  const assetClasses = portfolio.assetClasses.map((assetClass) =>
    assetClass === other ? impact : assetClass,
  );
  return { ...portfolio, assetClasses };
}
