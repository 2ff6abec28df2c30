import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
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

/** Names the columns. Further headings may follow as children. */
export function TableHeader<Row>({ fields, children }: TableHeaderProps<Row>) {
  const { t } = useTranslation();
  return (
    <TransactionRowContainer hideBorder>
      {fields.map((field, index) => (
        <TextDefault
          key={field.label}
          type={index === 0 ? 'h6' : 't5'}
          style={[styles.heading, cellStyle(field, fields[index - 1])]}
        >
          {t(field.label)}
        </TextDefault>
      ))}
      {children}
    </TransactionRowContainer>
  );
}

/** One row under them. It reads names in the current language: draw it in an observer. */
export const TableRow = <Row,>({ fields, row, children }: TableHeaderProps<Row> & { row: Row }) => (
  <TransactionRowContainer>
    {fields.map((field, index) => (
      <TextDefault
        key={field.label}
        type={index === 0 ? 'h7' : 't3'}
        color={field.color?.(row)}
        style={cellStyle(field, fields[index - 1])}
      >
        {field.value(row, withCents)}
      </TextDefault>
    ))}
    {children}
  </TransactionRowContainer>
);

const styles = StyleSheet.create({
  // A long word must not widen its column in one row alone.
  cell: { minWidth: 0 },
  heading: { color: Colors.text, letterSpacing: 0 },
  afterNumber: { paddingLeft: Spacing.S24 },
  // Digits of one width, so that the figures of a column line up.
  number: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
