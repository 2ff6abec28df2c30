/*
 * Asks the customer for the sum of a fund order, with one form behind both the one-off and the
 * monthly screen. The outer component takes the fund's id from appStore and loads the fund, and
 * the form is mounted only when the fund has arrived. A valid sum is written to appStore together
 * with the payment type, and only then does the customer move on: to the due date for a monthly
 * order, to the distribution for a one-off. The form's first values come from the same store.
 */
import { observer } from 'mobx-react-lite';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ButtonAbsolute, fadingStripHeight } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { Screen, ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { PaymentStepsFund } from '@components/kit/steps';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { customerStep } from '@components/screens/app/customerStep';
import { SumField } from '@components/screens/payments/SumField';
import { paymentFundSumValidationSchema } from '@components/screens/payments/sumSchemas';
import { ROUTE_DUE_DATE, ROUTE_FUNDS_INVEST_DISTRIBUTION } from '@core/constants/FundRoutes';
import { readSum } from '@core/helpers/numbers';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { useFund } from './useFund';

interface FundInvestStartProps {
  /** Every month rather than once. */
  recurring: boolean;
}

/**
 * Used for the form's first values and for the store alike, so the two hold the same words.
 */
const paymentTypeOf = (recurring: boolean) => (recurring ? 'recurring' : 'onetime');

/** Begins with the sum of the last order. */
export const getInitialFundFormValues = (recurring: boolean) => ({
  sum: appStore.newInvestment > 0 ? String(appStore.newInvestment) : '',
  paymentDay: appStore.paymentDay,
  paymentType: paymentTypeOf(recurring),
  ticker: appStore.fundId ?? '',
});

/**
 * The form keeps the sum as text and the store as a number, which getInitialFundFormValues turns
 * back into text: 100 becomes '100', while 0 gives an empty field.
 */
const keepSum = (recurring: boolean, entered: string) =>
  Object.assign(appStore, { paymentType: paymentTypeOf(recurring), newInvestment: readSum(entered) });

const FundInvestStartContent = observer(function FundInvestStartContent({ recurring }: FundInvestStartProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const form = useSchemaForm({
    schema: paymentFundSumValidationSchema,
    defaultValues: getInitialFundFormValues(recurring),
  });
  // The callback runs only when the schema accepts the values, so a rejected sum neither reaches
  // the store nor leads to the next screen.
  const submit = form.handleSubmit(({ sum }) => {
    keepSum(recurring, sum);
    navigate(recurring ? ROUTE_DUE_DATE : ROUTE_FUNDS_INVEST_DISTRIBUTION);
  });
  // Goes to one of two places: fixed at the top for a one-off order, first among the children for
  // a monthly one.
  const steps = <PaymentStepsFund currentStep={0} recurring={recurring} />;
  return (
    <Screen>
      <ScreenWithBlur fixedTop={!recurring && steps}>
        {recurring && steps}
        <PaddingHorizontal>
          <Title>
            {recurring ? t('app.calculator.monthlyinvestment') : t('app.calculator.oneoffinvestment')}
          </Title>
          <Paragraph>{t('invest.sum-title')}</Paragraph>
          <FormProvider {...form}>
            <View style={{ marginTop: Spacing.S24 }}>
              <SumField label={t('invest.sum')} onSubmit={submit} />
            </View>
          </FormProvider>
          <View style={{ height: fadingStripHeight() }} />
        </PaddingHorizontal>
      </ScreenWithBlur>
      {!appStore.loadingFund && <ButtonAbsolute title={t('button.continue')} onPress={submit} />}
    </Screen>
  );
});

/**
 * The content has the fund's id as its key, so another fund mounts a new form with its own first
 * values instead of keeping what was typed for the previous one.
 */
const FundInvestStart = observer(function FundInvestStart({ recurring }: FundInvestStartProps) {
  const { fundId } = appStore;
  // Stands before the early returns because hooks must run in the same order at each render; an
  // empty id is passed on as undefined.
  const { fund, error, notFound, retry } = useFund(fundId || undefined);
  if (!fundId) return null;
  if (error || notFound) {
    return (
      <Screen>
        <ErrorWithRetry onRetry={retry} />
      </Screen>
    );
  }
  // The least sum depends on the fund.
  return fund ? <FundInvestStartContent key={fundId} recurring={recurring} /> : <LoadingIndicator />;
});

/** The sum of a fund order. */
export const FundInvestStartScreen = customerStep(() => <FundInvestStart recurring={false} />);
/** The sum to be invested in a fund every month. */
export const FundInvestStartMonthlyScreen = customerStep(() => <FundInvestStart recurring />);
