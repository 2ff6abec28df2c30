/*
 * Asks what cash is used for, with a free text when OTHER is among the choices. The form starts
 * from a copy of the stored answers, the watched list decides whether the text field is drawn, and
 * a valid submit writes both answers to questionStore and then opens the next question.
 */
import type { TFunction } from 'i18next';
import { runInAction, toJS } from 'mobx';
import { useTranslation } from 'react-i18next';
import { object, string } from 'yup';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { CheckListMultiple } from '@components/kit/checkLists';
import { UiTextInputForm } from '@components/kit/forms';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { ROUTE_QUESTION_CASH_PURPOSE } from '@core/constants/QuestionRoutes';
import { INTENDED_USE_OF_CASH_OPTIONS } from '@core/questionnaire/moneyTransferOptions';
import { questionStore } from '@core/stores/questionStore';
import { atLeastOne, OTHER, otherText } from './listAnswers';
import { openNextQuestion } from './openNextQuestion';
import { QuestionForm } from './QuestionForm';

/**
 * At least one use must be ticked. The free text is optional, so OTHER may be chosen and left
 * unexplained.
 */
const questionCashPurposeValidationSchema = (t: TFunction) =>
  object({ intendedUseOfCash: atLeastOne(t), intendedUseOfCashOther: string() });

// Saved stores of earlier versions may hold null in place of a list.
const initialValues = () => ({
  intendedUseOfCash: toJS(questionStore.intendedUseOfCash) ?? [],
  intendedUseOfCashOther: questionStore.intendedUseOfCashOther ?? '',
});

/** Asks what cash is used for. */
export function QuestionCashPurposeScreen() {
  // toJS hands the form a plain copy of the observable list, so ticking a box does not touch the
  // store before submit.
  const form = useSchemaForm({
    schema: questionCashPurposeValidationSchema,
    defaultValues: initialValues(),
  });
  return (
    <QuestionForm
      form={form}
      onSubmit={({ intendedUseOfCash, intendedUseOfCashOther }) => {
        // One action for both writes, so that observers do not see the new list beside the old
        // text.
        runInAction(() => {
          questionStore.intendedUseOfCash = intendedUseOfCash;
          // Given the list as well as the text, because the field can be hidden again after
          // something was typed into it.
          questionStore.intendedUseOfCashOther = otherText(intendedUseOfCash, intendedUseOfCashOther);
        });
        openNextQuestion(ROUTE_QUESTION_CASH_PURPOSE);
      }}
    >
      <QuestionCashPurposeContent uses={form.watch('intendedUseOfCash')} />
    </QuestionForm>
  );
}

/**
 * The uses are the form's current choices, not the saved ones. Ticking OTHER therefore brings up
 * the text field at once, and unticking it takes the field away.
 */
function QuestionCashPurposeContent({ uses }: { uses: readonly string[] }) {
  const { t } = useTranslation();
  return (
    <BoxWithPaddingMargin title={t('questions.cashPurpose.question')}>
      <CheckListMultiple name="intendedUseOfCash" options={INTENDED_USE_OF_CASH_OPTIONS} />
      {uses.includes(OTHER) && (
        <UiTextInputForm
          name="intendedUseOfCashOther"
          label={t('questions.cashPurpose.additional-info')}
          infoLabel={[{ text: 'questions.cashPurpose.additional-info-info' }]}
          containerStyle={{ marginTop: Spacing.S32 }}
        />
      )}
    </BoxWithPaddingMargin>
  );
}
