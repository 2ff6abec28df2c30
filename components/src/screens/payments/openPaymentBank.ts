import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { ROUTE_PORTFOLIO_PAYMENT_BANK } from '@core/constants/PortfolioRoutes';

/**
 * Every payment gets a bank step of its own: `navigate` would go back to one that an earlier order has left in the
 * stack. A second press of the same button finds its screen covered.
 */
export function openPaymentBank(navigation: StackScreenProps['navigation']) {
  if (navigation.isFocused()) navigation.push(ROUTE_PORTFOLIO_PAYMENT_BANK);
}
