import { configure, makeAutoObservable, observableRef } from 'mobx';
import type { AppStoreServices } from '@core/backend/appStoreServices';
import type { Authorization, Customer } from '@core/backend/customer/customer';
import type { Credentials, Identity, TwoFactor } from '@core/backend/authentication/login';
import { TestCustomer } from '@core/backend/customer/customerApiMock';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import type { Fund } from '@core/backend/funds/fund';
import type { Order } from '@core/backend/orders/order';
import {
  EmptyImpactOverPeriod,
  type ImpactOverPeriod,
  type SdgAllocation,
} from '@core/backend/impact/impact';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import type { Withdrawal } from '@core/backend/payments/payment';
import type { AssetClass, AssetClassItem, Portfolio } from '@core/backend/reports/portfolio';
import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import type { YieldHistory } from '@core/backend/reports/yieldHistory';
import type { SavingsPlan } from '@core/backend/savingsPlan/savingsPlan';
import {
  emptyWarningNotice,
  type MaintenanceNotice,
  type WarningNotice,
} from '@core/backend/version/version';
import { isLocalMock } from '@core/config/config';
import { configStoreLoaded } from '@core/config/configStore';
import { newestRun } from '@core/helpers/newestRun';
import { sum } from '@core/helpers/numbers';
import type { PlainRoute } from '@core/navigation/routeParams';
import { persist } from '@core/storage/persistedStore';
import * as customers from './appStoreCustomers';
import { dropHoldings } from './appStoreData';
import * as loads from './appStoreLoads';
import * as orders from './appStoreOrders';
import * as queries from './appStoreQueries';
import { savedFields } from './appStoreSaving';
import * as session from './appStoreSession';
import * as values from './appStoreValues';
import { dropWithCustomer } from './customerData';

export interface IdentityPhoto {
  uri: string;
  width: number;
  height: number;
  base64?: string;
}

const LAST_PAYMENT_DAY = 28;

// Screens write the view flags and the amounts being entered directly, outside any action.
configure({ enforceActions: 'never' });

/**
 * The signed-in state of the whole app: who is signed in, whose money is viewed, and the view flags that screens
 * write directly. The work is done in the modules beside this one; here stand the fields and their short forms.
 */
