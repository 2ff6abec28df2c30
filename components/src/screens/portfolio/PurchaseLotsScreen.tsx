/*
 * Takes a position from the route, puts its name in the header and loads what its page needs.
 * Security starts three loads side by side, for the combined index, the purchase lots and the
 * token for documents, and mounts PurchaseLotsContent when none of them is failed or loading.
 * Until then it shows an error with a retry, or an indicator.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { BlurNavigationContent, Screen } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { positionName } from './positionName';
import { useCombinedIndexByTicker, usePdfToken, usePurchaseLots } from './reportLoaders';
import { PurchaseLotsContent } from './security/PurchaseLotsContent';
import { type StackScreenProps, useLeaveOnCustomerChange } from '@components/screens/app/stackScreen';

/** One security of the portfolio: its course, its documents and its purchase lots. */
export const PurchaseLotsScreen = observer(function PurchaseLotsScreen({
  navigation,
  route,
}: StackScreenProps<{ assetClassItem: AssetClassItem }>) {
  // Without the parameter the screen stays empty and its title undefined.
  const item = route.params?.assetClassItem;
  const title = item && positionName(item);
  useLeaveOnCustomerChange(navigation);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  // The key mounts Security anew for another ticker, so no state of the loads for the one before
  // is carried over.
  return <Screen>{item && <Security key={item.ticker} item={item} />}</Screen>;
});

function Security({ item }: { item: AssetClassItem }) {
  const { ticker = '' } = item;
  const index = useCombinedIndexByTicker(ticker);
  const lots = usePurchaseLots(ticker);
  const token = usePdfToken();
  const loads = [index, lots, token];

  // Errors go before loading, so one failure shows at once even while the others still run. The
  // retry reaches the first failed load only; if two have failed, the second shows its own error
  // once the first has none.
  const failed = loads.find(({ error }) => error);
  if (failed) return <ErrorWithRetry onRetry={() => failed.setRetry(true)} />;
  if (loads.some(({ loading }) => loading)) return <LoadingIndicator />;
  return (
    <UiKeyboardAwareScrollView>
      <BlurNavigationContent>
        <PurchaseLotsContent
          purchaseLots={lots.purchaseLots}
          combinedIndex={index.combinedIndex}
          assetClassItem={item}
          token={token.token}
        />
      </BlurNavigationContent>
    </UiKeyboardAwareScrollView>
  );
}
