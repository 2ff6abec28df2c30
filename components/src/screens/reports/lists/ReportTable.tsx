import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { TextDefault, type TextDefaultProps } from '@components/kit/text';
import { BreakPoint, FontSize, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { type ReportField, withCents } from './reportField';
import { TransactionRowContainer } from './TransactionRowContainer';

interface TableHeaderProps<Row> extends PropsWithChildren {
  fields: readonly ReportField<Row>[];
}

const cellStyle = ({ weight = 1, isNumber }: ReportField<never>, before?: ReportField<never>) => [
  styles.cell,
  { flex: weight },
  isNumber && styles.number,
  !isNumber && before?.isNumber && styles.afterNumber,
];

/** The longest words of either language need a wider window than the narrowest that shows a table. */
const useSmallLetters = () => useLayout().width < BreakPoint.NAV;

export function TableHeading({ type = 't5', style, ...props }: TextDefaultProps) {
  const hasSmallLetters = useSmallLetters() && type === 't5';
  return (
    <TextDefault
      {...props}
      type={type}
      style={[styles.heading, hasSmallLetters && styles.smallHeading, style as StyleProp<TextStyle>]}
    />
  );
}

/** Names the columns. Further headings may follow as children. */
export function TableHeader<Row>({ fields, children }: TableHeaderProps<Row>) {
  const { t } = useTranslation();
  return (
    <TransactionRowContainer hideBorder>
      {fields.map((field, index) => (
        <TableHeading
          key={field.label}
          type={index === 0 ? 'h6' : 't5'}
          style={cellStyle(field, fields[index - 1])}
        >
          {t(field.label)}
        </TableHeading>
      ))}
      {children}
    </TransactionRowContainer>
  );
}

/** One row under them. It reads names in the current language: draw it in an observer. */
export function TableRow<Row>({ fields, row, children }: TableHeaderProps<Row> & { row: Row }) {
  const hasSmallLetters = useSmallLetters();
  return (
    <TransactionRowContainer>
      {fields.map((field, index) => (
        <TextDefault
          key={field.label}
          type={index === 0 ? 'h7' : 't3'}
          color={field.color?.(row)}
          style={[hasSmallLetters && styles.smallText, cellStyle(field, fields[index - 1])]}
        >
          {field.value(row, withCents)}
        </TextDefault>
      ))}
      {children}
    </TransactionRowContainer>
  );
}

const styles = StyleSheet.create({
  // A long word must not widen its column in one row alone.
  cell: { minWidth: 0 },
  heading: { color: Colors.text, letterSpacing: 0 },
  smallHeading: { fontSize: FontSize.S8 },
  smallText: { fontSize: FontSize.S10 },
  afterNumber: { paddingLeft: Spacing.S24 },
  // Digits of one width, so that the figures of a column line up.
  number: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
