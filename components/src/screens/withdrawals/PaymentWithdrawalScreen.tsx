/*
 * Places the withdrawal form in a scrolling page under the header and chooses the step that
 * follows. The form owns the values and the button, while this code hands it a layout and a
 * callback. The callback runs after the withdrawal has been kept, and reads the mode at that
 * moment, not at render.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { fadingStripHeight } from '@components/kit/buttons';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { BlurNavigationContent, Screen } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_FUNDS_INVEST_DISTRIBUTION_WITHDRAW } from '@core/constants/FundRoutes';
import { ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_VERIFICATION } from '@core/constants/PortfolioRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { PaymentWithdrawalForm } from './PaymentWithdrawalForm';
import { isFundSale } from './withdrawal';
import { WithdrawalHeader } from './WithdrawalHeader';

/**
 * Defined outside any render on purpose: a component created anew on each render would be a new
 * type to React, which would remount the fields and lose their focus. The empty view at the end
 * leaves room for the strip around the button below.
 */
const FormContainer = ({ children }: PropsWithChildren) => (
  <UiKeyboardAwareScrollView>
    <BlurNavigationContent>
      <WithdrawalHeader />
      <PaddingHorizontal>
        <UiFormAutoFocus>{children}</UiFormAutoFocus>
        <View style={{ height: fadingStripHeight() }} />
      </PaddingHorizontal>
    </BlurNavigationContent>
  </UiKeyboardAwareScrollView>
);

/** A fund sale is previewed first, a withdrawal from the managed portfolio confirmed at once. */
const openNextStep = () =>
  NavigationService.navigate(
    isFundSale() ? ROUTE_FUNDS_INVEST_DISTRIBUTION_WITHDRAW : ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_VERIFICATION,
  );

/** The first step of a withdrawal. */
export const PaymentWithdrawalScreen = customerStep(() => (
  <Screen>
    <PaymentWithdrawalForm container={FormContainer} onSubmit={openNextStep} />
  </Screen>
));
