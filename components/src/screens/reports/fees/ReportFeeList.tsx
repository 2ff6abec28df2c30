/*
 * Lists fee events page by page, as a table in a wide window and as compact two-part rows
 * otherwise. PagedRows receives the header and a function that draws one event; both choose by the
 * same isWide, so header and rows fit each other. The table's columns are described by feeFields,
 * while the compact rows lay out their texts themselves.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import type { FeeEvent } from '@core/backend/reports/feeReport';
import { Colors } from '@core/constants/Colors';
import { formatDateFull } from '@core/helpers/formatDates';
import { translation } from '@core/language/translation';
import { PagedRows } from '../lists/PagedRows';
import { type ReportField, withCents } from '../lists/reportField';
import { TableHeader, TableRow } from '../lists/ReportTable';
import { reasonText } from '../reportNames';

/**
 * Shared by both layouts: a fee of -5 gets the error colour, while 0 and 5 keep the text colour.
 */
const feeColor = ({ fee }: FeeEvent) => (fee < 0 ? Colors.error : Colors.text);

/**
 * Labels are translation keys, and the values are functions, so texts and amounts are worked out
 * when a row is drawn and not when the module loads. The money formatter is handed in by the
 * caller of "value".
 */
const feeFields: readonly ReportField<FeeEvent>[] = [
  { label: 'report.event', value: () => translation.t('reportFee.asset-management-fee') },
  { label: 'form.day', value: ({ date }) => formatDateFull(date) },
  { label: 'steps.sum', isNumber: true, value: ({ fee }, money) => money(fee), color: feeColor },
];

/** The single fees. Another period keeps the number of pages. */
export function ReportFeeList({ list }: { list: readonly FeeEvent[] }) {
  const { isWide } = useLayout();
  return (
    <PagedRows header={isWide ? <TableHeader fields={feeFields} /> : <HeaderMobile />} rows={list}>
      {(event) => (isWide ? <TableRow fields={feeFields} row={event} /> : <RowMobile event={event} />)}
    </PagedRows>
  );
}

function HeaderMobile() {
  const { t } = useTranslation();
  return (
    <FlexRow style={styles.row}>
      <TextDefault type="h6">{t('report.event')}</TextDefault>
      <TextDefault type="h6">{t('steps.sum')}</TextDefault>
    </FlexRow>
  );
}

/**
 * As an observer, the row redraws when an observable value read during its drawing changes, also
 * one read inside a helper it calls.
 */
const RowMobile = observer(function RowMobile({ event }: { event: FeeEvent }) {
  return (
    <FlexRow style={[styles.row, SharedStyles.bottomBorder]}>
      <View style={styles.event}>
        <TextDefault type="t5">{formatDateFull(event.date)}</TextDefault>
        <TextDefault type="t2">{reasonText(event)}</TextDefault>
      </View>
      <TextDefault type="h6" color={feeColor(event)} style={styles.fee}>
        {withCents(event.fee)}
      </TextDefault>
    </FlexRow>
  );
});

/**
 * The left part shrinks and wraps when space is short, which leaves the amount whole at the right.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', alignItems: 'center', padding: Spacing.S16 },
  event: { flexShrink: 1, marginRight: Spacing.S8 },
  fee: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
