/*
 * Loads the fee report of the current customer for a chosen period and shows its totals above the
 * single fees. The screen holds the period as an identifier; useReply runs the request and
 * supplies the reply, the loading and failure flags, and retry. A press in PeriodBox sets the new
 * period and asks for another load. The box stays visible in every state, so another period can be
 * chosen even after a failure.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isNarrowDevice, useLayout } from '@components/kit/layout';
import { ErrorWithRetry } from '@components/kit/statusViews';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { getFeeReport } from '@core/backend/reports/reportsService';
import { Colors } from '@core/constants/Colors';
import { dateRangeToDates, YEAR_TO_DATE } from '@core/helpers/dateRanges';
import { formatDateDash } from '@core/helpers/formatDates';
import { responseOf } from '@core/http/serviceResult';
import { useReply } from '@core/loading/useReply';
import { appStore } from '@core/stores/appStore';
import { DateFilterMobile } from '../filters/DateFilterMobile';
import { dateRangeTitle } from '../filters/dateRangePresets';
import { DateSelector } from '../filters/DateSelector';
import { ListLoadingIndicator, ReportPage } from '../ReportPage';
import { ReportFeeList } from './ReportFeeList';
import { ReportFeeTotals } from './ReportFeeTotals';

/** What the customer has paid in a period. */
export const ReportFeeScreen = observer(function ReportFeeScreen() {
  const { customerId } = appStore;
  const [dateRange, setDateRange] = useState(YEAR_TO_DATE);
  // The identifier becomes a start and an end date inside the request, so the dates are worked out
  // anew for each load.
  const { reply, loading, hasFailed, retry } = useReply(customerId, async () => {
    const [startDate, endDate] = dateRangeToDates(dateRange).map(formatDateDash);
    return responseOf(await getFeeReport(customerId, startDate, endDate));
  });

  // A failure hides figures that were loaded earlier. The loading indicator appears only while
  // there is no reply yet, so a reload does not blank the page. A reply without events still shows
  // its totals, above an empty list.
  return (
    <ReportPage style={isNarrowDevice() ? styles.narrowPage : styles.page}>
      <PeriodBox
        dateRange={dateRange}
        onDateRangePress={(range) => {
          setDateRange(range);
          // Also for the period already shown. Its figures stay until the new ones come.
          retry();
        }}
      />
      {hasFailed && <ErrorWithRetry onRetry={retry} />}
      {loading && !reply && !hasFailed && <ListLoadingIndicator />}
      {reply && !hasFailed && (
        <>
          <ReportFeeTotals report={reply} />
          <ReportFeeList list={reply.events ?? []} />
        </>
      )}
    </ReportPage>
  );
});

interface PeriodBoxProps {
  dateRange: string;
  onDateRangePress: (dateRange: string) => void;
}

/**
 * Whether the panel is open matters to this box alone, so the state lives here and the screen
 * knows only the period.
 */
function PeriodBox({ dateRange, onDateRangePress }: PeriodBoxProps) {
  const { isWide } = useLayout();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[styles.box, isWide && styles.wideBox]}>
      <DateSelector
        title={dateRangeTitle(dateRange)}
        isOpen={isOpen}
        onToggle={() => setOpen(!isOpen)}
        containerStyle={styles.selector}
      />
      {isOpen && (
        <DateFilterMobile
          dateRange={dateRange}
          onDateRangePress={(range) => {
            // Closes the panel on any choice, including the period already selected.
            setOpen(false);
            onDateRangePress(range);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: Spacing.S16, paddingHorizontal: Spacing.S24 },
  narrowPage: { paddingTop: Spacing.S8, paddingBottom: Spacing.S8, paddingHorizontal: Spacing.S16 },
  box: {
    width: '100%',
    maxWidth: 1200,
    alignSelf: 'center',
    padding: Spacing.S16,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.white,
  },
  wideBox: { padding: Spacing.S40 },
  selector: { marginVertical: Spacing.S24 },
});
