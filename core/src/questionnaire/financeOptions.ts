import type { AnswerOption } from './answerOptions';

/** A value names the upper end of its band, and the label too, except in the two top bands. */
export const DEFAULT_FINANCE_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.financeOptions.under-25k', value: 'LessThan25000' },
  { label: 'questions.financeOptions.between-25k-50k', value: 'LessThan50000' },
  { label: 'questions.financeOptions.between-50k-100k', value: 'LessThan100000' },
  { label: 'questions.financeOptions.between-100k-200k', value: 'LessThan200000' },
  { label: 'questions.financeOptions.between-200k-500k', value: 'LessThan500000' },
  { label: 'questions.financeOptions.between-500k-1M', value: 'LessThan1000000' },
  { label: 'questions.financeOptions.over-1M', value: 'LessThan5000000' },
  { label: 'questions.financeOptions.over-5M', value: 'MoreThan5000000' },
];

export const DEBT_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.debtOptions.none', value: 'None' },
  ...DEFAULT_FINANCE_OPTIONS,
];
