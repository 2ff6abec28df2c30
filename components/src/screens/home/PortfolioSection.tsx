/*
 * Places the portfolio value on the home screen, with a chevron and a press that opens the
 * portfolio tab; the loading state comes from the store.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Spacing } from '@components/kit/tokens';
import { ROUTE_PORTFOLIO_TAB } from '@core/constants/AppRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { PortfolioValueBox } from './PortfolioValueBox';

/**
 * A negative market value is shown as zero: -5 becomes 0, 250 stays 250.
 */
export const PortfolioSection = observer(function PortfolioSection({ marketValue }: { marketValue: number }) {
  const { navigate } = useNavigation();
  return (
    <View style={{ marginBottom: Spacing.S24 }}>
      <PortfolioValueBox
        value={Math.max(marketValue, 0)}
        loading={appStore.loading}
        showChevron
        onPress={() => navigate(ROUTE_PORTFOLIO_TAB)}
      />
    </View>
  );
});
