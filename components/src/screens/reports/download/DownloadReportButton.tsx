import { type ComponentProps, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { UiButton } from '@components/kit/buttons';
import { OpenLink } from '@components/kit/links';
import { afterDialog } from '@core/platform/covers';
import type { ReportDownloadValues } from './DownloadModal';
import { DownloadReportModal } from './DownloadReportModal';
import { DownloadSummaryReportModal } from './DownloadSummaryReportModal';

interface DownloadReportButtonProps {
  title: string;
  type?: ComponentProps<typeof UiButton>['type'];
  buttonStyle?: StyleProp<ViewStyle>;
  /** "transactions" asks for the form of the file alone; the others also for the kind of report. */
  reportType: string;
  /** The address of the document that the form describes. */
  fetchUrl: (values: ReportDownloadValues) => string;
}

/** Opens a report as a document, in the form that the customer chooses first. */
export function DownloadReportButton({
  title,
  type,
  buttonStyle,
  reportType,
  fetchUrl,
}: DownloadReportButtonProps) {
  const [isVisible, setVisible] = useState(false);
  const Modal = reportType === 'transactions' ? DownloadReportModal : DownloadSummaryReportModal;
  const submit = (values: ReportDownloadValues) => {
    setVisible(false);
    const url = fetchUrl(values);
    afterDialog(() => OpenLink(url, reportType));
  };
  return (
    <>
      <UiButton title={title} type={type} containerStyle={buttonStyle} onPress={() => setVisible(true)} />
      <Modal isVisible={isVisible} setVisible={setVisible} onSubmit={submit} />
    </>
  );
}
