/*
 * Draws the fields for monthly income and expenses, with the difference between them below. The
 * inputs reach the form by name, while the values prop carries their current text back in, so the
 * difference follows the typing as long as the parent passes fresh values.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { InfoButton } from '@components/kit/infoButton';
import { FlexRow } from '@components/kit/layout';
import { ColorFormattedNumber } from '@components/kit/numbers';
import { TextDefault, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { AmountInput } from './AmountInput';
import { toSaveValue } from './amounts';

interface QuestionFinanceContentProps {
  /**
   * Texts as typed, not numbers. They may be empty or half finished while the customer is writing.
   */
  values: { monthlyIncome: string; monthlyExpenses: string };
}

export function QuestionFinanceContent({ values }: QuestionFinanceContentProps) {
  const { t } = useTranslation();
  // The difference goes through toSaveValue, the same conversion the screen uses when it saves.
  // Fields that convert to 3000 and 1200 give 1800, and the other way round -1800. It is only
  // shown here and not written to the form.
  return (
    <>
      <Title>{t('questions.finance.question')}</Title>
      <BoxWithPaddingMargin
        title={t('questions.finance.net-question')}
        titleStyle={styles.boxTitle}
        titleRightComponent={<InfoButton text="questions.finance.net-question-info" />}
      >
        <AmountInput
          name="monthlyIncome"
          label={t('questions.finance.monthly-income')}
          returnKeyType="next"
        />
      </BoxWithPaddingMargin>
      <BoxWithPaddingMargin title={t('questions.finance.expenses-question')} titleStyle={styles.boxTitle}>
        <AmountInput
          name="monthlyExpenses"
          label={t('questions.finance.monthly-expense')}
          returnKeyType="done"
        />
      </BoxWithPaddingMargin>
      <FlexRow style={styles.difference}>
        <TextDefault type="h5" style={styles.line}>{`${t('questions.finance.capital')}:`}</TextDefault>
        <ColorFormattedNumber
          value={toSaveValue(values.monthlyIncome) - toSaveValue(values.monthlyExpenses)}
          postFix={`€/${t('form.month-short')}`}
          style={styles.line}
        />
      </FlexRow>
    </>
  );
}

const styles = StyleSheet.create({
  boxTitle: { marginBottom: Spacing.S24 },
  difference: { justifyContent: 'space-between', marginVertical: Spacing.S24 },
  line: { lineHeight: 32 },
});
