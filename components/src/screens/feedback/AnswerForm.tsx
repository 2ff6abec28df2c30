/*
 * Shows one free-text field with a send button and leaves the sending itself to the caller. A
 * press validates first, and only a filled-in answer reaches the send function. The success flag
 * of its result then decides between onSuccess and an error message below the field.
 */
import type { TFunction } from 'i18next';
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { object, string } from 'yup';
import { UiButton } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { ErrorMessage } from '@components/kit/formErrors';
import { UiForm, UiTextInputForm } from '@components/kit/forms';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import type { ServiceResult } from '@core/http/serviceResult';

/**
 * A function of t, because the message has to be translated. The required rule of yup also rejects
 * an empty string, which is what the field starts with.
 */
const answerSchema = (t: TFunction) => object({ answer: string().required(t(ErrorMessages.required)) });

interface AnswerFormProps {
  /** What the answer is to, for screen readers. */
  question: string;
  placeholder?: string;
  fieldHeight: number;
  buttonStyle?: StyleProp<ViewStyle>;
  /**
   * Has to report a failure as a result with success false: the error message hangs on that flag,
   * not on a rejected promise.
   */
  send: (answer: string) => Promise<ServiceResult<{ value: boolean }>>;
  onSuccess: () => void;
}

/** A free-text answer and the button that sends it. A failed send keeps what was typed. */
export function AnswerForm(props: AnswerFormProps) {
  const { t } = useTranslation();
  const form = useSchemaForm({ schema: answerSchema, defaultValues: { answer: '' } });
  const { isSubmitting } = form.formState;
  const [hasFailed, setFailed] = useState(false);

  // The callback runs only with valid values. Since it returns a promise, isSubmitting stays true
  // until the sending has ended, and the button stays disabled that long.
  const submit = form.handleSubmit(async ({ answer }) => {
    // Takes away the message of an earlier attempt while the new one is under way.
    setFailed(false);
    const { success } = await props.send(answer);
    // The field is not cleared here, so onSuccess should move on from the form.
    if (success) props.onSuccess();
    else setFailed(true);
  });

  return (
    <FormProvider {...form}>
      <UiForm>
        <UiTextInputForm
          name="answer"
          type="name"
          aria-label={props.question}
          placeholder={props.placeholder}
          multiline
          numberOfLines={5}
          height={props.fieldHeight}
          hideCheckCircle
        />
        {hasFailed && <ErrorMessage message={t(ErrorMessages.unexpectedError)} />}
        <UiButton
          title={t('feedback.send')}
          onPress={submit}
          loading={isSubmitting}
          disabled={isSubmitting}
          containerStyle={props.buttonStyle}
        />
      </UiForm>
    </FormProvider>
  );
}
