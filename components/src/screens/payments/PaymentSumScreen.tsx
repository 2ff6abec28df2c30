/*
 * Asks for the sum of a deposit, with one form for both the one-time and the monthly flow. The
 * done key of the keyboard and the button at the bottom run the same submit handler, which
 * validates the text first. A sum that passes is put into the shared store as a number, and then
 * the next step opens: the monthly route or a bank step. The two exported screens differ in a
 * single flag.
 */
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { InfoContainer } from '@components/kit/borderContainers';
import { ButtonAbsolute, fadingStripHeight } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentSteps } from '@components/kit/steps';
import { ParagraphBoldFirst, Title } from '@components/kit/text';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { customerStep } from '@components/screens/app/customerStep';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { ROUTE_PORTFOLIO_PAYMENT_MONTHLY } from '@core/constants/PortfolioRoutes';
import { readSum } from '@core/helpers/numbers';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { openPaymentBank } from './openPaymentBank';
import { SumField } from './SumField';
import { paymentSumValidationSchema } from './sumSchemas';

interface PaymentSumProps extends Pick<StackScreenProps, 'navigation'> {
  isMonthly: boolean;
}

/**
 * The form holds text, the store a number: '12,5' is kept as 12.5. The schema reads the text with
 * the same function, so the number that passed the minimum is the number stored.
 */
const keepSum = (entered: string) => {
  appStore.newInvestment = readSum(entered);
};

function PaymentSum({ isMonthly, navigation }: PaymentSumProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const form = useSchemaForm({ schema: paymentSumValidationSchema, defaultValues: { sum: '' } });
  // Runs only after validation has passed, so refused text never reaches the store. The sum is
  // stored before the next screen opens, because a step that copies the store as it opens, the way
  // `usePurchase` does, would otherwise hold the previous sum.
  const submit = form.handleSubmit(({ sum }) => {
    keepSum(sum);
    if (isMonthly) navigate(ROUTE_PORTFOLIO_PAYMENT_MONTHLY);
    else openPaymentBank(navigation);
  });
  return (
    <>
      <ScreenWithBlur>
        <PaymentSteps currentStep={1} />
        <PaddingHorizontal>
          <Title>{t('invest.sum-title')}</Title>
          <FormProvider {...form}>
            <SumField label={t('steps.sum')} onSubmit={submit} />
          </FormProvider>
          {isMonthly && (
            <InfoContainer>
              <ParagraphBoldFirst>{t('invest.monthly-info')}</ParagraphBoldFirst>
            </InfoContainer>
          )}
          <View style={{ height: fadingStripHeight() }} />
        </PaddingHorizontal>
      </ScreenWithBlur>
      <ButtonAbsolute title={t('button.continue')} onPress={submit} />
    </>
  );
}

/** The sum of a deposit. */
export const PaymentSumScreen = customerStep(({ navigation }) => (
  <PaymentSum isMonthly={false} navigation={navigation} />
));
/** The sum to be paid in every month. */
export const MonthlyPaymentSumScreen = customerStep(({ navigation }) => (
  <PaymentSum isMonthly navigation={navigation} />
));