export class AppStoreInternal {
  /** The signed-in person. */
  customerMaybe?: Customer = undefined;
  /** The customer now viewed: the person's own record, or one they may act for. */
  activeCustomerMaybe?: Customer = undefined;
  currentLanguage = 'fi';
  smsConfirmationId?: string = undefined;
  /** "default", "digi", "fund", "withdraw" or "withdrawfund". */
  investmentMode = 'default';
  /** "default", "onetime" or "recurring". */
  paymentType = 'default';
  adminToken?: string = undefined;
  paymentDay = Math.min(new Date().getDate(), LAST_PAYMENT_DAY);
  investmentProposalSaved?: InvestmentProposal = undefined;
  authorizations?: unknown = undefined;
  totalEmission: ImpactOverPeriod = EmptyImpactOverPeriod;
  impactStrategy?: unknown = undefined;
  totalEnergy: ImpactOverPeriod = EmptyImpactOverPeriod;
  pastImpactProducts: unknown[] = [];
  recommendedImpactProducts: unknown[] = [];
  customerImpactProducts: unknown[] = [];
  allFunds: Fund[] = [];
  customerFunds: Fund[] = [];
  recommendedFunds: Fund[] = [];
  portfolioInternal?: Portfolio = undefined;
  savingsPlan?: SavingsPlan = undefined;
  /** Absent until it is loaded for the customer now viewed. */
  reportingPortfolioList?: ReportingPortfolio[] = undefined;
  maintenance?: MaintenanceNotice = undefined;
  portfolioList: Portfolio[] = [];
  yieldHistory?: YieldHistory = undefined;
  portfolioProgress?: YieldHistory['twrChange'] = undefined;
  photoId?: IdentityPhoto = undefined;
  contract?: unknown = undefined;
  loading = false;
  loadingOrders = false;
  loadingSavingsPlan = false;
  loadingFund = false;
  contentLoaded = false;
  openConsultative = false;
  error = false;
  /** The figures did not come. Unlike `error`, no other load takes it back. */
  portfolioFailed = false;
  hideReportTransactionBox = true;
  localAuthenticationEnabled = false;
  pushNotificationsEnabled = false;
  identityCardUpdated = false;
  showPicker = false;
  showFeedbackModal = false;
  showSavingsPlanDoneModal = false;
  showContractkModal = false;
  pushNotificationPermissionAsked = false;
  showImpactModal = true;
  /** An SMS code is awaited after a password sign-in. */
  isTwoFactor = false;
  twoFactorEnabled = false;
  showContractForcekModal = false;
  showContractBox = false;
  showIdentityCardBox = false;
  updateFeedCache = false;
  showOnboardingSuccessModal = false;
  showDefaultCustomerSelection = false;
  forceContractUpdate = false;
  isOnboardingSignedIn = false;
  lastRefreshDate?: string = undefined;
  lastFeedDate?: string = undefined;
  runInBackground?: Date = undefined;
  feeds?: FeedItem[] = undefined;
  hasNewMessages = false;
  showPaymentReceivedModal = false;
  defaultCustomerId?: number = undefined;
  simpleFeedbackDismissed = false;
  newInvestment = 0;
  newInvestmentConfirmed = 0;
  incomingInvestmentConfirmed = 0;
  newWithdrawal = 0;
  newWithdrawalConfirmed = 0;
  withdrawAll = false;
  impactShare = 0;
  riskLevel = 0;
  expectedReturn = 0;
  otaUpdate = false;
  storeUpdate = false;
  storeUpdateForce = false;
  fundId?: string = undefined;
  recurringOrderId?: Order['id'] = undefined;
  fund?: Fund = undefined;
  contractNextScreen?: PlainRoute = undefined;
  orders: Order[] = [];
  /** False while `orders` is empty only because nothing has come yet, or because the load has failed. */
  ordersLoaded = false;
  openOrders: Order[] = [];
  /** As `ordersLoaded`, for `openOrders`. */
  openOrdersLoaded = false;
  withdrawal?: Withdrawal = undefined;
  routeAfterLogin?: PlainRoute = undefined;
  securities: SdgAllocation[] = [];
  loadingImpact = false;
  warningNotificationDismissed = false;
  warningNotificationData: WarningNotice = emptyWarningNotice;
  /** The deepest route now shown. */
  currentRoute?: string = undefined;

  // The kinds of customer that this service does not take on.
  readonly isDigiCustomer: boolean = false;
  readonly isDigiDiscretionary: boolean = false;
  readonly isDigiImpactCustomer: boolean = false;
  readonly isDigiEtfCustomer: boolean = false;
  readonly isDigiOrConsultative: boolean = false;
  readonly isDigiAndConsultative: boolean = false;
  /** Not the record's own flag of that name. */
  readonly isConsultative: boolean = false;
  readonly showEmptyHomeScreen: boolean = false;
  readonly showPortfolioActions: boolean = false;
  readonly showWithdrawAction: boolean = false;

  /** Handed over by `connect` before anything is loaded. */
  services!: AppStoreServices;
  /** Sign-ins, sign-outs and customer switches: a newer one ends those before it. */
  readonly sessionRun = newestRun();

  constructor() {
    makeAutoObservable(this, {
      services: false,
      sessionRun: false,
      // Large and always replaced whole: watching every point inside would only cost time.
      portfolioInternal: observableRef,
      portfolioList: observableRef,
      yieldHistory: observableRef,
      investmentProposalSaved: observableRef,
      allFunds: observableRef,
      customerFunds: observableRef,
      recommendedFunds: observableRef,
      fund: observableRef,
      feeds: observableRef,
      securities: observableRef,
    });
    dropWithCustomer(() => dropHoldings(this));
  }

  connect(services: AppStoreServices) {
    this.services = services;
  }

