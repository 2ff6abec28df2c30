/*
 * Chooses what the home tab shows from observed store state: without a portfolio a fallback with
 * the caption of the customer switch, otherwise a scroll view with the empty or the filled home
 * content. Feedback and the front modals lie outside the scroll view.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Screen } from '@components/kit/screens';
import { UiScrollView } from '@components/kit/scrollViews';
import { Spacing } from '@components/kit/tokens';
import { SimpleFeedback } from '@components/screens/feedback/SimpleFeedback';
import { MissingPortfolio } from '@components/screens/customers/MissingPortfolio';
import { useCustomerSwitch } from '@components/screens/customers/useCustomerSwitch';
import { isAndroid } from '@core/platform/platformFlags';
import { appStore } from '@core/stores/appStore';
import { FrontModals } from './FrontModals';
import { dayTimeText } from './greeting';
import { HomeContent } from './HomeContent';
import { HomeEmpty } from './HomeEmpty';

/** What the customer owns and how it moves. Sign-in and customer switches load it. */
export const HomeScreen = observer(function HomeScreen() {
  // The greeting is drawn at random, so it is kept in state: drawn in the render, it could change
  // with each store update.
  const [greeting] = useState(() => dayTimeText(new Date()));
  // Its modal is rendered beside both branches, so it works with or without a portfolio.
  const customerSwitch = useCustomerSwitch();
  return (
    <>
      {appStore.portfolio ? (
        <Screen>
          <UiScrollView contentContainerStyle={{ paddingBottom: isAndroid ? Spacing.S8 : Spacing.S64 }}>
            {appStore.showEmptyHomeScreen ? <HomeEmpty /> : <HomeContent greeting={greeting} />}
          </UiScrollView>
          {appStore.showFeedbackModal && !appStore.simpleFeedbackDismissed && <SimpleFeedback />}
          <FrontModals />
        </Screen>
      ) : (
        <MissingPortfolio caption={customerSwitch.caption} />
      )}
      {customerSwitch.modal}
    </>
  );
});
