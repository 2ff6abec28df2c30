/*
 * Asks for monthly income and expenses in one form. Stored amounts are turned into text for
 * editing, and a valid submit turns both back, writes them to questionStore and opens the next
 * question.
 */
import type { TFunction } from 'i18next';
import { runInAction } from 'mobx';
import { object } from 'yup';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { ROUTE_QUESTION_FINANCE } from '@core/constants/QuestionRoutes';
import { questionStore } from '@core/stores/questionStore';
import { expensesRule, incomeRule } from './amountRule';
import { toInitValue, toSaveValue } from './amounts';
import { openNextQuestion } from './openNextQuestion';
import { QuestionFinanceContent } from './QuestionFinanceContent';
import { QuestionForm } from './QuestionForm';

/**
 * Each amount has its own rule, and both must pass before onSubmit runs.
 */
const questionFinanceValidationSchema = (t: TFunction) =>
  object({ monthlyIncome: incomeRule(t), monthlyExpenses: expensesRule(t) });

/** Asks what comes in and goes out each month. */
export function QuestionFinanceScreen() {
  const form = useSchemaForm({
    schema: questionFinanceValidationSchema,
    defaultValues: {
      monthlyIncome: toInitValue(questionStore.monthlyIncome),
      monthlyExpenses: toInitValue(questionStore.monthlyExpenses),
    },
  });
  // Calling watch without a name follows all fields, so each edit redraws the content with the
  // current texts.
  return (
    <QuestionForm
      form={form}
      onSubmit={({ monthlyIncome, monthlyExpenses }) => {
        // Both amounts change in one action, so that observers do not combine a new income with
        // old expenses.
        runInAction(() => {
          questionStore.monthlyIncome = toSaveValue(monthlyIncome);
          questionStore.monthlyExpenses = toSaveValue(monthlyExpenses);
        });
        openNextQuestion(ROUTE_QUESTION_FINANCE);
      }}
    >
      <QuestionFinanceContent values={form.watch()} />
    </QuestionForm>
  );
}
