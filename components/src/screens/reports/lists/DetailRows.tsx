import { useTranslation } from 'react-i18next';
import { type ReportField, withoutCents } from './reportField';
import { TransactionRow } from './TransactionRow';

interface DetailRowsProps<Row> {
  fields: readonly ReportField<Row>[];
  row: Row;
  /** When another line follows, set apart from these. */
  hasLastBorder?: boolean;
}

/** All that a report tells about one row. It reads names in the current language: draw it in an observer. */
export function DetailRows<Row>({ fields, row, hasLastBorder = false }: DetailRowsProps<Row>) {
  const { t } = useTranslation();
  return fields.map((field, index) => (
    <TransactionRow
      key={field.label}
      label={t(field.label)}
      value={field.value(row, withoutCents)}
      hideBorder={index === fields.length - 1 && !hasLastBorder}
    />
  ));
}
