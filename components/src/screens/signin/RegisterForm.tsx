/*
 * Collects an e-mail and a password, validates them and hands them to the caller's request. A
 * press goes through handleSubmit, which lets only valid values on to submit. That keeps the busy
 * and failed flags around register, which sends the request and sorts the reply into done, address
 * taken or failed. While it runs, the inputs and the way back are locked. emailDisabled chooses
 * the schema and also whether the consents are shown, so both have to follow the same condition.
 */
import type { TFunction } from 'i18next';
import { useCallback, useEffect, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { UiButton } from '@components/kit/buttons';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { ErrorMessage } from '@components/kit/formErrors';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { useFlowSteps, useNoWayBack } from '@components/screens/app/flowSteps';
import { authentication } from '@core/backend/authentication/authenticationService';
import type { Credentials } from '@core/backend/authentication/login';
import { ErrorCode, type ServiceResult } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';
import { RegisterConsents } from './RegisterConsents';
import { RegisterCustomer } from './RegisterCustomer';
import { getRegisterSchema } from './registerSchema';

interface Props {
  /**
   * Fills the fields at the start. A customerid that isn't empty also brings in the customer's
   * data, provided the e-mail is open.
   */
  registration?: Required<Credentials>;
  apiCall: (values: Credentials, accessToken?: string) => Promise<ServiceResult>;
  toNextRoute: () => void;
  /**
   * Awaited before toNextRoute, so its work is finished when the form leads on. If it throws, the
   * general error appears and toNextRoute isn't called.
   */
  onSuccess?: (values: Credentials) => Promise<void> | void;
  buttonTitle: string;
  /** With it, a form that has gone through shows a check until the password changes. */
  buttonTitleDone?: string;
  /** Also leaves out the customer's data and the consents. */
  emailDisabled: boolean;
  hideEmail?: boolean;
  isOnboarding: boolean;
  /** Of the bank identification. */
  token?: string;
  analyticsCategory: string;
  analyticsAction: string;
}

/**
 * One object outside the component, so the default values keep their identity between renders. The
 * empty customerid keeps the customer's data out.
 */
const nobody = { email: '', password: '', customerid: '' };

/** The e-mail and password with which a person will sign in. The caller says what submitting does. */
export function RegisterForm(props: Props) {
  const { registration = nobody, emailDisabled, hideEmail, isOnboarding, buttonTitleDone } = props;
  const { t } = useTranslation();
  // Keeps its identity until emailDisabled changes, so the form doesn't get another schema
  // function with every render.
  const schema = useCallback(
    (translate: TFunction) => getRegisterSchema(!emailDisabled, translate),
    [emailDisabled],
  );
  const form = useSchemaForm<Required<Credentials>>({ schema, defaultValues: registration });
  const [isSubmitting, setSubmitting] = useState(false);
  const [isDone, setDone] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const steps = useFlowSteps();

  // A login is being made: whoever went back would find its address taken.
  useNoWayBack(isSubmitting);
  // The function is returned and not called here, so React runs it as the cleanup when the form
  // unmounts. It is then called without its object and must not depend on this.
  useEffect(() => authentication.leaveSignIn, []);

  const register = async (values: Required<Credentials>) => {
    // The stored access token is passed on only outside onboarding; during onboarding the caller's
    // request gets undefined.
    const { accessToken } = await getIdentity();
    const result = await props.apiCall(values, isOnboarding ? undefined : accessToken);
    // Counted for a failed reply as well as a successful one, but not for a request that threw.
    Analytics.event(props.analyticsCategory, props.analyticsAction);
    // Somebody else may be signing in by then.
    if (!steps.isOpen()) return;
    if (result.success) {
      setDone(true);
      await props.onSuccess?.(values);
      props.toNextRoute();
    } else if (result.error === ErrorCode.CONFLICT) {
      // Set on the field itself, so the general error below stays away.
      form.setError('email', { message: t('validation.email-taken') });
    } else {
      setFailed(true);
    }
  };

  // The old error is cleared before the new try. The catch turns a thrown error into the general
  // message, and it also ensures that the last line is reached, without which the inputs and the
  // way back would stay locked.
  const submit = form.handleSubmit(async (values) => {
    setSubmitting(true);
    setFailed(false);
    await register(values).catch(() => setFailed(true));
    setSubmitting(false);
  });

  // Without a done title the button stays usable after a success. With one it is disabled until
  // typing in the password field sets isDone back.
  const showsDone = isDone && buttonTitleDone !== undefined;
  return (
    <FormProvider {...form}>
      <UiFormAutoFocus>
        {!emailDisabled && registration.customerid !== '' && (
          <RegisterCustomer token={props.token ?? ''} customerId={registration.customerid} />
        )}
        {!hideEmail && (
          <UiTextInputFormAutoFocus
            name="email"
            type="email"
            label={t('email')}
            grayBackground
            autoFocus={!emailDisabled}
            editable={!emailDisabled && !isSubmitting}
            onChangeText={() => setFailed(false)}
          />
        )}
        <Paragraph style={{ marginBottom: Spacing.S24 }}>
          {isOnboarding
            ? t('app.questions.onboardingregister.createsmartusername')
            : t('app.questions.onboardingregister.createsmartusername-short')}
        </Paragraph>
        <UiTextInputFormAutoFocus
          name="password"
          type="password"
          label={hideEmail ? t('question.credentials.new-password') : t('password')}
          textContentType="password"
          autoComplete="new-password"
          grayBackground
          useEyeOnOff={!isSubmitting}
          editable={!isSubmitting}
          onChangeText={() => {
            setFailed(false);
            setDone(false);
          }}
        />
        {hasFailed && <ErrorMessage message={t('validation.unexpected-error')} />}
        {!emailDisabled && <RegisterConsents />}
        <UiButton
          title={showsDone ? buttonTitleDone : props.buttonTitle}
          iconCheck={showsDone}
          loading={isSubmitting}
          disabled={isSubmitting || showsDone}
          onPress={submit}
        />
      </UiFormAutoFocus>
    </FormProvider>
  );
}
