/*
 * Shows payment instructions as pages of the profile; the two exported screens differ only in the
 * flag that they pass on.
 */
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { Spacing } from '@components/kit/tokens';
import { PaymentInfoSection } from '@components/screens/payments/PaymentInfoSection';

/**
 * The sum is hidden in both cases, since these pages are opened without any particular payment.
 */
const ProfilePaymentInfoScreen = ({ isConsultative }: { isConsultative: boolean }) => (
  <ScreenWithBlur>
    <PaddingHorizontal style={{ paddingTop: Spacing.S24 }}>
      <PaymentInfoSection hideSum isConsultative={isConsultative} />
    </PaddingHorizontal>
  </ScreenWithBlur>
);

/** How to pay money into the managed portfolio. */
export const DigiPaymentInfoScreen = () => <ProfilePaymentInfoScreen isConsultative={false} />;
/** How to pay for fund orders. */
export const ConsPaymentInfoScreen = () => <ProfilePaymentInfoScreen isConsultative />;
