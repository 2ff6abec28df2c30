import type { RegulatoryQuestions } from '@core/backend/customer/regulatoryQuestions';
import type { TaxationCountry } from '@core/backend/customer/taxation';
import { FINLAND, USA } from '@core/constants/countries';

type TaxationAnswers = Pick<
  RegulatoryQuestions,
  'taxationChoise' | 'isUnderUsTaxation' | 'taxationCountries'
>;

const row = (country = ''): TaxationCountry => ({ country, tin: '' });
const isFinnish = ({ country }: TaxationCountry) => country === FINLAND.code;
const isAmerican = ({ country }: TaxationCountry) => country === USA.code;

/** What the choice leaves of the rows and demands of them. */
function rowsByChoice({ taxationChoise, isUnderUsTaxation, taxationCountries }: TaxationAnswers) {
  const rows =
    isUnderUsTaxation === 'No' ? taxationCountries.filter((entry) => !isAmerican(entry)) : taxationCountries;
  const abroad = rows.filter((entry) => !isFinnish(entry));
  const usRow = isUnderUsTaxation === 'Yes' && !rows.some(isAmerican) ? [row(USA.code)] : [];

  if (taxationChoise === 'OnlyFinland') return [row(FINLAND.code)];
  if (taxationChoise === 'OnlyAbroad') return [...usRow, ...abroad];
  if (taxationChoise !== 'FinlandAndAbroad') return rows;
  const foreign = [...usRow, ...abroad];
  return [rows.find(isFinnish) ?? row(FINLAND.code), ...(foreign.length > 0 ? foreign : [row()])];
}

/**
 * Brings the choice and the rows of tax countries in line with each other and with the answer about the United States.
 * What was typed for the countries that stay is kept.
 */
export function reconcileTaxation(answers: TaxationAnswers) {
  const { taxationChoise, isUnderUsTaxation } = answers;
  const isContradictory = isUnderUsTaxation === 'Yes' && taxationChoise === 'OnlyFinland';
  const choice = isContradictory ? '' : taxationChoise;
  const rows = rowsByChoice({ ...answers, taxationChoise: choice });
  return { taxationChoise: choice, taxationCountries: rows.length > 0 ? rows : [row()] };
}

/** A row that the customer adds. */
export const emptyTaxationRow = () => row();
