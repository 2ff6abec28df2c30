/*
 * Keeps the choices behind the portfolio reports (portfolios, period, drill-down level) next to
 * the replies loaded for them, and derives titles, shares, key figures and chart series from both.
 * The load functions receive the store itself, read the choices from it and write the reply back
 * into it. Drill-down steps go through `choose`, which starts the loads that depend on them, while
 * changing the selected portfolios or calling `setDateRange` loads nothing until `fetchData` is
 * called. `init` has to come first, because the dates are empty strings until a period has been
 * set.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { BenchmarkPoint, BenchmarkSecurity } from '@core/backend/reports/benchmark';
import type { CombinedIndex } from '@core/backend/reports/combinedIndex';
import type { Portfolio } from '@core/backend/reports/portfolio';
import type { PurchaseLot } from '@core/backend/reports/purchaseLots';
import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import { ASSET_CLASS_ID_CASH, isPrivateEquity } from '@core/constants/assetClasses';
import { Colors } from '@core/constants/Colors';
import { CUSTOM_DATE_RANGE, dateRangeToDates, PAST_YEAR } from '@core/helpers/dateRanges';
import { formatDateDash, formatDateFull } from '@core/helpers/formatDates';
import { sum } from '@core/helpers/numbers';
import { outdateLoads } from '@core/loading/runLoad';
import { appStore } from '@core/stores/appStore';
import { dropWithCustomer } from '@core/stores/customerData';
import * as drillDown from './drillDown';
import { rebaseVolatilityTimeSeries, toReportTimeSeries } from './indexSeries';
import { type HistoricalChange, type KeyFigure, toHistoricalChange, toKeyFigures } from './keyFigures';
import * as groups from './positionGroups';
import { dateRangeValues } from './reportPeriod';
import * as detailLoads from './reportStoreDetailLoads';
import * as loads from './reportStoreLoads';
import { assetClassColor } from '../shares';
import { sharesOf, sortedSharesOf } from './shareLists';

type PortfolioId = ReportingPortfolio['id'];

/**
 * The reports of the portfolio tab: which portfolios and which period they cover, how far the view has gone into
 * the positions, and what the back end sent for that. The work is done in the modules beside this one.
 */
export class ReportStore implements drillDown.PortfolioView {
  /**
   * Ids only; the portfolios themselves are looked up in appStore. An id can therefore be selected
   * here and still be missing from `selectedReportingPortfoliosList`.
   */
  selectedReportingPortfolios: PortfolioId[] = [];
  /**
   * The explicit undefined matters here and below: makeAutoObservable covers only properties that
   * exist when it runs, so a field without a value might stay unobserved.
   */
  assetClass?: string = undefined;
  selectedCategory?: string = undefined;
  selectedAdditionalInfo?: string = undefined;
  selectedPosition?: string = undefined;
  restrictionOpen = false;
  dateRange = PAST_YEAR;
  /**
   * Requests read both dates directly, so `setDateRange` or `customDateChanged` must have filled
   * them before anything is fetched.
   */
  startDate = '';
  endDate = '';
  /** The customer for whom everything has been loaded; 0 makes the next `init` load again. */
  customerId = 0;
  /**
   * Loaded without any drill-down filter. Narrowing to a class, category or position happens
   * locally in `portfolioFiltered`, so a drill-down step needs no new positions.
   */
  portfolio?: Portfolio = undefined;
  /** Of what is chosen in the positions; that of all selected portfolios stands beside it. */
  combinedIndex?: CombinedIndex = undefined;
  portfolioCombinedIndex?: CombinedIndex = undefined;
  purchaseLots: PurchaseLot[] = [];
  securityPrice?: unknown = undefined;
  /** Opens report documents. */
  token = '';
  benchMarkList: BenchmarkSecurity[] = [];
  benchMarkIndex: BenchmarkPoint[] = [];
  benchmarkComposition: unknown[] = [];
  customerBenchmarkId?: PortfolioId = undefined;
  portfolioBenchmarkIds: PortfolioId[] = [];
  /**
   * The load modules refer to these flags by name when they call `runLoad`, so a renamed flag has
   * to be renamed there too.
   */
  loadingPositions = false;
  loadingCombinedIndex = false;
  loadingPortfolioIndex = false;
  loadingBenchMarkIndex = false;
  loadingBenchMarkList = false;
  loadingPurchaselots = false;
  loadingSecurityPrice = false;
  loadingToken = false;

