/*
 * Changes the username, which is an email address, in two steps. The form asks the service for the
 * change and moves on only if the address is accepted; the second screen has the customer enter a
 * code. When the code is right, the customer's records and the stored credentials get the new
 * address and the done screen ends the flow. The steps share the address and the confirmation id
 * through questionStore and appStore, not through the route.
 */
import type { TFunction } from 'i18next';
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { object, string } from 'yup';
import { UiButton } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';
import { useLayout } from '@components/kit/layout';
import { DoneScreen, SuccessMessage } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { customerPage } from '@components/screens/app/customerStep';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { prepareOperation } from '@components/screens/sms/confirmedOperation';
import { SmsVerification } from '@components/screens/sms/SmsVerification';
import { authentication } from '@core/backend/authentication/authenticationService';
import {
  ROUTE_PROFILE,
  ROUTE_PROFILE_CHANGE_USERNAME_DONE,
  ROUTE_PROFILE_CHANGE_USERNAME_VERIFICATION,
} from '@core/constants/ProfileRoutes';
import { conflict } from '@core/http/serviceResult';
import { storedCredentialsOfNow } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { changeCustomerRecords } from '@core/stores/customerRecords';
import { questionStore } from '@core/stores/questionStore';

/**
 * Only the form of the address is checked here; whether it may be used is for the service to say.
 */
const schema = (t: TFunction) =>
  object({
    username: string().email(t(ErrorMessages.incorrectEmail)).required(t(ErrorMessages.missingEmail)),
  });

/** Asks for a code that confirms the address. Only an empty list of faults means that it may be used. */
function requestUsername(username: string) {
  // Set before the request, because the verification screen reads it from the store when it
  // mounts. A new attempt overwrites it.
  questionStore.email = username;
  return prepareOperation(async () => {
    // An empty list passes the result on. A list with one fault, a missing list and a missing
    // response all become a conflict, since undefined is not equal to 0.
    const result = await authentication.changeUsername(username);
    return result.response?.validationErrors?.length === 0 ? result : conflict;
  });
}

function ChangeUsernameForm() {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const steps = useFlowSteps();
  const form = useSchemaForm({ schema, defaultValues: { username: '' } });
  const { isSubmitting } = form.formState;

  // The outcome of requestUsername decides the way: an accepted address opens the verification,
  // and anything else puts an error on the field and leaves the customer on this page.
  const submit = form.handleSubmit(async ({ username }) => {
    const isAccepted = await requestUsername(username);
    if (isAccepted) steps.open(ROUTE_PROFILE_CHANGE_USERNAME_VERIFICATION);
    else form.setError('username', { message: t('validation.incorrect-username') });
  });

  return (
    <FormProvider {...form}>
      <Title>{t('profile.change-username')}</Title>
      <Paragraph>{t('profile.change-username-confirmation-info')}</Paragraph>
      <UiFormAutoFocus>
        <UiTextInputFormAutoFocus
          name="username"
          type="email"
          label={t('email')}
          grayBackground={isSmall}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </UiFormAutoFocus>
      <UiButton title={t('button.continue')} loading={isSubmitting} onPress={submit} />
    </FormProvider>
  );
}

export const ChangeUsernameScreen = customerPage(ChangeUsernameForm);

function ChangeUsernameVerification() {
  const { t } = useTranslation();
  const steps = useFlowSteps();
  // What is confirmed here is what was asked for, whatever another flow prepares meanwhile.
  const [{ id, customerId, email }] = useState({
    id: appStore.smsConfirmationId,
    customerId: appStore.customerId,
    email: questionStore.email,
  });

  // React calls the function on mounting and keeps its promise as state. The credentials are thus
  // those at the start of the verification, not those in place when the code has been accepted.
  const [storedCredentials] = useState(storedCredentialsOfNow);

  // Runs after the code is accepted. The records of the customer captured above change first, even
  // if another customer is shown by now, and then the stored credentials. The done screen waits
  // for that write.
  const finish = async () => {
    if (email) {
      changeCustomerRecords(customerId, { email });
      const replaceStored = await storedCredentials;
      await replaceStored({ email });
    }
    // Stands outside the condition, so the flow ends also when no address was captured.
    steps.endWith(ROUTE_PROFILE_CHANGE_USERNAME_DONE);
  };

  // The code was already requested by the form, so preparing here only returns the captured id and
  // sends nothing. A conflict leads back to the profile through the same endWith that finishes the
  // flow.
  return (
    <SmsVerification
      t={t}
      title={t('profile.username-verification')}
      description={t('profile.username-change-verification')}
      onPrepareVerification={async () => id}
      onSuccess={() => void finish()}
      afterConflictNavigateTo={ROUTE_PROFILE}
      navigate={steps.endWith}
    />
  );
}

export const ChangeUsernameVerificationScreen = customerPage(ChangeUsernameVerification);

export function ChangeUsernameDoneScreen() {
  const { t } = useTranslation();
  return (
    <DoneScreen>
      <SuccessMessage title={t('profile.login-updated')} />
    </DoneScreen>
  );
}
