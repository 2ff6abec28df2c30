/*
 * Takes a new customer through the first payment: choosing the sum, then paying through a bank or
 * by a transfer. The sum is kept in appStore.newInvestment, where the transfer screen reads it, so
 * it has to be written before the next step opens. Each screen also has a way to put the payment
 * off, which opens the app just as a finished payment does. A sum below SMALLEST_PLAN goes through
 * only after a reminder.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TouchableOpacityProps, View } from 'react-native';
import { useAnnouncement } from '@components/kit/announcement';
import { ButtonAbsoluteWithSecondary, UiButton } from '@components/kit/buttons';
import { useIgnoreSecondPress } from '@components/kit/pressGuard';
import { Paragraph, TextError, TextMedium, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { BankSelection } from '@components/screens/payments/BankSelection';
import { PaymentInfoSection } from '@components/screens/payments/PaymentInfoSection';
import { PaymentSumInfo } from '@components/screens/payments/PaymentSumInfo';
import { SumField } from '@components/screens/payments/SumField';
import { paymentSumValidationSchema } from '@components/screens/payments/sumSchemas';
import { OnboardingContainer } from '@components/screens/questions/OnboardingContainer';
import { Colors } from '@core/constants/Colors';
import { ROUTE_APP } from '@core/constants/AppRoutes';
import { ROUTE_ONBOARDING_PAYMENT_SUM } from '@core/constants/OnboardingRoutes';
import { readSum } from '@core/helpers/numbers';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { SMALLEST_PLAN } from './SmallPlanRemark';
import { openNextStep } from './openNextStep';

// Whoever does not pay now finds the app ready all the same.
const openApp = () => NavigationService.navigate(ROUTE_APP);

/** Under the main button that is pinned to the lower end of a screen. */
const SecondayActionBottom = ({ children, ...props }: TouchableOpacityProps) => (
  <UiTouchable {...props} style={styles.secondaryAction}>
    <TextMedium color={Colors.primary} style={{ textAlign: 'center' }}>
      {children}
    </TextMedium>
  </UiTouchable>
);

/**
 * The field holds text, so the sum is turned into a number here, before it is compared or shown
 * elsewhere.
 */
const keepSum = (entered: string) => {
  appStore.newInvestment = readSum(entered);
};

/** The sum that a new customer invests first, as planned at the start. */
export function OnboardingPaymentSumScreen() {
  const { t } = useTranslation();
  // Goes from false to true once and never back while the screen is mounted. After the reminder
  // any sum that passes the schema is let through, even if it has been changed to another small
  // one.
  const [isReminded, setReminded] = useState(false);
  const ignoreSecondPress = useIgnoreSecondPress();
  // Gets its text only when the reminder appears, so that it is announced then and not when the
  // screen opens.
  const alert = useAnnouncement(isReminded ? t('invest.invest-remark') : undefined);
  // The form starts with the sum planned earlier, as a string because the field is edited as text.
  const form = useSchemaForm({
    schema: paymentSumValidationSchema,
    defaultValues: { sum: String(questionStore.initialInvestment) },
  });

  // Runs only with a sum that the schema accepts. With 500 the first press stores 500, shows the
  // reminder and stays; the second press goes on. With 1000 the first press goes on at once, as
  // the limit itself is not small.
  const submit = form.handleSubmit(({ sum }) => {
    keepSum(sum);
    // Small sums are welcome, once the customer knows what becomes of them.
    const isSmall = appStore.newInvestment < SMALLEST_PLAN;
    if (isReminded || !isSmall) return openNextStep(ROUTE_ONBOARDING_PAYMENT_SUM);
    // Keeps the second tap of a quick double press from confirming a reminder that nobody has had
    // time to read.
    ignoreSecondPress();
    setReminded(true);
  });

  return (
    <>
      <OnboardingContainer>
        <Title>{t('onboarding.payment-sum-title')}</Title>
        <Paragraph>{t('onboarding.payment-sum-content')}</Paragraph>
        <Title>{t('steps.first-investment')}</Title>
        <FormProvider {...form}>
          <SumField label={t('invest.sum-title')} onSubmit={submit} />
        </FormProvider>
        {isReminded && <TextError {...alert}>{t('invest.invest-remark')}</TextError>}
        <View style={styles.roomForButtons} />
      </OnboardingContainer>
      <ButtonAbsoluteWithSecondary title={t('button.continue')} onPress={submit} />
      <SecondayActionBottom onPress={openApp}>{t('button.first-invest-later')}</SecondayActionBottom>
    </>
  );
}

/**
 * For screens where the button follows the content; the sum screen pins its own version to the
 * lower end instead.
 */
function LaterButton() {
  const { t } = useTranslation();
  return (
    <UiButton
      type="secondaryplain"
      title={t('button.first-invest-later')}
      onPress={openApp}
      containerStyle={{ marginVertical: Spacing.S16 }}
    />
  );
}

export function OnboardingBankScreen() {
  // The bank may report success after the customer has moved on. Asking isOpen at that moment, not
  // at render, keeps a late answer from pulling them into the app.
  const steps = useFlowSteps();
  return (
    <OnboardingContainer>
      <BankSelection isOnboarding onSuccess={() => steps.isOpen() && openApp()} />
      <LaterButton />
    </OnboardingContainer>
  );
}

/** How to pay the first investment by a transfer. */
export const OnboardingTransactionScreen = observer(function OnboardingTransactionScreen() {
  const { t } = useTranslation();
  return (
    <OnboardingContainer>
      <PaymentSumInfo title="invest.bank-transaction" sum={appStore.newInvestment} isOnboarding />
      <PaymentInfoSection sum={appStore.newInvestment} isConsultative={false} />
      <UiButton
        title={t('button.bank-transaction-done')}
        onPress={openApp}
        containerStyle={{ marginTop: Spacing.S24 }}
      />
      <LaterButton />
    </OnboardingContainer>
  );
});

/**
 * The spacer of 140 at the end of the sum screen keeps its last lines clear of the two buttons
 * that lie over the lower end.
 */
const styles = StyleSheet.create({
  secondaryAction: { position: 'absolute', left: 0, right: 0, bottom: 30 },
  roomForButtons: { height: 140 },
});