  constructor() {
    makeAutoObservable(this, {
      // Large and always replaced whole.
      portfolio: observableRef,
      combinedIndex: observableRef,
      portfolioCombinedIndex: observableRef,
      purchaseLots: observableRef,
      securityPrice: observableRef,
      benchMarkList: observableRef,
      benchMarkIndex: observableRef,
      benchmarkComposition: observableRef,
    });
    // `reset` leaves the portfolio, the purchase lots and the token in place, so this callback has
    // to clear them as well.
    dropWithCustomer(() => {
      this.reset();
      Object.assign(this, { portfolio: undefined, purchaseLots: [], token: '' });
    });
  }

  get reportingPortfoliosList(): ReportingPortfolio[] {
    return appStore.reportingPortfolioList ?? [];
  }
  /**
   * Follows the order of the full list, not the order in which portfolios were selected, and
   * leaves out ids the list does not contain.
   */
  get selectedReportingPortfoliosList() {
    return this.reportingPortfoliosList.filter(({ id }) => this.isPortofolioSelected(id));
  }
  /**
   * Compares two lengths, so it is also true while the list is still empty.
   */
  get allReportingPortfoliosSelected() {
    return this.selectedReportingPortfoliosList.length === this.reportingPortfoliosList.length;
  }
  /** The customer's own first, insurances second. */
  get reportingPortfolioTypes(): string[] {
    const types = new Set(this.reportingPortfoliosList.map(({ type }) => type));
    // The set puts the two fixed types in front and removes duplicates, and the filter then drops
    // those that do not occur. With the types Other and Own, the set holds Own, Insurance, Other
    // and the result is Own, Other.
    return [...new Set(['Own', 'Insurance', ...types])].filter((type) => types.has(type));
  }
  /**
   * Undefined when nothing is selected as well as when several are.
   */
  get singleSelectedPortfolio(): PortfolioId | undefined {
    return this.selectedReportingPortfolios.length === 1 ? this.selectedReportingPortfolios[0] : undefined;
  }
  /**
   * One restricted portfolio among the selected ones is enough. The result limits the dates in
   * `setDateRange` and the start date taken from a loaded index.
   */
  get additionalFilterRestrictions() {
    return this.selectedReportingPortfolios.some((id) => appStore.getPortfolioInformation(id)?.isRestricted);
  }
  get isInsuranceportfolioSelected() {
    return this.selectedReportingPortfolios.some((id) => appStore.getPortfolioInformation(id)?.isInsurance);
  }
  /**
   * An arrow property keeps `this` when it is handed on as a callback.
   */
  isPortofolioSelected = (id: PortfolioId) => this.selectedReportingPortfolios.includes(id);
  reportingPortfoliosByType = (wanted: string) =>
    this.reportingPortfoliosList.filter(({ type }) => type === wanted);
  selectedReportingPortfoliosByType = (wanted: string) =>
    this.selectedReportingPortfoliosList.filter(({ type }) => type === wanted);

  /**
   * Removes a selected id or appends an unselected one.
   */
  toggleReportingPortfolio(id: PortfolioId) {
    const others = this.selectedReportingPortfolios.filter((selected) => selected !== id);
    this.selectedReportingPortfolios = this.isPortofolioSelected(id) ? others : [...others, id];
  }
  /**
   * Rebuilds the selection from the full list, so ids unknown to the list drop out, and an empty
   * list gives an empty selection. The predicate may ask for the old selection, because the
   * assignment happens only after the filter has finished.
   */
  private selectWhere(isWanted: (portfolio: ReportingPortfolio) => boolean) {
    this.selectedReportingPortfolios = this.reportingPortfoliosList.filter(isWanted).map(({ id }) => id);
  }
  selectAllReportingPortfolios() {
    this.selectWhere(() => true);
  }
  unSelectAllReportingPortfolios() {
    this.selectedReportingPortfolios = [];
  }
  /**
   * Adds to the selection: what was already selected under other types stays selected.
   */
  selectAllReportingPortfoliosByType(wanted: string) {
    this.selectWhere(({ id, type }) => type === wanted || this.isPortofolioSelected(id));
  }
  unSelectAllReportingPortfoliosByType(unwanted: string) {
    this.selectWhere(({ id, type }) => type !== unwanted && this.isPortofolioSelected(id));
  }

