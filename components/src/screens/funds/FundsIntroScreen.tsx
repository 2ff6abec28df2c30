/*
 * Shows the recommended funds and below them the customer's funds by style. Each list has a source
 * with a read and a load function, which useRepeatedLoad turns into items, a failure flag and a
 * retry.
 */
import { observer } from 'mobx-react-lite';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry } from '@components/kit/statusViews';
import { Spacing } from '@components/kit/tokens';
import { type StackScreenProps, useLeaveOnCustomerChange } from '@components/screens/app/stackScreen';
import { appStore } from '@core/stores/appStore';
import { BlockedCustomerWarning } from './BlockedCustomerWarning';
import { FundListContent } from './FundListContent';
import { FundRecommendationContent } from './FundRecommendationContent';
import { useRepeatedLoad } from './useRepeatedLoad';

/**
 * Created once at module level, so the hook is given the same object at each render.
 */
const customerFunds = {
  read: () => appStore.customerFunds,
  async load() {
    // Awaited first: if this rejects, the funds are not asked for in this load.
    await appStore.updateIsBlocked();
    await appStore.loadCustomerFunds();
  },
};
const recommendedFunds = {
  read: () => appStore.recommendedFunds,
  load: () => appStore.loadCustomerRecommendedFunds(),
};

function FundsIntroContent() {
  const funds = useRepeatedLoad(customerFunds);
  const recommendations = useRepeatedLoad(recommendedFunds);
  // Only the lists that failed are loaded again on a retry; one that succeeded is left alone. Both
  // failing still gives a single error view.
  const failed = [funds, recommendations].filter(({ hasFailed }) => hasFailed);
  return (
    <>
      <BlockedCustomerWarning style={{ marginTop: Spacing.S16 }} />
      <FundRecommendationContent recommendations={recommendations.items} />
      {failed.length > 0 && <ErrorWithRetry onRetry={() => failed.forEach(({ retry }) => retry())} />}
      <FundListContent funds={funds.items ?? []} />
    </>
  );
}

/** The funds that are open to the customer. */
export const FundsIntroScreen = observer(function FundsIntroScreen({ navigation }: StackScreenProps) {
  useLeaveOnCustomerChange(navigation);
  return (
    <ScreenWithBlur>
      <PaddingHorizontal style={{ flexGrow: 1 }}>
        <FundsIntroContent />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});
