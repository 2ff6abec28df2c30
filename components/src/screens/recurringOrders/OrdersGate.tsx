import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { appStore } from '@core/stores/appStore';

/** The next drawing tells of a failure. */
export const reloadOrders = () => void appStore.fetchOrders().catch(() => undefined);

const retry = () => void appStore.loadMissingOrders().catch(() => undefined);

/** An order that could not be read must not look like none. */
export const OrdersGate = observer(function OrdersGate({ children }: { children: ReactNode }) {
  const { ordersLoaded, loadingOrders, loading } = appStore;
  if (ordersLoaded) return children;
  return loadingOrders || loading ? <LoadingIndicator /> : <ErrorWithRetry onRetry={retry} />;
});
