/*
 * Shows how a form is put together from a schema, starting values and inputs that find their field
 * by name. `useSchemaForm` joins the rules and the values, and `FormProvider` passes the resulting
 * form down, so the inputs need no value or change handler from here. Submitting, by the button or
 * from the password's keyboard, goes through the same validation before `onSubmit` gets the
 * values.
 */
import type { TFunction } from 'i18next';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { object, string } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { ButtonActionWithErrors } from '@components/kit/formErrors';
import { UiTextInputFormAutoFocus } from '@components/kit/forms';
import { useSchemaForm } from '@components/kit/useSchemaForm';

/**
 * Takes `t` instead of holding finished texts, so the messages can be made in the language in use.
 * The nesting of `address` must match the input name "address.street". A password of nine
 * characters fails `min(10)`, one of ten passes.
 */
const schema = (t: TFunction) =>
  object({
    email: string().email(t(ErrorMessages.incorrectEmail)).required(t(ErrorMessages.missingEmail)),
    address: object({ street: string().required(t(ErrorMessages.required)) }),
    password: string()
      .min(10, t(ErrorMessages.passwordAtLeastNChars))
      .required(t(ErrorMessages.missingPassword)),
  });

/**
 * Has the same shape as the schema and also gives `onSubmit` its type, so a new field belongs in
 * both, and in an input of that name.
 */
const defaultValues = { email: '', address: { street: '' }, password: '' };

/** A whole form: its rules, its starting values, and inputs that know their field by name. */
export function ExampleForm({ onSubmit }: { onSubmit: (values: typeof defaultValues) => void }) {
  const { t } = useTranslation();
  const form = useSchemaForm({ schema, defaultValues });
  // Reading these from `formState` is what subscribes the component to them; React Hook Form does
  // not promise a redraw for parts that nobody reads.
  const { errors, touchedFields, isSubmitting } = form.formState;
  // Validates first and calls `onSubmit` only if the rules pass. While it runs, `isSubmitting`
  // locks the password field and disables the button.
  const submit = form.handleSubmit(onSubmit);

  return (
    <FormProvider {...form}>
      <UiFormAutoFocus>
        <UiTextInputFormAutoFocus
          name="email"
          type="email"
          label={t('email')}
          grayBackground
          returnKeyType="next"
        />
        <UiTextInputFormAutoFocus
          name="address.street"
          label={t('form.address')}
          grayBackground
          returnKeyType="next"
        />
        <UiTextInputFormAutoFocus
          name="password"
          type="password"
          label={t('password')}
          grayBackground
          editable={!isSubmitting}
          useEyeOnOff={!isSubmitting}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </UiFormAutoFocus>
      <ButtonActionWithErrors
        title={t('button.next')}
        errors={errors}
        touched={touchedFields}
        loading={isSubmitting}
        disabled={isSubmitting}
        onPress={submit}
      />
    </FormProvider>
  );
}
