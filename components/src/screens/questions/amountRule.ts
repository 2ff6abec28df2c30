/*
 * Builds yup rules for typed amounts on top of readAmount. NaN is not below 0, so it passes the
 * second test: "15x" gets only the message about numbers, "-5" only the one about the sign.
 */
import type { TFunction } from 'i18next';
import { string } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';
import type { TextKey } from '@core/language/translation';
import { readAmount } from './amounts';

/** An amount of euros that has to be given, and may be 0. */
export const amountRule = (t: TFunction, notANumber: TextKey, negative: TextKey) =>
  string()
    .required(t(ErrorMessages.required))
    .test('is-number', t(notANumber), (text) => !Number.isNaN(readAmount(text)))
    .test('is-positive', t(negative), (text) => !(readAmount(text) < 0));

export const incomeRule = (t: TFunction) =>
  amountRule(t, ErrorMessages.financeIncomeAsNumbers, ErrorMessages.incomeMustBePositive);
export const expensesRule = (t: TFunction) =>
  amountRule(t, ErrorMessages.financeExpensesAsNumbers, ErrorMessages.expensesMustBePositive);
