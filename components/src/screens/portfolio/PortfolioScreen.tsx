import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, RefreshControl } from 'react-native';
import { NavTitle } from '@components/kit/headers';
import { ScreenAnimatedTitle } from '@components/kit/screens';
import { apologize } from '@components/screens/app/apology';
import { useCustomerSwitch } from '@components/screens/customers/useCustomerSwitch';
import { appStore } from '@core/stores/appStore';
import { MissingPortfolio } from '@components/screens/customers/MissingPortfolio';
import { PaymentReceivedModal } from './PaymentReceivedModal';
import { PortfolioContent } from './PortfolioContent';
import { reportStore } from './store/reportStore';
import type { StackScreenProps } from '@components/screens/app/stackScreen';

function loadReports() {
  reportStore.reset();
  void reportStore.init();
}

function refresh() {
  void appStore.refreshPortfolio();
  loadReports();
}

/** The first screen of the portfolio tab. */
export const PortfolioScreen = observer(function PortfolioScreen({
  navigation,
}: Pick<StackScreenProps, 'navigation'>) {
  const { t } = useTranslation();
  const [scrollY] = useState(() => new Animated.Value(0));
  const { customerId, portfolio, portfolioFailed, loading } = appStore;
  const customerSwitch = useCustomerSwitch();

  // Covers the sign-in and every way to switch the customer, before a figure of the one before can show.
  useLayoutEffect(loadReports, [customerId]);

  // They may have failed together with a portfolio that has now come.
  useEffect(() => {
    if (portfolio && !reportStore.combinedIndex && !reportStore.loadingCombinedIndex) loadReports();
  }, [portfolio]);

  // The figures of before a refresh stay in view, and must not pass for new ones.
  useEffect(() => {
    if (portfolio && portfolioFailed) apologize();
  }, [portfolio, portfolioFailed]);

  useEffect(() => navigation.addListener('focus', () => (appStore.showPicker = false)), [navigation]);

  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <NavTitle scrollY={scrollY} title={t('portfolio.text')} /> });
  }, [navigation, scrollY, t]);

  return (
    <>
      {portfolio && !loading ? (
        <ScreenAnimatedTitle
          title={t('portfolio.text')}
          scrollY={scrollY}
          captionElement={customerSwitch.caption}
          scrollViewProps={{ refreshControl: <RefreshControl refreshing={false} onRefresh={refresh} /> }}
        >
          <PortfolioContent portfolio={portfolio} onRefresh={refresh} />
        </ScreenAnimatedTitle>
      ) : (
        <MissingPortfolio caption={customerSwitch.caption} />
      )}
      {customerSwitch.modal}
      <PaymentReceivedModal />
    </>
  );
});
