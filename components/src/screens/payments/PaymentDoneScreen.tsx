/*
 * Shows the closing message of a deposit, one-time or monthly, and names the portfolio as the next
 * screen. Both exported screens share `PaymentDone`, where `isRecurring` changes the title and
 * nothing else.
 */
import { useTranslation } from 'react-i18next';
import { DoneScreen, SuccessMessage } from '@components/kit/statusViews';
import { PaymentSteps } from '@components/kit/steps';
import { Paragraph } from '@components/kit/text';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_PORTFOLIO } from '@core/constants/PortfolioRoutes';

/**
 * The steps count from 0 and the payment itself is step 2, so 3 lies past it and leaves no step
 * current.
 */
const ALL_DONE = 3;

function PaymentDone({ isRecurring }: { isRecurring: boolean }) {
  const { t } = useTranslation();
  return (
    <DoneScreen nextScreen={ROUTE_PORTFOLIO}>
      <PaymentSteps currentStep={ALL_DONE} />
      <SuccessMessage
        title={isRecurring ? t('invest.monthly-invest-done-title') : t('invest.payment-done-title')}
      >
        <Paragraph style={{ textAlign: 'center' }}>{t('invest.payment-done-text')}</Paragraph>
      </SuccessMessage>
    </DoneScreen>
  );
}

export const PaymentDoneScreen = customerStep(() => <PaymentDone isRecurring={false} />);
export const MonthlyPaymentDoneScreen = customerStep(() => <PaymentDone isRecurring />);
