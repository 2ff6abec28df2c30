/*
 * Builds the dialog for lists that come in one kind only: the report type is fixed, and the
 * customer chooses the file format and, for a PDF, a breakdown by portfolio.
 */
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { UiListItemSwitch } from '@components/kit/listSwitches';
import {
  DownloadModal,
  type DownloadModalProps,
  FileFormatBox,
  type ReportDownloadValues,
} from './DownloadModal';

/** Asks for the form of a list of transactions or profits. */
export const DownloadReportModal = (props: DownloadModalProps) => (
  <DownloadModal {...props} reportType="transactions">
    <FileFormatBox />
    <Itemisation />
  </DownloadModal>
);

/**
 * A component of its own because useWatch needs the form context, which exists only below
 * DownloadModal.
 */
function Itemisation() {
  const { t } = useTranslation();
  const fileFormat = useWatch<ReportDownloadValues, 'fileFormat'>({ name: 'fileFormat' });
  if (fileFormat !== 'pdf') return null;
  return (
    <BoxWithPaddingMargin title={t('portfolio.report-itemized')}>
      <UiListItemSwitch name="byPortfolio" title={t('portfolio.report-per-portfolio')} topDivider={false} />
    </BoxWithPaddingMargin>
  );
}
