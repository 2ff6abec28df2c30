/*
 * Keeps the rows of tax countries in step with the answers on taxation. Whenever one of the two
 * answers changes, reconcile asks reconcileTaxation for a matching choice and list and writes both
 * into the form. Removing a row takes the same path, while adding one appends an empty row
 * directly.
 */
import { useLayoutEffect } from 'react';
import { useFieldArray, useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { AddRow } from '@components/kit/addRow';
import { InfoButton } from '@components/kit/infoButton';
import { FlexRow } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import type { RegulatoryQuestions } from '@core/backend/customer/regulatoryQuestions';
import { emptyTaxationRow, reconcileTaxation } from '@core/questionnaire/taxationRows';
import { formText } from './RegulatoryBox';
import { TaxationRow } from './TaxationRow';

/** As many rows as the customer can bring the list to. */
const MOST_ADDED_ROWS = 3;

type TaxationProps = Pick<RegulatoryQuestions, 'taxationChoise' | 'isUnderUsTaxation'>;

/** The countries in which the customer pays taxes. */
export function Taxation({ taxationChoise, isUnderUsTaxation }: TaxationProps) {
  const { t } = useTranslation();
  const { getValues, setValue } = useFormContext<RegulatoryQuestions>();
  const { fields, append, replace } = useFieldArray<RegulatoryQuestions>({ name: 'taxationCountries' });

  // The list can be passed in, as remove does, or is taken from the form. If the choice itself
  // gets corrected, the watched value changes and the effect below runs again. It comes to rest
  // only because reconcileTaxation then gives the same choice back.
  const reconcile = (taxationCountries = getValues('taxationCountries')) => {
    const next = reconcileTaxation({ ...getValues(), taxationCountries });
    setValue('taxationChoise', next.taxationChoise);
    replace(next.taxationCountries);
  };

  // Before anything is drawn: rows that an answer rules out never show beside it.
  useLayoutEffect(() => {
    reconcile();
    // Only these answers count. Picking a country or adding a row changes nothing else.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [taxationChoise, isUnderUsTaxation]);

  const remove = (row: number) =>
    reconcile(getValues('taxationCountries').filter((_, index) => index !== row));
  // Rows before this index have no remove button. With three rows, 'FinlandAndAbroad' lets only
  // index 2 go, any other choice indexes 1 and 2.
  const firstRemovable = taxationChoise === 'FinlandAndAbroad' ? 2 : 1;

  // The key is the id from useFieldArray and not the index, so the rows below a removed one keep
  // their own inputs. With two rows another can be added, with three the link is gone.
  return (
    <>
      {fields.map(({ id }, index) => (
        <TaxationRow
          key={id}
          index={index}
          isUnderUsTaxation={isUnderUsTaxation === 'Yes'}
          onRemove={index >= firstRemovable ? () => remove(index) : undefined}
        />
      ))}
      {taxationChoise !== 'OnlyFinland' && fields.length < MOST_ADDED_ROWS && (
        <FlexRow style={styles.add}>
          <AddRow title={t(formText('add-foreign-tax'))} onPress={() => append(emptyTaxationRow())} />
          <InfoButton title={formText('foreign-tax-info')} text={formText('foreign-tax-info-text')} />
        </FlexRow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  add: { alignItems: 'center', justifyContent: 'space-between', columnGap: Spacing.S8 },
});
