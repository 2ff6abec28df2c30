/*
 * Lists the screens for reports, orders and recurring orders. The two detail screens with an
 * opener of their own are reached by pressing a row of their list, so the app itself supplies what
 * they show.
 */
import type { Page } from '@playwright/test';
import {
  ROUTE_CONTRACTS,
  ROUTE_ORDERS,
  ROUTE_REPORT_ARCHIVE,
  ROUTE_REPORT_ORDERS,
  ROUTE_REPORT_ORDERS_DELIVERY,
  ROUTE_REPORT_ORDERS_PACKAGE,
  ROUTE_REPORT_ORDERS_REPORTS,
} from '@core/constants/AppRoutes';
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
import type { RouteName } from '@core/navigation/routeParams';
import { inView } from '../inView';
import { openRoute } from '../openRoute';
import type { Screens } from './screen';

/** Presses the first row of a list: each begins with its date. */
const openFirstRow = (list: RouteName) => async (page: Page) => {
  await openRoute(page, list);
  // The pattern finds a date such as 02.03.2026 anywhere in a button's name, which passes over
  // buttons without one. The click waits for a match, so the rows may still be loading when the
  // route opens.
  await inView(page.getByRole('button', { name: /\d\d\.\d\d\.\d{4}/ }))
    .first()
    .click();
};

export const reportScreens: Screens = {
  [ROUTE_REPORT]: {},
  [ROUTE_REPORT_ARCHIVE]: {},
  [ROUTE_CONTRACTS]: {},
  [ROUTE_ORDERS]: {},
  [ROUTE_REPORT_TRANSACTION]: {},
  [ROUTE_REPORT_TRANSACTION_DETAIL]: { open: openFirstRow(ROUTE_REPORT_TRANSACTION) },
  [ROUTE_REPORT_PROFIT]: {},
  [ROUTE_REPORT_PROFIT_DETAIL]: { open: openFirstRow(ROUTE_REPORT_PROFIT) },
  [ROUTE_REPORT_DISCOUNT]: {},
  [ROUTE_REPORT_FEE]: {},
  [ROUTE_RECURRING_ORDERS_LIST]: {},
  [ROUTE_RECURRING_ORDER_DETAILS]: {
    // The braces matter: without them the assigned id would be returned and handed to the route as
    // its parameters.
    params: ({ appStore }) => {
      // The customer needs at least one recurring order, or reading its id throws.
      appStore.recurringOrderId = appStore.recurringOrders[0].id;
    },
  },
  [ROUTE_RECURRING_ORDER_CANCEL]: {},
  [ROUTE_RECURRING_ORDER_CANCEL_VERIFICATION]: {},
  [ROUTE_RECURRING_ORDER_CANCEL_DONE]: {},
  [ROUTE_REPORT_ORDERS]: {},
  [ROUTE_REPORT_ORDERS_PACKAGE]: {},
  [ROUTE_REPORT_ORDERS_REPORTS]: { params: { orderId: 'new' } },
  [ROUTE_REPORT_ORDERS_DELIVERY]: {},
};
