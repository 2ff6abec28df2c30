/**
 * Names the routes for the list of recurring orders, the details of one and the steps of its
 * cancellation.
 */
export const ROUTE_RECURRING_ORDERS_LIST = 'RecurringOrderList';
export const ROUTE_RECURRING_ORDER_DETAILS = 'RecurringOrderDetails';
export const ROUTE_RECURRING_ORDER_CANCEL = 'RecurringOrderCancel';
export const ROUTE_RECURRING_ORDER_CANCEL_VERIFICATION = 'RecurringOrderCancelVerification';
export const ROUTE_RECURRING_ORDER_CANCEL_DONE = 'RecurringOrderCancelDone';
