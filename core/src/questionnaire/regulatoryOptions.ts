/*
 * Offers the answer options of the regulatory form as label and value pairs, where the label is a
 * translation key and the value is what gets stored. The lists are constants without logic, but
 * their order counts: the form's defaults take the first asset source and the first purpose.
 */
import type { AnswerOption } from './answerOptions';

/**
 * The first entry is preselected, so a new form starts with 'sourceOfFundsIncome'. `as const`
 * keeps the values as literals, from which AssetSource is derived.
 */
export const ASSET_SOURCES = [
  { label: 'questions.sourceOption.earned-income', value: 'sourceOfFundsIncome' },
  { label: 'questions.sourceOption.property', value: 'sourceOfFundsRealEstate' },
  { label: 'questions.sourceOption.pension', value: 'sourceOfFundsPension' },
  { label: 'questions.sourceOption.benefits', value: 'sourceOfFundsBenefits' },
  { label: 'questions.sourceOption.gift', value: 'sourceOfFundsGift' },
  { label: 'questions.sourceOption.inheritance', value: 'sourceOfFundsInheritance' },
  { label: 'questions.sourceOption.investing', value: 'sourceOfFundsInvesting' },
  { label: 'questions.sourceOption.acquisition', value: 'sourceOfFundsExit' },
  { label: 'questions.foreignMoneyTransfer.other', value: 'sourceOfFundsOther' },
] as const satisfies readonly AnswerOption[];

/** Also the names of the back end's flags, one for each source. */
export type AssetSource = (typeof ASSET_SOURCES)[number]['value'];

/**
 * A new form starts with the first value, 'DailyBusiness'.
 */
export const PURPOSE_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.purposeOptions.daily', value: 'DailyBusiness' },
  { label: 'questions.purposeOptions.financial', value: 'FinancialServices' },
  { label: 'questions.purposeOptions.foreign', value: 'ForeignPayments' },
  { label: 'questions.purposeOptions.insurance', value: 'InsuranceServices' },
  { label: 'questions.purposeOptions.deposits', value: 'Deposits' },
  { label: 'questions.purposeOptions.investing', value: 'InvestmentServices' },
  { label: 'questions.foreignMoneyTransfer.other', value: 'Other' },
];

/**
 * reconcileTaxation compares with these exact values.
 */
export const TAXATION_OPTIONS_ABROAD: readonly AnswerOption[] = [
  { label: 'questions.taxationOptions.finland-and-abroad', value: 'FinlandAndAbroad' },
  { label: 'questions.taxationOptions.only-abroad', value: 'OnlyAbroad' },
];

/**
 * 'OnlyFinland' is cleared by reconcileTaxation when US taxation is 'Yes'.
 */
export const TAXATION_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.taxationOptions.only-finland', value: 'OnlyFinland' },
  ...TAXATION_OPTIONS_ABROAD,
];
