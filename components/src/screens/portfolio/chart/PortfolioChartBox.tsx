/*
 * Decides from appStore whether there is a yield chart to draw, and wraps it so that a tap beside
 * the open picker closes it.
 */
import { observer } from 'mobx-react-lite';
import { Spacing } from '@components/kit/tokens';
import { appStore } from '@core/stores/appStore';
import { PickerClosingArea } from './PickerClosingArea';
import { PortfolioChartContainer } from './PortfolioChartContainer';

/** The yield chart of the customer now viewed, once there is a course to show. */
export const PortfolioChartBox = observer(function PortfolioChartBox() {
  const { portfolio, yieldHistory, hasPortfolio, hasPreviousHistory } = appStore;
  // Without a history this is Number(undefined), which is NaN, and NaN > 1 is false. A single
  // point is no course either.
  const hasCourse = hasPortfolio && hasPreviousHistory && Number(yieldHistory?.timeSerieItems.length) > 1;
  if (!portfolio || !yieldHistory || !hasCourse) return null;
  return (
    <PickerClosingArea style={{ marginBottom: Spacing.S24 }}>
      <PortfolioChartContainer yieldHistory={yieldHistory} portfolio={portfolio} />
    </PickerClosingArea>
  );
});
