/*
 * Draws the page of monthly savings with a title shared between the page and the navigation
 * header. Pulling the page down reloads the orders, and OrdersGate holds the list back until they
 * are loaded.
 */
import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, RefreshControl } from 'react-native';
import { NavTitle } from '@components/kit/headers';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenAnimatedTitle } from '@components/kit/screens';
import { customerStep } from '@components/screens/app/customerStep';
import { OrdersGate, reloadOrders } from './OrdersGate';
import { RecurringOrderList } from './RecurringOrderList';

/** The customer's monthly savings into funds. */
export const RecurringOrderListScreen = customerStep(function RecurringOrderListPage({ navigation }) {
  const { t } = useTranslation();
  // Made once and kept: the scroll view and the header title must share one value, and a new one
  // at each render would part them.
  const [scrollY] = useState(() => new Animated.Value(0));
  const title = t('profile.investmentSection.fund-monthly-saving');

  // A layout effect sets the header before the screen is painted, and again when the translated
  // title changes.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <NavTitle scrollY={scrollY} title={title} />,
      headerRight: () => null,
    });
  }, [navigation, scrollY, title]);

  return (
    <ScreenAnimatedTitle
      title={title}
      scrollY={scrollY}
      scrollViewProps={{ refreshControl: <RefreshControl refreshing={false} onRefresh={reloadOrders} /> }}
    >
      <PaddingHorizontal style={{ flexGrow: 1 }}>
        <OrdersGate>
          <RecurringOrderList />
        </OrdersGate>
      </PaddingHorizontal>
    </ScreenAnimatedTitle>
  );
});