  get customer(): Customer {
    if (!this.customerMaybe) throw new Error('AppStore Customer missing');
    return this.customerMaybe;
  }

  get activeCustomer(): Customer {
    if (!this.activeCustomerMaybe) throw new Error('Active customer missing');
    return this.activeCustomerMaybe;
  }

  get portfolio() {
    return this.portfolioInternal;
  }

  /** Of the customer now viewed; 0 when there is none. */
  get customerId(): number {
    return this.activeCustomerMaybe?.customerId || 0;
  }

  /** Of the signed-in person; 0 when there is none. */
  get baseCustomerId(): number {
    return this.customerMaybe?.customerId || 0;
  }

  get isPrivateCustomer() {
    return !this.isDigiOrConsultative;
  }
  get showImpact() {
    const isWithoutImpact =
      this.isConsultative && this.customerCo2Actualized === 0 && !this.isDigiDiscretionary;
    return !(isWithoutImpact || this.showEmptyHomeScreen);
  }
  get isConsultativeOrOpening() {
    return this.isConsultative || this.openConsultative;
  }
  get canRemoveAccount() {
    return this.isDigiDiscretionary || this.isDigiImpactCustomer || this.isConsultative;
  }
  get showImpactToggle() {
    return this.isDigiDiscretionary && !this.hasImpactStrategy;
  }
  get isPureDigiCustomer() {
    return this.isDigiDiscretionary && this.reportingPortfolioList?.length === 1;
  }
  get showFirstInvestment() {
    const hasInvested = this.hasPortfolio || this.newInvestmentConfirmed !== 0;
    return this.isDigiDiscretionary && !hasInvested && this.isBaseCustomerActive;
  }
  get showOpenConsultative() {
    return this.isBaseCustomerActive && this.isDigiDiscretionary && !this.isConsultative;
  }
  get isHalcyraCustomerWithoutContract() {
    return this.isDigiDiscretionary && values.lacksDigiContract(this);
  }
  get forceHalcyraContract() {
    return this.isHalcyraCustomerWithoutContract && this.showContractBox;
  }
  get isNewCustomerWithoutContract() {
    const isNew = this.isDigiCustomer && values.lacksDigiContract(this) && !this.customerMaybe?.isCustomer;
    return isNew && this.isPerson;
  }

