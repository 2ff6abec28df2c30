/*
 * Asks for one monthly amount and saves it. The stored number becomes text for the form, the
 * schema checks that text, and on submit it is turned back and written to questionStore before the
 * next question opens.
 */
import type { TFunction } from 'i18next';
import { runInAction } from 'mobx';
import { useTranslation } from 'react-i18next';
import { object } from 'yup';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { ROUTE_QUESTION_CAPITAL_INCOME } from '@core/constants/QuestionRoutes';
import { questionStore } from '@core/stores/questionStore';
import { AmountInput } from './AmountInput';
import { incomeRule } from './amountRule';
import { toInitValue, toSaveValue } from './amounts';
import { openNextQuestion } from './openNextQuestion';
import { QuestionForm } from './QuestionForm';

/**
 * Built from t, so that the rule can word its messages in the language in use.
 */
const questionCapitalIncomeValidationSchema = (t: TFunction) => object({ capitalIncome: incomeRule(t) });

/** Asks what the person's property brings in each month. */
export function QuestionCapitalIncomeScreen() {
  // The form works on its own text, so typing leaves the store alone until the form is submitted.
  const form = useSchemaForm({
    schema: questionCapitalIncomeValidationSchema,
    defaultValues: { capitalIncome: toInitValue(questionStore.monthlyCapitalIncome) },
  });
  return (
    <QuestionForm
      form={form}
      onSubmit={({ capitalIncome }) => {
        // Saved before the move, since openNextQuestion is given only the route and not the
        // amount. The write runs in an action, as MobX expects for changes to observable state.
        runInAction(() => (questionStore.monthlyCapitalIncome = toSaveValue(capitalIncome)));
        openNextQuestion(ROUTE_QUESTION_CAPITAL_INCOME);
      }}
    >
      <QuestionCapitalIncomeContent />
    </QuestionForm>
  );
}

/**
 * The input names its field and takes no value or handler, so it relies on the form that
 * QuestionForm provides around it.
 */
function QuestionCapitalIncomeContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('questions.capitalIncome.question')}</Title>
      <Paragraph style={{ marginBottom: Spacing.S24 }}>{t('questions.capitalIncome.helper')}</Paragraph>
      <AmountInput name="capitalIncome" label={t('questions.finance.monthly-income')} returnKeyType="next" />
    </>
  );
}
