import { ReportDiscountScreen } from '@components/screens/discount/ReportDiscountScreen';
import { CloseToRecurringOrdersList, CloseToReports } from '@components/screens/app/CloseButtons';
import {
  RecurringOrderCancelDoneScreen,
  RecurringOrderCancelScreen,
  RecurringOrderCancelVerificationScreen,
} from '@components/screens/recurringOrders/RecurringOrderCancelScreens';
import { RecurringOrderDetailScreen } from '@components/screens/recurringOrders/RecurringOrderDetailScreen';
import { RecurringOrderListScreen } from '@components/screens/recurringOrders/RecurringOrderListScreen';
import { ReportArchiveScreen } from '@components/screens/reportarchive/ReportArchiveScreen';
import { ContractOrderScreen } from '@components/screens/reports/contracts/ContractOrderScreen';
import { ContractsScreen } from '@components/screens/reports/contracts/ContractsScreen';
import { ReportFeeScreen } from '@components/screens/reports/fees/ReportFeeScreen';
import { ProfitDetailScreen } from '@components/screens/reports/profit/ProfitDetailScreen';
import { ProfitScreen } from '@components/screens/reports/profit/ProfitScreen';
import { ReportOrderDeliveryScreen } from '@components/screens/reports/orders/ReportOrderDeliveryScreen';
import { ReportOrderPackageScreen } from '@components/screens/reports/orders/ReportOrderPackageScreen';
import { ReportOrderReportsScreen } from '@components/screens/reports/orders/ReportOrderReportsScreen';
import { ReportOrdersScreen } from '@components/screens/reports/orders/ReportOrdersScreen';
import { ReportScreen } from '@components/screens/reports/ReportScreen';
import { TransactionDetailScreen } from '@components/screens/reports/transactions/TransactionDetailScreen';
import { TransactionsScreen } from '@components/screens/reports/transactions/TransactionsScreen';
import { ContractUnsuccessfullScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import {
  ROUTE_CONTRACTS,
  ROUTE_ORDERS,
  ROUTE_REPORT_ARCHIVE,
  ROUTE_REPORT_ORDERS,
  ROUTE_REPORT_ORDERS_DELIVERY,
  ROUTE_REPORT_ORDERS_PACKAGE,
  ROUTE_REPORT_ORDERS_REPORTS,
} from '@core/constants/AppRoutes';
import { ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL } from '@core/constants/PortfolioRoutes';
import {
  ROUTE_RECURRING_ORDER_CANCEL,
  ROUTE_RECURRING_ORDER_CANCEL_DONE,
  ROUTE_RECURRING_ORDER_CANCEL_VERIFICATION,
  ROUTE_RECURRING_ORDER_DETAILS,
  ROUTE_RECURRING_ORDERS_LIST,
} from '@core/constants/RecurringOrderRoutes';
import {
  ROUTE_REPORT,
  ROUTE_REPORT_DISCOUNT,
  ROUTE_REPORT_FEE,
  ROUTE_REPORT_PROFIT,
  ROUTE_REPORT_PROFIT_DETAIL,
  ROUTE_REPORT_TRANSACTION,
  ROUTE_REPORT_TRANSACTION_DETAIL,
} from '@core/constants/ReportRoutes';
import { type HeaderPreset, withoutLeft } from './profileHeaders';
import type { StackRoute } from './RouteStack';

/** The steps of an order of e-mailed reports lead back to the dashboard from anywhere. */
export const ReportNavigationOptions: HeaderPreset = (t) => ({
  title: t('menu.report-orders'),
  headerRight: () => <CloseToReports />,
});

const MONTHLY_SAVING = 'profile.investmentSection.fund-monthly-saving';

/** Every screen of the reports tab, the first one first. */
export const reportRoutes: readonly StackRoute[] = [
  { name: ROUTE_REPORT, screen: () => ReportScreen, title: 'menu.reports', adjustments: withoutLeft },
  { name: ROUTE_REPORT_ARCHIVE, screen: () => ReportArchiveScreen, title: 'menu.report-archive' },
  { name: ROUTE_CONTRACTS, screen: () => ContractsScreen, title: 'reportBox.contracts' },
  { name: ROUTE_REPORT_TRANSACTION, screen: () => TransactionsScreen, title: 'reportBox.events' },
  { name: ROUTE_REPORT_TRANSACTION_DETAIL, screen: () => TransactionDetailScreen, title: 'reportBox.events' },
  { name: ROUTE_REPORT_PROFIT, screen: () => ProfitScreen, title: 'reportBox.withrawed-earnings' },
  {
    name: ROUTE_REPORT_PROFIT_DETAIL,
    screen: () => ProfitDetailScreen,
    title: 'reportBox.withrawed-earnings',
  },
  { name: ROUTE_ORDERS, screen: () => ContractOrderScreen, title: 'reportBox.assignments' },
  { name: ROUTE_REPORT_DISCOUNT, screen: () => ReportDiscountScreen, preset: ReportNavigationOptions },
  { name: ROUTE_REPORT_FEE, screen: () => ReportFeeScreen, title: 'navigator.expense-report' },

  { name: ROUTE_RECURRING_ORDERS_LIST, screen: () => RecurringOrderListScreen },
  {
    name: ROUTE_RECURRING_ORDER_DETAILS,
    screen: () => RecurringOrderDetailScreen,
    title: MONTHLY_SAVING,
    adjustments: { headerRight: () => <CloseToRecurringOrdersList /> },
  },
  { name: ROUTE_RECURRING_ORDER_CANCEL, screen: () => RecurringOrderCancelScreen, title: MONTHLY_SAVING },
  {
    name: ROUTE_RECURRING_ORDER_CANCEL_VERIFICATION,
    screen: () => RecurringOrderCancelVerificationScreen,
    title: MONTHLY_SAVING,
  },
  {
    name: ROUTE_RECURRING_ORDER_CANCEL_DONE,
    screen: () => RecurringOrderCancelDoneScreen,
    title: MONTHLY_SAVING,
    adjustments: withoutLeft,
  },
  // A code that has expired must not lead into another tab.
  { name: ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL, screen: () => ContractUnsuccessfullScreen },
  { name: ROUTE_REPORT_ORDERS, screen: () => ReportOrdersScreen, preset: ReportNavigationOptions },
  {
    name: ROUTE_REPORT_ORDERS_PACKAGE,
    screen: () => ReportOrderPackageScreen,
    preset: ReportNavigationOptions,
  },
  {
    name: ROUTE_REPORT_ORDERS_REPORTS,
    screen: () => ReportOrderReportsScreen,
    preset: ReportNavigationOptions,
  },
  {
    name: ROUTE_REPORT_ORDERS_DELIVERY,
    screen: () => ReportOrderDeliveryScreen,
    preset: ReportNavigationOptions,
  },
];