  get recurringOrders() {
    return this.orders.filter((order) => order.isRecurring);
  }
  get isAdmin() {
    return Boolean(this.adminToken);
  }
  get showSummary() {
    return this.isAdmin;
  }
  get customerHasImpact() {
    return this.customerImpactProducts.length > 0;
  }
  get hasImpactStrategy() {
    return this.impactShare !== 0;
  }
  get customerCo2Actualized() {
    return values.customerCo2Actualized(this);
  }
  get customerCo2Estimate() {
    return values.customerCo2Estimate(this);
  }
  get customerCo2future() {
    return Math.max(this.customerCo2Estimate - this.customerCo2Actualized, 0);
  }
  get showContactCustomerServiceBox() {
    return values.showContactCustomerServiceBox(this);
  }
  get isCustomerBlocked() {
    return !this.activeCustomerMaybe || Boolean(this.activeCustomerMaybe.isBlocked);
  }
  get customerAge() {
    return this.activeCustomerMaybe?.age;
  }
  get basicInfoExpired() {
    return values.basicInfoExpired(this);
  }
  get portfolioMarketValue() {
    return this.portfolio?.marketValue ?? 0;
  }
  get discreationaryPortfolioMarketValue() {
    return (
      this.portfolioList.find(({ portfolioType }) => portfolioType === 'discretionary')?.marketValue ?? 0
    );
  }
  get portfolioDate() {
    return values.portfolioDate(this);
  }
  get isConsultativeWithoutContract() {
    return this.forceConsultativeConversion || this.openConsultative;
  }
  get forceConsultativeConversion() {
    const { isDigiConversionAllowed, isConsultative, isDigiConverted } = this.activeCustomer;
    return Boolean(isDigiConversionAllowed) && !isConsultative && !isDigiConverted;
  }
  get customerFirstName(): string | undefined {
    return this.customer.firstName?.split(' ')[0];
  }
  get isBaseCustomerActive() {
    return Boolean(
      this.customerMaybe &&
      this.activeCustomerMaybe &&
      this.customerMaybe.customerId === this.activeCustomerMaybe.customerId,
    );
  }
  get isBaseCustomerAllowedToUpdateContract() {
    const { incompetent, isRepresentative } = this.activeCustomer;
    return !incompetent && (this.isBaseCustomerActive || Boolean(isRepresentative));
  }
  get isPerson() {
    return this.activeCustomer.accountType === 'Person';
  }
  get hasOnlyCash() {
    return values.hasOnlyCash(this);
  }
  get cashValue() {
    return values.cashValue(this);
  }
  get hasPortfolio() {
    return this.portfolioMarketValue > 0;
  }
  get hasPreviousHistory() {
    return Boolean(this.yieldHistory?.timeSerieItems.some((point) => point.value !== 100));
  }
  get showPortfolio() {
    return this.portfolioMarketValue !== 0 || this.hasPreviousHistory;
  }
  get showContractUpdate() {
    return this.isBaseCustomerAllowedToUpdateContract && this.isPerson;
  }
  get getCurrentStrategy() {
    return values.currentStrategy(this);
  }
  /** Profits in euros stay hidden until every portfolio is known to have them. */
  get showEuroProfit() {
    return this.reportingPortfolioList?.every((portfolio) => portfolio.isCapitalInvestedMaintained) ?? false;
  }
  get portfoliosContainsRestricted() {
    return this.reportingPortfolioList?.some((portfolio) => portfolio.isRestricted) ?? false;
  }
  get sdgSecurities() {
    return this.securities.filter((security) => security.sustainableDevelopmentGoals.length > 0);
  }
  get sdgShare() {
    return sum(this.sdgSecurities.map((security) => security.allocationShare));
  }
  get impactMarketValue() {
    return sum(this.sdgSecurities.map((security) => security.marketValue));
  }
  get sdgs() {
    return values.sdgs(this);
  }
  get sdgCount() {
    return this.sdgs.length;
  }

  customerHasAuthorizations = () => (this.customerMaybe?.customerAuthorizations.length ?? 0) > 1;
  getAccountManager = () => this.activeCustomer.accountManager ?? null;
  getAssetClass = (name: string): AssetClass | undefined => queries.getAssetClass(this.portfolio, name);
  getAssetClassById = queries.getAssetClassById;
  getAssetClassItemByTicker = (ticker: string, assetClassId: string): AssetClassItem | undefined =>
    queries.getAssetClassById(assetClassId, this.portfolio)?.items.find((item) => item.ticker === ticker);
  allAssetClassItems = queries.allAssetClassItems;
  getAssetClassItemByTickerFirst = (ticker: string, portfolioType: string): AssetClassItem | undefined =>
    queries.getItemOfPortfolioType(this.portfolioList, ticker, portfolioType);
  refreshPortfolioNeeded = () => !this.portfolio && !this.isOnboardingSignedIn && !this.loading;
  hasUnreadMessages = () => Boolean(this.feeds?.length && this.lastFeedDate !== this.feeds[0].date);
  getPortfolioInformation = (portfolioId: ReportingPortfolio['id']): ReportingPortfolio | undefined =>
    this.reportingPortfolioList?.find((portfolio) => portfolio.id === portfolioId);
  hideTransactions = (portfolioId: ReportingPortfolio['id']) =>
    this.getPortfolioInformation(portfolioId)?.hideTransactions ?? false;
  IsReportOrdersForbidden = () => this.activeCustomer.rules?.reportOrdersForbidden ?? false;
  IsIncomeReportHidden = () => this.activeCustomer.rules?.hideIncomeReport ?? false;

