/*
 * Builds the dialog in which the customer picks a kind of portfolio report and then its details.
 * Settings in appStore decide which kinds are offered and which one is chosen at first. The
 * details below follow the form's current values, so they change as soon as another kind or file
 * format is picked.
 */
import { observer } from 'mobx-react-lite';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { CheckListSingleForm } from '@components/kit/checkLists';
import { UiListItemSwitch } from '@components/kit/listSwitches';
import { insertIf } from '@components/kit/textHelpers';
import { appStore } from '@core/stores/appStore';
import {
  DownloadModal,
  type DownloadModalProps,
  FileFormatBox,
  type ReportDownloadValues,
} from './DownloadModal';

/** Asks which report of the portfolios is wanted, and in which form. */
export const DownloadSummaryReportModal = observer(function DownloadSummaryReportModal(
  props: DownloadModalProps,
) {
  const { t } = useTranslation();
  // With the income report hidden, only "purchaselots" is left, whatever showSummary says. With it
  // shown and showSummary off, the list holds "summary" and "purchaselots".
  const showsIncome = !appStore.IsIncomeReportHidden();
  const reportTypes = [
    ...insertIf(showsIncome, { label: 'portfolio.report-summary', value: 'summary' }),
    ...insertIf(showsIncome && appStore.showSummary, {
      label: 'portfolio.report-summary-new',
      value: 'summaryNew',
    }),
    { label: 'portfolio.report-purchaselot', value: 'purchaselots' },
  ];
  // The first choice has to be one of the types offered above, hence the same condition.
  return (
    <DownloadModal {...props} reportType={showsIncome ? 'summary' : 'purchaselots'}>
      <BoxWithPaddingMargin title={t('portfolio.report-title')}>
        <CheckListSingleForm name="reportType" options={reportTypes} lastBottomDivider={false} />
      </BoxWithPaddingMargin>
      <Details />
    </DownloadModal>
  );
});

/**
 * Rendered inside DownloadModal so that useWatch finds the form; called without a name, it follows
 * all fields.
 */
function Details() {
  const { t } = useTranslation();
  const { fileFormat, reportType } = useWatch<ReportDownloadValues>();
  // Both summary kinds offer just the benchmark switch and no file format, which starts as "pdf".
  if (reportType !== 'purchaselots') {
    return (
      <BoxWithPaddingMargin title={t('portfolio.report-more')}>
        <UiListItemSwitch
          name="loadBenchmarkIndexData"
          title={t('portfolio.report-benchmark-index')}
          topDivider={false}
        />
      </BoxWithPaddingMargin>
    );
  }
  return (
    <>
      <FileFormatBox />
      <BoxWithPaddingMargin title={t('portfolio.report-itemized')}>
        {fileFormat === 'pdf' && (
          <UiListItemSwitch
            name="byPortfolio"
            title={t('portfolio.report-per-portfolio')}
            topDivider={false}
          />
        )}
        <UiListItemSwitch
          name="byPurchaselots"
          title={t('portfolio.report-per-purchaselot')}
          topDivider={false}
        />
      </BoxWithPaddingMargin>
    </>
  );
}