  dateRangeValues = dateRangeValues;
  /**
   * Gives a text for a custom period but otherwise the whole matching entry of `dateRangeValues`,
   * so callers must handle both. An unknown id falls back to the first entry.
   */
  get dateRangeTitle() {
    if (this.dateRange === CUSTOM_DATE_RANGE) {
      return `${formatDateFull(this.startDate)} – ${formatDateFull(this.endDate)}`;
    }
    const ranges = dateRangeValues();
    return ranges.find(({ id }) => id === this.dateRange) ?? ranges[0];
  }
  /**
   * Changes all three fields or none: if either date is missing, the former period stays complete.
   * The restrictions are read at the time of the call, so selecting other portfolios later does
   * not move dates already set.
   */
  setDateRange(dateRange: string) {
    const [start, end] = dateRangeToDates(dateRange, this.additionalFilterRestrictions);
    if (!start || !end) return;
    this.startDate = formatDateDash(start);
    this.endDate = formatDateDash(end);
    this.dateRange = dateRange;
  }
  resetDateFilter() {
    this.setDateRange(PAST_YEAR);
  }
  /**
   * The dates are stored as given, without the formatting `setDateRange` applies. They must be set
   * before `fetchData`, whose requests read them from the store.
   */
  async customDateChanged(startDate: string, endDate: string) {
    this.dateRange = CUSTOM_DATE_RANGE;
    this.startDate = startDate;
    this.endDate = endDate;
    await this.fetchData();
  }

  /**
   * `nothingChosen` is spread first so that the new class overrides it while the deeper levels are
   * cleared.
   */
  selectAssetClass(assetClass: string) {
    this.choose({ ...drillDown.nothingChosen, assetClass });
  }
  /**
   * A new category makes the levels below it meaningless, so they are cleared explicitly; the
   * class is not mentioned and therefore stays.
   */
  selectCategory(selectedCategory: string) {
    this.choose({ selectedCategory, selectedAdditionalInfo: undefined, selectedPosition: undefined });
  }
  selectAdditionalInfo(selectedAdditionalInfo: string) {
    this.choose({ selectedAdditionalInfo, selectedPosition: undefined });
  }
  selectPosition(selectedPosition: string) {
    this.choose({ selectedPosition });
  }
  /**
   * Cash is turned into no class at all, but whether anything was chosen is judged on the original
   * argument. If nothing was, the empty object leaves the current levels as they are, and `choose`
   * still loads the index.
   */
  setRestrictionParameters(chosen: drillDown.DrillDown) {
    const assetClass = chosen.assetClass === ASSET_CLASS_ID_CASH ? undefined : chosen.assetClass;
    const isAnyChosen = drillDown.isDrillDown(chosen);
    this.choose(isAnyChosen ? { ...drillDown.nothingChosen, ...chosen, assetClass } : {});
    this.setRestrictionOpen(true);
  }
  /**
   * Only writes the fields; a caller that wants the matching index has to call `fetchIndex`
   * afterwards.
   */
  resetRestrictionFilters() {
    Object.assign(this, drillDown.nothingChosen);
  }
  goBack() {
    this.choose(drillDown.levelAbove(this));
  }
  setRestrictionOpen(isOpen: boolean) {
    this.restrictionOpen = isOpen;
  }
  /**
   * Fields absent from the argument keep their value, while fields given as undefined are cleared.
   * The assignment must come first, because `fetchIndex` uses the store as its filter. Lots and
   * prices load only if this very step names a position: `selectPosition` starts three loads,
   * `selectCategory` just one.
   */
  private choose(chosen: drillDown.DrillDown) {
    Object.assign(this, chosen);
    if (chosen.selectedPosition) {
      void this.fetchPurchaseLots(chosen.selectedPosition);
      void this.fetchSecurityTimeSerie(chosen.selectedPosition);
    }
    void this.fetchIndex();
  }

  get isDrillDown() {
    return drillDown.isDrillDown(this);
  }
  get portfolioFiltered() {
    return drillDown.narrowedPortfolio(this);
  }
  /**
   * The check for a ticker keeps an item without one from matching when no position is selected,
   * as undefined would equal undefined.
   */
  get selectedAssetClassItem() {
    return this.currentAssetClassItems().find(({ ticker }) => ticker && ticker === this.selectedPosition);
  }
  /**
   * Looks at what remains after narrowing; a single item of another type makes the answer false.
   */
  get isSelectedPositionPrivateEquity() {
    if (!this.selectedPosition) return false;
    const items = this.portfolioFiltered?.assetClasses.flatMap((assetClass) => assetClass.items) ?? [];
    return items.every(({ securityTypeId }) => isPrivateEquity(securityTypeId));
  }
  get title() {
    return groups.titleOf(this);
  }
  /**
   * Without a position this is the sum of the shares at the current level. With one, the whole
   * portfolio is searched by ticker, and 0 is returned if it is not found.
   */
  get marketValue() {
    if (!this.selectedPosition) return sum(this.percentages().map(({ marketValue }) => marketValue));
    const items = appStore.allAssetClassItems(this.portfolio);
    return items.find(({ ticker }) => ticker === this.selectedPosition)?.marketValue ?? 0;
  }
  get chartColor() {
    return this.assetClass ? assetClassColor(this.assetClass) : Colors.primary;
  }
  /**
   * These are functions, so each call works out its list again, unlike the getters, whose results
   * MobX keeps while they are observed.
   */
  allAssetClasses = () => drillDown.investedClasses(this);
  currentAssetClass = () => drillDown.currentClass(this);
  currentAssetClassItems = () => drillDown.currentItems(this);
  assetCategoryItems = () => groups.itemsOfCategory(this);
  assetCategories = () => groups.categoriesOf(this);
  assetAdditionalInfos = () => groups.additionalInfosOf(this);
  positions = () => groups.positionsOf(this);
  /**
   * Counts only within the current items, so the number depends on the level the view stands at.
   */
  positionsCount = (categoryId: string) =>
    this.currentAssetClassItems().filter((item) => item.assetCategoryId === categoryId).length;
  positionsCountInfo = (infoId: string) =>
    this.currentAssetClassItems().filter((item) => item.assetAdditionalInfoId === infoId).length;
  isOwnFund = (wanted: string) =>
    this.currentAssetClassItems().find(({ ticker }) => ticker === wanted)?.ownFund ?? false;
  percentages = () => sharesOf(this);
  percentagesSorted = () => sortedSharesOf(this);