  setCustomer(customer: Customer) {
    customers.setActiveCustomer(this, customer);
    this.customerMaybe = customer;
  }
  setCustomerId(customerId: number) {
    customers.setActiveCustomer(this, { ...this.customer, customerId });
  }
  setPortfolio(portfolio?: Portfolio) {
    this.portfolioInternal = values.withImpactClass(this, portfolio);
  }
  setPhotoId(photo?: IdentityPhoto) {
    this.photoId = photo;
  }
  async setContract(contract: unknown) {
    this.contract = contract;
  }
  setLanguage(language: string) {
    this.currentLanguage = language;
  }
  setWarningNotificationDismissed(dismissed: boolean) {
    this.warningNotificationDismissed = dismissed;
  }
  setWarningNotificationDataToEmpty() {
    this.warningNotificationData = emptyWarningNotice;
  }
  setShowSavingsPlanDoneModal(show: boolean) {
    this.showSavingsPlanDoneModal = show;
  }
  setRunInBackground(leftAt = new Date()) {
    this.runInBackground = leftAt;
  }
  reset() {
    this.defaultCustomerId = undefined;
    this.simpleFeedbackDismissed = false;
    this.pushNotificationPermissionAsked = false;
    this.identityCardUpdated = false;
    this.newInvestment = 0;
    this.newWithdrawal = 0;
    this.newInvestmentConfirmed = 0;
    this.newWithdrawalConfirmed = 0;
    this.showImpactModal = true;
  }

  setLocalAuthenticationEnabled = (enabled: boolean) => session.setLocalAuthenticationEnabled(this, enabled);
  signUserIn = (identity: Identity, customer: Customer, credentials?: Credentials) =>
    session.signUserIn(this, identity, customer, credentials);
  signOnboardingUserIn = (credentials: Credentials, identity: Identity) =>
    session.signOnboardingUserIn(this, credentials, identity);
  signInCustomer = (customer: Customer) => session.signInCustomer(this, customer);
  setTwoFactor = (twoFactor: TwoFactor, credentials: Credentials) =>
    session.setTwoFactor(this, twoFactor, credentials);
  signOut = () => session.signOut(this);
  signOutWeb = () => session.signOutWeb(this);
  logoutNeeded = () => session.logoutNeeded(this);

  customerChanged(customerId: number) {
    customers.customerChanged(this, customerId);
  }
  changeCustomer = (authorization: Authorization) => customers.changeCustomer(this, authorization);
  updateIsBlocked = () => customers.updateIsBlocked(this);
  contractUpdateCheck = async () => customers.contractUpdateCheck(this);
  identityCardUpdateCheck = async () => customers.identityCardUpdateCheck(this);
  checkMultipleModals = () => customers.raiseFrontModalsAgain(this);

  loadPortfolio = () => loads.loadPortfolio(this);
  loadReportingPortfolios = () => loads.loadReportingPortfolios(this);
  refreshPortfolio = () => loads.refreshPortfolio(this);
  loadCustomerImpact = () => loads.loadCustomerImpact(this);
  loadInvestmentProposalSaved = () => loads.loadInvestmentProposalSaved(this);
  fetchOrders = () => orders.fetchOrders(this);
  loadMissingOrders = () => orders.loadMissingOrders(this);
  fetchSavingsPlan = () => orders.fetchSavingsPlan(this);
  loadCustomerFunds = () => loads.loadCustomerFunds(this);
  loadCustomerRecommendedFunds = () => loads.loadCustomerRecommendedFunds(this);
  postCustomerView = () => loads.postCustomerView(this);
  checkWarningNotification = () => loads.checkWarningNotification(this);
}

export const appStore = new AppStoreInternal();

const persisted = persist(appStore, 'appStore', savedFields);

export const appStoreLoaded = persisted.loaded;
export const rehydrateAppStore = persisted.reload;

/** A local run on the mock back end begins with its test customer at hand. */
void configStoreLoaded.then(() => {
  if (isLocalMock() && !appStore.customerMaybe) appStore.setCustomer(TestCustomer);
});
