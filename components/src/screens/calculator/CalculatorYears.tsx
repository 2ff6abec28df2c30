/*
 * Shows when the chosen horizon ends, as a calendar year and, in the wide layout with a known age,
 * as the customer's age by then. Both are sums with `investmentTime`, made on each render.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconCalendar, IconSingle } from '@components/icons/MainIcons';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextBold, TextMedium } from '@components/kit/text';
import { FontSize, Spacing } from '@components/kit/tokens';

interface CalculatorYearsProps {
  investmentTime: number;
  /** The customer's, when it is known. */
  age?: number;
}

/** How old the customer will be at the end, and in which year that is. */
export function CalculatorYears({ investmentTime, age }: CalculatorYearsProps) {
  // At 40 and with a horizon of 20 years the age reads 60v. It is compared with undefined, so an
  // age of 0 would still be shown.
  const { isWide } = useLayout();
  return (
    <FlexRow style={styles.row}>
      {isWide && age !== undefined && <Age value={age + investmentTime} />}
      <Year value={new Date().getFullYear() + investmentTime} />
    </FlexRow>
  );
}

/**
 * The spaces inside the strings keep icon, caption and number apart, as the row sets no gap.
 */
function Age({ value }: { value: number }) {
  const { t } = useTranslation();
  return (
    <FlexRow style={[styles.row, { marginRight: Spacing.S16 }]}>
      <IconSingle />
      <TextMedium size={FontSize.S10}>{` ${t('questions.age-title')} `}</TextMedium>
      <TextBold>{` ${value}v`}</TextBold>
    </FlexRow>
  );
}

/**
 * Stands last in the row and so, unlike `Age`, has no margin on its right.
 */
function Year({ value }: { value: number }) {
  const { t } = useTranslation();
  return (
    <FlexRow style={styles.row}>
      <IconCalendar />
      <TextMedium size={FontSize.S10}>{` ${t('form.year')} `}</TextMedium>
      <TextBold>{` ${value}`}</TextBold>
    </FlexRow>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center' } });
