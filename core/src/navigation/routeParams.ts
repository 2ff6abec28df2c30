import type { NewsItem } from '@core/backend/newsfeed/feedItem';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import type * as app from '@core/constants/AppRoutes';
import type * as contract from '@core/constants/ContractRoutes';
import type * as funds from '@core/constants/FundRoutes';
import type * as home from '@core/constants/HomeRoutes';
import type * as identityCard from '@core/constants/IdentityCardRoutes';
import type * as impact from '@core/constants/ImpactRoutes';
import type * as onboarding from '@core/constants/OnboardingRoutes';
import type * as portfolio from '@core/constants/PortfolioRoutes';
import type * as profile from '@core/constants/ProfileRoutes';
import type * as question from '@core/constants/QuestionRoutes';
import type * as recurringOrder from '@core/constants/RecurringOrderRoutes';
import type * as report from '@core/constants/ReportRoutes';
import type * as questionIds from '@core/questionnaire/questionIds';

type ValueOf<Table> = Table[keyof Table];

/** Every route name there is. A new constant in one of these tables joins by itself; a new table needs its line. */
export type RouteName =
  | ValueOf<typeof app>
  | ValueOf<typeof contract>
  | ValueOf<typeof funds>
  | ValueOf<typeof home>
  | ValueOf<typeof identityCard>
  | ValueOf<typeof impact>
  | ValueOf<typeof onboarding>
  | ValueOf<typeof portfolio>
  | ValueOf<typeof profile>
  | ValueOf<typeof question>
  | ValueOf<typeof recurringOrder>
  | ValueOf<typeof report>
  | ValueOf<typeof questionIds>;

/** A confirmation that has expired: what it was for, and where its button leads. */
interface FailedConfirmation {
  title?: string;
  navigateTo: PlainRoute;
}

/** A route below the one that is opened, or all routes of the stack there. */
type InnerRoute =
  { screen: RouteName; params?: InnerRoute } | { state: { routes: readonly { name: RouteName }[] } };

/** The order whose reports are to be chosen, with the `customerId` that a stored one carries. */
export interface ReportOrderParams {
  orderId: number | 'new';
  customerId?: string;
}

/** What a route is opened with, optional where it also opens without. All others take nothing. */
export interface RouteParams {
  [app.ROUTE_APP]?: InnerRoute;
  [app.ROUTE_QUESTIONS]?: InnerRoute;
  [app.ROUTE_CHANGE_PASSWORD]: {
    mode?: 'notfound' | 'new' | 'forgotpassword';
    email?: string;
    token?: string;
    customerid?: string;
  };
  [app.ROUTE_TWO_FACTOR_AUTH_FAILED]: FailedConfirmation;
  [app.ROUTE_REPORT_ORDERS_REPORTS]: ReportOrderParams;
  [contract.ROUTE_CONTRACT_UNSUCCESSFULL]: FailedConfirmation;
  [home.ROUTE_FEED_DETAIL]: { message: NewsItem };
  /** By the fund's ticker. */
  [funds.ROUTE_FUNDS_DETAIL]: { id: string };
  /** `country` is the code chosen so far, `onSelect` takes the one that is picked. */
  [onboarding.ROUTE_ONBOARDING_SELECT_COUNTRY]: {
    country: string;
    excludeFinland?: boolean;
    onSelect: (code: string) => void;
  };
  /** The class's name is the key of its text. */
  [portfolio.ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL]: { assetClass: string };
  [portfolio.ROUTE_PURCHASE_LOTS]: { assetClassItem: AssetClassItem };
  [portfolio.ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL]: FailedConfirmation;
}

type NeedsParams = {
  [Name in keyof RouteParams]-?: undefined extends RouteParams[Name] ? never : Name;
}[keyof RouteParams];

/** A route that opens by its name alone. Wherever "the next screen" is kept or handed on, it is one of these. */
export type PlainRoute = Exclude<RouteName, NeedsParams>;

/** What any screen can be opened with. */
export interface Opening {
  /** For a moment nothing can be pressed where its pinned button stands. */
  coversButton?: boolean;
}

/** For code that is handed the way to open screens. */
export interface Navigate {
  (name: PlainRoute, opening?: Opening): void;
  <Name extends keyof RouteParams>(name: Name, params: RouteParams[Name]): void;
}
