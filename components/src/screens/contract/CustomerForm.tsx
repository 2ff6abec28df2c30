/*
 * Lets a new or an existing customer check and complete their data, then stores the answers and
 * moves on. CustomerForm waits for the record, and LoadedCustomerForm copies it into a form that
 * is separate from the store until a valid submission writes it back. Values the bank already had
 * are locked for existing customers, and a locked phone keeps following the store.
 */
import { runInAction, toJS } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ButtonActionWithErrors } from '@components/kit/formErrors';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Title } from '@components/kit/text';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { ROUTE_CONTRACT_ACCOUNT_NUMBER, ROUTE_CONTRACT_CUSTOMER_FORM } from '@core/constants/ContractRoutes';
import { ROUTE_ONBOARDING_CUSTOMER_FORM } from '@core/constants/OnboardingRoutes';
import { formatIban } from '@core/helpers/formatTexts';
import type { Navigate } from '@core/navigation/routeParams';
import { nextContractRoute, nextOnboardingRoute } from '@core/questionnaire/questionRouting';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { BackgroundBoxes, ContactBox, MarketingBox, PersonBox } from './CustomerFormBoxes';
import { customerFormValidationSchema } from './customerFormSchema';
import { useCustomerRecord } from './useCustomerRecord';

interface CustomerFormProps {
  navigate: Navigate;
  isOnboarding: boolean;
}

/** Of a customer who updates the contract. */
const knownAccount = () => formatIban(appStore.activeCustomer.bankAccountNumber);

/** Whose money is paid somewhere already is not asked for an account. */
function routeAfterForm(isOnboarding: boolean) {
  if (isOnboarding) return nextOnboardingRoute(ROUTE_ONBOARDING_CUSTOMER_FORM);
  // With a known account, the account step is named as the one just done, so routing continues
  // after it. Otherwise the form is named and the account step comes next.
  return nextContractRoute(knownAccount() ? ROUTE_CONTRACT_ACCOUNT_NUMBER : ROUTE_CONTRACT_CUSTOMER_FORM);
}

/** The person's data, to be checked and completed. */
export const CustomerForm = observer(function CustomerForm(props: CustomerFormProps) {
  const { customer, error, retry } = useCustomerRecord(props.isOnboarding);
  if (customer) return <LoadedCustomerForm {...props} />;
  return error ? <ErrorWithRetry onRetry={retry} /> : <LoadingIndicator />;
});

/**
 * A component of its own, because the starting values are taken at its first render and need a
 * customer by then.
 */
const LoadedCustomerForm = observer(function LoadedCustomerForm({
  navigate,
  isOnboarding,
}: CustomerFormProps) {
  const { t } = useTranslation();
  // Taken once, as a plain copy, so typing changes the form alone and later store changes do not
  // reset it.
  const [defaultValues] = useState(() => ({
    ...toJS(questionStore.customer),
    discountCode: questionStore.discountCode,
  }));
  const form = useSchemaForm({ schema: customerFormValidationSchema, defaultValues });
  // react-hook-form tracks only the parts of formState that are read during rendering, so both
  // have to be read here.
  const { errors, touchedFields } = form.formState;

  // What the bank knows of its customer stays as it is, but for slips made here.
  const known = isOnboarding ? undefined : questionStore.loadedCustomer;
  const isPhoneLocked = Boolean(known?.phone);

  // The way to another number leads through the profile and back.
  const { setValue } = form;
  // Undefined while the phone can be edited, so the effect never overwrites a number being typed.
  const lockedPhone = isPhoneLocked ? questionStore.customer.phone : undefined;
  useEffect(() => {
    if (lockedPhone) setValue('phone', lockedPhone);
  }, [lockedPhone, setValue]);

  // Called only when the schema accepts the values. The discount code is split off, as it is
  // stored apart from the customer.
  const submit = form.handleSubmit(({ discountCode, ...customer }) => {
    // One action, so observers never see the new customer with the old discount code.
    runInAction(() => {
      // The account has a step of its own, which may have been done already, or be left out.
      const { bankAccountNumber } = questionStore.customer;
      // The store's account wins over the copy in the form: FI99 entered meanwhile is kept. If it
      // is empty, a new customer gets an empty account and an existing one the account the bank
      // knows.
      questionStore.customerMaybe = {
        ...customer,
        bankAccountNumber: bankAccountNumber || (isOnboarding ? '' : knownAccount()),
      };
      questionStore.setDiscountCode(discountCode);
    });
    const next = routeAfterForm(isOnboarding);
    // Without a next route the answers are stored and the form stays open.
    if (next) navigate(next);
  });

  return (
    <FormProvider {...form}>
      <PaddingHorizontal>
        <Title>{t('questions.onboardingCustomerForm.checkinfo')}</Title>
        <PersonBox isBirthCountryLocked={Boolean(known?.countryOfBirth)} />
        <ContactBox isPhoneLocked={isPhoneLocked} />
        <BackgroundBoxes />
        <MarketingBox isOnboarding={isOnboarding} />
        <ButtonActionWithErrors
          title={t('button.next')}
          errors={errors}
          touched={touchedFields}
          onPress={submit}
        />
      </PaddingHorizontal>
    </FormProvider>
  );
});
