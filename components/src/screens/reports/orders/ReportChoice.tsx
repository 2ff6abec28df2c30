/*
 * Shows a report as a box with a checkbox header and, while it is chosen, the inputs for its
 * period, format and level of detail. The parent decides whether it is chosen; the options are
 * written directly to the report's row among the form's subscriptions. Which inputs appear depends
 * on the flags of the report and on the format picked.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconCircle } from '@components/icons/CircleIcons';
import { IconCheckmarkCircle } from '@components/icons/MainIcons';
import { Box } from '@components/kit/boxes';
import { CheckListSingleForm } from '@components/kit/checkLists';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { REPORT_FILE_TYPES, type REPORTS, reportTimePeriods } from '@core/backend/reports/reportOrderOptions';
import { Dropdown } from './Dropdown';
import { withTexts } from './orderTexts';
import { SubtitleSection } from './SubtitleSection';
import { UiListItemSwitchText } from './UiListItemSwitchText';

/**
 * The type of one entry of the constant list, so its flags and text keys follow that list.
 */
type Report = (typeof REPORTS)[number];

interface ReportChoiceProps {
  report: Report;
  isChosen: boolean;
  /**
   * Only reports the press; the parent has to pass the changed isChosen back for the box to
   * unfold.
   */
  onToggle: () => void;
}

/** One report that can be chosen; once it is, its options unfold. They keep their values when it is left out. */
export function ReportChoice({ report, isChosen, onToggle }: ReportChoiceProps) {
  const { t } = useTranslation();
  return (
    <Box style={styles.box}>
      <UiTouchable role="checkbox" aria-checked={isChosen} onPress={onToggle} style={styles.header}>
        {isChosen ? <IconCheckmarkCircle /> : <IconCircle />}
        <View style={styles.texts}>
          <TextDefault type="h5">{t(report.name)}</TextDefault>
          <TextDefault type="t2">{t(report.description)}</TextDefault>
        </View>
      </UiTouchable>
      {isChosen && <ReportOptions report={report} />}
    </Box>
  );
}

/**
 * Mounted only while the report is chosen, and only inside a form provider, from which it takes
 * the values.
 */
function ReportOptions({ report }: { report: Report }) {
  const { reportType, hideTime, hideFormat, hideLevel } = report;
  const { t } = useTranslation();
  const { getValues } = useFormContext<ReportOrder>();
  // The form must already hold a row for this report type, since the paths of all inputs are built
  // on its index. The index is found anew at each render, without subscribing to the rows.
  const index = getValues('subscriptions').findIndex((row) => row.reportType === reportType);
  // Subscribes to this one format, so the switch for portfolios comes and goes as the customer
  // changes it.
  const isPdf = useWatch<ReportOrder>({ name: `subscriptions.${index}.format` }) === 'Pdf';
  // With the row at index 2, "timePeriod" becomes "subscriptions.2.timePeriod".
  const field = (name: string) => `subscriptions.${index}.${name}`;
  // The hide flags come from the report, but the split by purchase is tied to a single report
  // type. The split by portfolio needs both a report that allows it and the PDF format, which
  // counts even where the choice of format is hidden.
  return (
    <View style={styles.options}>
      {!hideTime && (
        <>
          <TextDefault type="h5" style={styles.label}>
            {t('reportOrder.select-time-interval')}
          </TextDefault>
          <Dropdown name={field('timePeriod')} options={withTexts(reportTimePeriods(reportType))} padding />
        </>
      )}
      {!hideFormat && (
        <>
          <SubtitleSection>{t('file-format')}</SubtitleSection>
          <CheckListSingleForm name={field('format')} options={REPORT_FILE_TYPES} padding />
        </>
      )}
      {reportType === 'Purchaselot' && (
        <UiListItemSwitchText
          name={field('sumLevel')}
          title={t('reportOrder.breakdown-by-purchase')}
          yesValue="Purchaselot"
          noValue="Security"
          topDivider={false}
        />
      )}
      {!hideLevel && isPdf && (
        <UiListItemSwitchText
          name={field('level')}
          title={t('reportOrder.by-portfolio')}
          yesValue="ByPortfolio"
          noValue="Aggregated"
          topDivider={false}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: Spacing.S16 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Spacing.S16,
    padding: Spacing.PADDING,
  },
  texts: { flex: 1, rowGap: Spacing.S4 },
  options: { ...SharedStyles.topBorder, paddingVertical: Spacing.S16 },
  label: { paddingHorizontal: Spacing.PADDING },
});
