/*
 * Lists the transactions of a savings plan, one row each with date, kind and amount, in the order
 * in which they are given. It sorts and limits nothing itself.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import type { SavingsPlan } from '@core/backend/savingsPlan/savingsPlan';
import { Colors } from '@core/constants/Colors';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';
import { formatCurrencyWithoutCents } from '@core/helpers/formatNumbers';
import type { TextKey } from '@core/language/translation';

/**
 * Undefined is part of the value type because an order type is a free string that may have no text
 * here.
 */
const SavingsPlanOrderTypeKeys: Readonly<Record<string, TextKey | undefined>> = {
  Buy: 'app.lastupdates.additional-purchase',
  Sell: 'app.lastupdates.withdraw',
};

export function LastInvestments({ transactions }: Pick<SavingsPlan, 'transactions'>) {
  const { t } = useTranslation();
  // Without transactions the heading and the box are left out too.
  if (transactions.length === 0) return null;
  return (
    <BoxWithPadding style={{ marginTop: Spacing.S24 }}>
      <TextDefault type="h5" accessibilityRole="header">
        {t('savingsPlan.last-invests')}
      </TextDefault>
      {transactions.map(({ id, createdOn, orderType, amount }) => {
        // 'Buy' and 'Sell' find their texts. Another type leaves the middle cell empty, while the
        // date and the amount are still shown.
        const type = SavingsPlanOrderTypeKeys[orderType];
        return (
          <FlexRow key={id} style={styles.row}>
            <TextDefault type="t2" style={styles.date}>
              {formatDateWithoutLeadingZeros(createdOn)}
            </TextDefault>
            <TextDefault type="t2" style={styles.type}>
              {type && t(type)}
            </TextDefault>
            <TextDefault type="h5">{formatCurrencyWithoutCents(amount)}</TextDefault>
          </FlexRow>
        );
      })}
    </BoxWithPadding>
  );
}

/**
 * The least width of the date lines up the dividers, and the growing middle cell pushes the amount
 * to the right edge.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: Spacing.S16, ...SharedStyles.bottomBorder },
  date: { minWidth: 70, paddingRight: Spacing.S8, borderRightWidth: 1, borderRightColor: Colors.border },
  type: { flex: 1, paddingHorizontal: Spacing.S8 },
});
