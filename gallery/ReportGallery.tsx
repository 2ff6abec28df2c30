/*
 * Offers three download buttons, each with its own report type and its own function for building
 * the address. Whatever values a form asks an address for are also kept here and printed as JSON
 * below the forms, which lets one check the choices against the result.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Paragraph, TextWithBorder } from '@components/kit/text';
import type { ReportDownloadValues } from '@components/screens/reports/download/DownloadModal';
import { DownloadReportButton } from '@components/screens/reports/download/DownloadReportButton';
import { profitReportUrl, transactionReportUrl } from '@components/screens/reports/download/reportUrls';
import { TestCustomer } from '@core/backend/customer/customerApiMock';
import { appStore } from '@core/stores/appStore';

// Runs on import, before any component here is drawn, so the store already has a customer when the
// forms are. It changes the shared store, so it holds for the gallery's other pages too.
appStore.setCustomer(TestCustomer);

/**
 * `name` is the heading and the React key, so it must stay unique even where two entries share a
 * type or a function.
 */
const forms = [
  { name: 'Transactions as a document', reportType: 'transactions', toUrl: transactionReportUrl },
  { name: 'Profits as a document', reportType: 'transactions', toUrl: profitReportUrl },
  { name: 'Reports of the portfolios', reportType: 'summary', toUrl: transactionReportUrl },
];

/** The forms in which reports can be had as documents. No screen of the app opens them. */
export function ReportGallery() {
  const { t } = useTranslation();
  // One state for all three forms: it shows the values of whichever asked last.
  const [chosen, setChosen] = useState<ReportDownloadValues>();
  return (
    <View style={{ padding: 24, gap: 24 }}>
      {forms.map(({ name, reportType, toUrl }) => (
        <View key={name}>
          <TextWithBorder>{name}</TextWithBorder>
          <DownloadReportButton
            title={t('report.load-events')}
            reportType={reportType}
            fetchUrl={(values) => {
              // Notes the values on the way through; the address is still what the button gets
              // back.
              setChosen(values);
              return toUrl(values);
            }}
          />
        </View>
      ))}
      {chosen && <Paragraph>{JSON.stringify(chosen)}</Paragraph>}
    </View>
  );
}
