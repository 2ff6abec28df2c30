/*
 * Draws the e-mail and password fields with the login button, and leaves the sign-in itself to the
 * signIn function it is given. The values live in the form from useSchemaForm and reach the fields
 * through FormProvider. The button and the password field's submit key both go through submit,
 * which calls signIn after the values pass the schema. Busy state and error text come in from the
 * caller, and typing in either field clears the error.
 */
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { ErrorMessage, Wiggle } from '@components/kit/formErrors';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { authentication } from '@core/backend/authentication/authenticationService';
import { emailValidationSchema, signinValidationSchema } from './signInSchema';
import type { useSignIn } from './useSignIn';

/**
 * Takes what useSignIn returns except visit, which SignInScreen uses up in this form's key.
 */
interface Props extends Omit<ReturnType<typeof useSignIn>, 'visit'> {
  email: string;
  password: string;
}

/** Tells the back end who is about to sign in, so that it can get ready. */
const sendHint = (email: string) => {
  if (email) void authentication.sendAuthenticationHint(email);
};

export function SignInForm({ email, password, signIn, ...state }: Props) {
  const { t } = useTranslation();
  // The props seed the form when it mounts; to start over with other values, SignInScreen gives it
  // a new key.
  const form = useSchemaForm({ schema: signinValidationSchema, defaultValues: { email, password } });

  const submit = form.handleSubmit((values) => signIn(values.email, values.password));

  const fields = (
    <>
      <UiTextInputFormAutoFocus
        name="email"
        type="email"
        label={t('email')}
        textContentType="username"
        grayBackground
        editable={!state.isSubmitting}
        onChangeText={state.clearError}
        onBlur={() => {
          // Leaving the field with a value that fails the e-mail schema just sends no hint; no
          // error is raised here.
          const typed = form.getValues('email');
          if (emailValidationSchema(t).isValidSync({ email: typed })) sendHint(typed);
        }}
      />
      <UiTextInputFormAutoFocus
        name="password"
        type="password"
        label={t('password')}
        textContentType="password"
        autoCapitalize="none"
        grayBackground
        useEyeOnOff={!state.isSubmitting}
        editable={!state.isSubmitting}
        onChangeText={state.clearError}
        onSubmitEditing={() => void submit()}
      />
    </>
  );

  return (
    <FormProvider {...form}>
      <UiFormAutoFocus>
        <Wiggle isActive={state.hasWrongCredentials}>{fields}</Wiggle>
        {state.errorText && <ErrorMessage message={state.errorText} />}
        <UiButton
          title={t('signin.login')}
          onPress={submit}
          loading={state.isSubmitting}
          disabled={state.isSubmitting}
        />
      </UiFormAutoFocus>
    </FormProvider>
  );
}
