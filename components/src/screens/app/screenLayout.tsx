import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactElement } from 'react';
import { ScreenBoundary } from '@components/kit/boundaries';
import { ButtonCover } from '@components/kit/buttonCover';
import { PressGuard } from '@components/kit/pressGuard';
import { BehindHeader } from '@components/kit/screens';
import type { Opening } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';

interface ScreenLayoutProps {
  route: { params?: Opening };
  options: { headerTransparent?: boolean };
  children: ReactElement;
}

/**
 * Every navigator takes this as its `screenLayout`: a screen that can't be drawn costs only itself, and one that has just
 * come into view takes no second press.
 */
export const screenLayout = ({ route, options, children }: ScreenLayoutProps) => (
  <BehindHeader value={options.headerTransparent === true}>
    <CustomerScreen params={route.params}>{children}</CustomerScreen>
  </BehindHeader>
);

const CustomerScreen = observer(function CustomerScreen({
  params,
  children,
}: PropsWithChildren<Pick<ScreenLayoutProps['route'], 'params'>>) {
  const { customerId, portfolio, yieldHistory } = appStore;
  const isInView = useIsFocused();
  return (
    <PressGuard isInView={isInView} style={{ flex: 1 }}>
      <ButtonCover isNeeded={params?.coversButton}>
        <ScreenBoundary
          data={[customerId, portfolio, yieldHistory, params]}
          // Most screens draw from it, so it may be what is odd.
          onRetry={() => portfolio && void appStore.refreshPortfolio()}
        >
          {children}
        </ScreenBoundary>
      </ButtonCover>
    </PressGuard>
  );
});
