/*
 * Gives a form question its frame: the form context for the fields, the scrolling content and the
 * button that leads on. The caller creates the form and passes it in. A press validates first,
 * then either onSubmit runs with the values or a notice appears above the button.
 */
import type { PropsWithChildren } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ButtonAbsolute } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { QuestionContainer } from '@components/kit/questionContainer';
import { PinnedNotice, PinnedNoticeRoom } from './PinnedNotice';

interface QuestionFormProps<Values extends FieldValues> extends PropsWithChildren {
  /**
   * Owned by the caller, which can thus watch fields and set defaults outside this frame.
   */
  form: UseFormReturn<Values>;
  /** Runs once the form's rules are met. */
  onSubmit: (values: Values) => void;
}

/** A question that is answered by a form, with the button that leads on. */
export function QuestionForm<Values extends FieldValues>({
  form,
  onSubmit,
  children,
}: QuestionFormProps<Values>) {
  const { t } = useTranslation();
  const { errors, submitCount } = form.formState;
  // Errors alone are not enough: the notice waits for a first attempt to go on. With submitCount 1
  // and one faulty field it shows, and it goes once errors is empty, though submitCount stays at
  // 1.
  const isRefused = submitCount > 0 && Object.keys(errors).length > 0;
  return (
    <FormProvider {...form}>
      <QuestionContainer withNextButton>
        <UiFormAutoFocus>{children}</UiFormAutoFocus>
        {isRefused && <PinnedNoticeRoom />}
      </QuestionContainer>
      <ButtonAbsolute title={t('button.next')} onPress={form.handleSubmit(onSubmit)} />
      {isRefused && <PinnedNotice>{t(ErrorMessages.checkMissingInformation)}</PinnedNotice>}
    </FormProvider>
  );
}
