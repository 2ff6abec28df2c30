/*
 * Chooses between nothing, an error with a retry, a loading indicator and the fund's holdings,
 * from a lookup result received as props. As an observer it also follows the loading flag of the
 * app store.
 */
import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import type { useFund } from '@components/screens/funds/useFund';
import { appStore } from '@core/stores/appStore';
import { FundPie } from './FundPie';

type FundPieContainerProps = ReturnType<typeof useFund> & { containerStyle?: StyleProp<ViewStyle> };

/** The holdings of a fund that somebody else looks up. */
export const FundPieContainerNoLoad = observer(function FundPieContainerNoLoad({
  fund,
  error,
  retry,
  notFound,
  containerStyle,
}: FundPieContainerProps) {
  const { loadingFund } = appStore;
  if (notFound) return null;
  if (error) {
    return (
      <BoxWithPadding style={containerStyle}>
        <ErrorWithRetry onRetry={retry} />
      </BoxWithPadding>
    );
  }
  // While the store's flag is set, the indicator replaces even a fund that is already at hand.
  if (!fund || loadingFund) return <LoadingIndicator type="inline" style={containerStyle} />;
  return <FundPie fund={fund} containerStyle={containerStyle} />;
});
