import { observer } from 'mobx-react-lite';
import { Screen } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { appStore } from '@core/stores/appStore';

/** Stands in place of a screen whose portfolio is on its way, or did not come. */
export const MissingPortfolio = observer(function MissingPortfolio() {
  const hasFailed = appStore.error && !appStore.loading;
  return (
    <Screen>
      {hasFailed ? <ErrorWithRetry onRetry={() => void appStore.loadPortfolio()} /> : <LoadingIndicator />}
    </Screen>
  );
});
