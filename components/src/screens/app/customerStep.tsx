import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { type StackScreenProps, useLeaveOnCustomerChange } from './stackScreen';

/** A step of a flow belongs to the customer for whom it was opened, and closes when another comes into view. */
export const customerStep = (Step: ComponentType<StackScreenProps>) =>
  observer(function CustomerStep(props: StackScreenProps) {
    useLeaveOnCustomerChange(props.navigation);
    return <Step {...props} />;
  });

/** A step whose content is all that its page holds. */
export const customerPage = (Content: ComponentType) =>
  customerStep(() => (
    <ScreenWithBlur>
      <PaddingHorizontal>
        <Content />
      </PaddingHorizontal>
    </ScreenWithBlur>
  ));
