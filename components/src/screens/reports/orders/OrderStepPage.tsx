import type { PropsWithChildren } from 'react';
import { UiButton, type UiButtonProps } from '@components/kit/buttons';
import { useLayout } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { BlurNavigationContent, Screen } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { Spacing } from '@components/kit/tokens';

/** The page of one step of an order. */
export const OrderStepPage = ({ children }: PropsWithChildren) => (
  <Screen>
    <UiKeyboardAwareScrollView>
      <BlurNavigationContent>
        <PaddingHorizontal style={{ paddingBottom: Spacing.S40 }}>{children}</PaddingHorizontal>
      </BlurNavigationContent>
    </UiKeyboardAwareScrollView>
  </Screen>
);

/** Leads on from a step: over the full width of a phone, at the right where there is room. */
export function OrderStepButton(props: UiButtonProps) {
  const { isSmall } = useLayout();
  return (
    <UiButton
      {...props}
      containerStyle={[
        { marginTop: Spacing.S32 },
        !isSmall && { alignSelf: 'flex-end', minWidth: WIDTH_ON_WIDE_SCREENS },
      ]}
    />
  );
}

const WIDTH_ON_WIDE_SCREENS = 200;
