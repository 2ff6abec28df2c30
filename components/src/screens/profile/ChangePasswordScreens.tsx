/*
 * Changes the password of a signed-in customer. The schema checks both fields, then change sends
 * them to the authentication service, writes the new password to the stored credentials and opens
 * the done screen. A refusal by the service appears at the old password, while an exception
 * appears as a general message above the button. The order inside change matters, because the
 * customer may leave the page while the request runs.
 */
import type { TFunction } from 'i18next';
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { object, string } from 'yup';
import { UiButton } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { ErrorMessage } from '@components/kit/formErrors';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';
import { useLayout } from '@components/kit/layout';
import { DoneScreen, SuccessMessage } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { customerPage } from '@components/screens/app/customerStep';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { authentication } from '@core/backend/authentication/authenticationService';
import { ROUTE_PROFILE_CHANGE_PASSWORD_DONE } from '@core/constants/ProfileRoutes';
import { storedCredentialsOfNow } from '@core/storage/secureItems';

/**
 * It holds for the old password too: one of 9 characters is stopped by the form and never sent.
 */
const SHORTEST_PASSWORD = 10;

/**
 * Both fields build on this rule; the new password adds a test of its own.
 */
const password = (t: TFunction) =>
  string()
    .min(SHORTEST_PASSWORD, t(ErrorMessages.passwordAtLeastNChars))
    .required(t(ErrorMessages.missingPassword));

/**
 * The test isNew reads the sibling field through parent. An empty new password passes it, so that
 * only the rule for missing passwords complains. With "abcdefghij" as the old one, the same text
 * again fails, while "abcdefghiJ" passes.
 */
const schema = (t: TFunction) =>
  object({
    oldPassword: password(t),
    newPassword: password(t).test(
      'isNew',
      t('validation.new-not-same-as-old'),
      (value, { parent }) => !value || value !== parent.oldPassword,
    ),
  });

const defaultValues = { oldPassword: '', newPassword: '' };

function ChangePasswordForm() {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const steps = useFlowSteps();
  const [message, setMessage] = useState<string>();
  const form = useSchemaForm({ schema, defaultValues });
  // It stays true until the promise returned to handleSubmit settles, so it covers the request and
  // the writing of the credentials.
  const { isSubmitting } = form.formState;

  // Resolves also when the service refuses; only a thrown error reaches the catch in submit.
  const change = async (passwords: typeof defaultValues) => {
    // Fetched before the request, so the function that replaces the credentials is at hand when
    // the service has accepted the change.
    const replaceStored = await storedCredentialsOfNow();
    const { success } = await authentication.changePasswordSimple(passwords);
    // Nothing is stored after a refusal, so the old password stays in the stored credentials.
    if (!success) return form.setError('oldPassword', { message: t('validation.wrong-password') });
    // This comes before the check of the page. A customer who has left meanwhile has a new
    // password all the same, and the stored one must match it.
    await replaceStored({ password: passwords.newPassword });
    if (!steps.isOpen()) return;
    // Clears both typed passwords from the form before the next page opens.
    form.reset();
    steps.open(ROUTE_PROFILE_CHANGE_PASSWORD_DONE);
  };
  // Input that fails the schema never gets here. The catch turns a failed request or a failed
  // write into the general message, and the form leaves its submitting state in either case.
  const submit = form.handleSubmit((passwords) =>
    change(passwords).catch(() => setMessage(t(ErrorMessages.unexpectedError))),
  );

  // Shared by both inputs. The const assertion keeps 'password' a literal type instead of widening
  // it to string.
  const field = {
    type: 'password',
    textContentType: 'password',
    // While the request runs, the typed text is hidden and stays as it is.
    editable: !isSubmitting,
    useEyeOnOff: !isSubmitting,
    grayBackground: isSmall,
  } as const;
  return (
    <FormProvider {...form}>
      <Title>{t('profile.settingsSection.change-password')}</Title>
      <Paragraph>{t('app.questions.onboardingregister.createsmartusername-short')}</Paragraph>
      <UiFormAutoFocus>
        <UiTextInputFormAutoFocus
          {...field}
          name="oldPassword"
          label={t('profile.current-password')}
          returnKeyType="next"
        />
        <UiTextInputFormAutoFocus
          {...field}
          name="newPassword"
          label={t('question.credentials.new-password')}
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </UiFormAutoFocus>
      {message && <ErrorMessage message={message} />}
      <UiButton
        title={t('profile.settingsSection.change-password')}
        loading={isSubmitting}
        disabled={isSubmitting}
        onPress={submit}
      />
    </FormProvider>
  );
}

export const ProfileChangePasswordScreen = customerPage(ChangePasswordForm);

export function ChangePasswordDoneScreen() {
  const { t } = useTranslation();
  return (
    <DoneScreen>
      <SuccessMessage title={t('app.ProfileChangePasswordDone')} />
    </DoneScreen>
  );
}
