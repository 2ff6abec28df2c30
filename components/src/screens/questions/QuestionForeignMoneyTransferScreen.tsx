/*
 * Asks which countries money moves to or from and for what purpose, with a free text when OTHER is
 * a purpose. Stored lists are copied into the form, and the watched purposes decide whether the
 * text field is drawn. A valid submit writes the three answers to questionStore together, then
 * opens the next question.
 */
import type { TFunction } from 'i18next';
import { runInAction, toJS } from 'mobx';
import { useTranslation } from 'react-i18next';
import { object, string } from 'yup';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { CheckListMultiple } from '@components/kit/checkLists';
import { UiTextInputForm } from '@components/kit/forms';
import { InfoButton } from '@components/kit/infoButton';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER } from '@core/constants/QuestionRoutes';
import { PURPOSE_OF_FOREIGN_MONEY_TRANSFERS_OPTIONS } from '@core/questionnaire/moneyTransferOptions';
import { questionStore } from '@core/stores/questionStore';
import { atLeastOne, OTHER, otherText } from './listAnswers';
import { MultiCountry } from './MultiCountry';
import { openNextQuestion } from './openNextQuestion';
import { QuestionForm } from './QuestionForm';

/**
 * Countries and purposes each need at least one entry, so one filled list does not make up for the
 * other. The free text may stay empty, even when OTHER is ticked.
 */
const questionForeignMoneyTransferValidationSchema = (t: TFunction) =>
  object({
    monthlyForeignMoneyTransfersCountry: atLeastOne(t),
    purposeOfForeignMoneyTransfers: atLeastOne(t),
    purposeOfForeignMoneyTransfersOther: string(),
  });

// Saved stores of earlier versions may hold null in place of a list.
const initialValues = () => ({
  monthlyForeignMoneyTransfersCountry: toJS(questionStore.monthlyForeignMoneyTransfersCountry) ?? [],
  purposeOfForeignMoneyTransfers: toJS(questionStore.purposeOfForeignMoneyTransfers) ?? [],
  purposeOfForeignMoneyTransfersOther: questionStore.purposeOfForeignMoneyTransfersOther ?? '',
});

/** Asks where money from abroad comes from or goes to, and what for. */
export function QuestionForeignMoneyTransferScreen() {
  // The lists come as plain copies made by toJS. Choices made here stay in the form, and leaving
  // without a submit keeps the stored answers as they were.
  const form = useSchemaForm({
    schema: questionForeignMoneyTransferValidationSchema,
    defaultValues: initialValues(),
  });
  return (
    <QuestionForm
      form={form}
      onSubmit={(values) => {
        // The three writes form one action. Observers run after it and see countries, purposes and
        // text from the same submit.
        runInAction(() => {
          questionStore.monthlyForeignMoneyTransfersCountry = values.monthlyForeignMoneyTransfersCountry;
          questionStore.purposeOfForeignMoneyTransfers = values.purposeOfForeignMoneyTransfers;
          // The text is passed together with the purposes just submitted, not the stored ones. It
          // can still hold something typed before OTHER was unticked, when its field is no longer
          // on the screen.
          questionStore.purposeOfForeignMoneyTransfersOther = otherText(
            values.purposeOfForeignMoneyTransfers,
            values.purposeOfForeignMoneyTransfersOther,
          );
        });
        // Comes after the action, so the answers are already in the store when the next route is
        // chosen. Only the current route is passed on.
        openNextQuestion(ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER);
      }}
    >
      <QuestionForeignMoneyTransferContent purposes={form.watch('purposeOfForeignMoneyTransfers')} />
    </QuestionForm>
  );
}

/**
 * Takes the purposes as a prop because the screen watches them: a tick redraws the screen, and the
 * new list arrives here. With OTHER in the list the text field stands under the checklist, and
 * without it the field is not drawn at all.
 */
function QuestionForeignMoneyTransferContent({ purposes }: { purposes: readonly string[] }) {
  const { t } = useTranslation();
  return (
    <>
      <BoxWithPaddingMargin
        title={t('questions.foreignMoneyTransfer.which-country-question')}
        titleStyle={{ marginBottom: Spacing.S24 }}
      >
        <MultiCountry name="monthlyForeignMoneyTransfersCountry" />
      </BoxWithPaddingMargin>
      <BoxWithPaddingMargin
        title={t('questions.foreignMoneyTransfer.purpose-question')}
        titleRightComponent={<InfoButton text="questions.foreignMoneyTransfer.question-info" />}
      >
        <CheckListMultiple
          name="purposeOfForeignMoneyTransfers"
          options={PURPOSE_OF_FOREIGN_MONEY_TRANSFERS_OPTIONS}
        />
        {purposes.includes(OTHER) && (
          <UiTextInputForm
            name="purposeOfForeignMoneyTransfersOther"
            label={t('questions.foreignMoneyTransfer.additional-info-title')}
            infoLabel={[{ text: 'questions.foreignMoneyTransfer.additional-info-info' }]}
            containerStyle={{ marginTop: Spacing.S32 }}
          />
        )}
      </BoxWithPaddingMargin>
    </>
  );
}
