import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BlurNavigationContent, Screen } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Spacing } from '@components/kit/tokens';
import { appStore } from '@core/stores/appStore';

interface MissingPortfolioProps {
  /** The way to another customer, whose figures may come. */
  caption?: ReactNode;
}

/** Stands in place of a screen whose portfolio is on its way, or did not come. */
export const MissingPortfolio = observer(function MissingPortfolio({ caption }: MissingPortfolioProps) {
  const hasFailed = appStore.portfolioFailed && !appStore.loading;
  if (!hasFailed) {
    return (
      <Screen>
        <LoadingIndicator />
      </Screen>
    );
  }
  return (
    <BlurNavigationContent>
      {caption && <View style={{ paddingTop: Spacing.S32 }}>{caption}</View>}
      <ErrorWithRetry onRetry={() => void appStore.refreshPortfolio()} />
    </BlurNavigationContent>
  );
});