  /**
   * Depends on the loaded index and on `marketValue`, so it also changes when the positions arrive
   * after the index.
   */
  get keyFigures(): KeyFigure[] {
    return this.combinedIndex ? toKeyFigures(this.combinedIndex, this.marketValue) : [];
  }
  get historicalChanges(): HistoricalChange[] {
    return this.combinedIndex ? toHistoricalChange(this.combinedIndex) : [];
  }
  rebaseVolatilityTimeSeries = rebaseVolatilityTimeSeries;
  get reportTimeSeries() {
    return this.combinedIndex && toReportTimeSeries(this.combinedIndex);
  }
  get portfolioTimeSeries() {
    return this.portfolioCombinedIndex && toReportTimeSeries(this.portfolioCombinedIndex);
  }
  get customerHasBenchMark() {
    return Boolean(this.customerBenchmarkId);
  }
  /**
   * Needs exactly one selected portfolio, and its id must be among those reported as having a
   * benchmark.
   */
  get showPortfolioBenchmark() {
    const id = this.singleSelectedPortfolio;
    return id !== undefined && this.portfolioBenchmarkIds.includes(id);
  }
  /**
   * The benchmark list, the purchase lots and the token are left out, so a chart does not wait for
   * them.
   */
  get loadingChartData() {
    return (
      this.loadingPortfolioIndex ||
      this.loadingPositions ||
      this.loadingCombinedIndex ||
      this.loadingBenchMarkIndex ||
      this.loadingSecurityPrice
    );
  }

  /** Makes the next `init` load everything again. What is shown of the same customer stays until then. */
  reset() {
    // The period and the drill-down levels are not touched here; `init` resets both right after
    // calling this.
    outdateLoads(this);
    this.benchMarkIndex = [];
    this.benchMarkList = [];
    this.benchmarkComposition = [];
    this.portfolioBenchmarkIds = [];
    this.customerBenchmarkId = undefined;
    this.selectedReportingPortfolios = [];
    this.combinedIndex = undefined;
    this.portfolioCombinedIndex = undefined;
    this.securityPrice = undefined;
    this.restrictionOpen = false;
    this.customerId = 0;
  }
  async init() {
    await loads.init(this);
  }
  /**
   * The three loads run side by side. Only `fetchIndex` follows the drill-down, which is why
   * `choose` repeats that one alone.
   */
  async fetchData() {
    await Promise.all([this.fetchPositions(), this.fetchIndex(), this.fetchPortfolioIndex()]);
  }
  fetchPositions = () => loads.fetchPositions(this);
  fetchIndex = () => loads.fetchIndex(this);
  fetchPortfolioIndex = () => loads.fetchPortfolioIndex(this);
  fetchToken = () => loads.fetchToken(this);
  fetchBenchMarkList = () => detailLoads.fetchBenchMarkList(this);
  fetchPortfoliosWithBenchmark = () => detailLoads.fetchPortfoliosWithBenchmark(this);
  fetchBenchmarkByTicker = (id: string) => detailLoads.fetchBenchmarkByTicker(this, id);
  fetchBenchmarkByPortfolioId = (id: PortfolioId) => detailLoads.fetchBenchmarkByPortfolioId(this, id);
  fetchSecurityTimeSerie = (ticker: string) => detailLoads.fetchSecurityTimeSerie(this, ticker);
  fetchPurchaseLots = (ticker: string) => detailLoads.fetchPurchaseLots(this, ticker);
}

export const reportStore = new ReportStore();
