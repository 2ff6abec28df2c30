/*
 * Shows the report boxes one below the other on a scrolling page. While the app store is loading,
 * an indicator takes the place of the page; after that the page stays empty until the screen has
 * been in view, and only then are the boxes mounted. The box for orders is left out when the store
 * forbids report orders.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { SectionBoundary } from '@components/kit/boundaries';
import { LoadingIndicator } from '@components/kit/statusViews';
import { Spacing } from '@components/kit/tokens';
import { useWasInView } from '@components/screens/app/useWasInView';
import { appStore } from '@core/stores/appStore';
import { ReportArchiveBox } from './boxes/ReportArchiveBox';
import { ReportOrderBox } from './boxes/ReportOrderBox';
import { ReportTaxBox } from './boxes/ReportTaxBox';
import { ReportTransactionBox } from './boxes/ReportTransactionBox';
import { ReportContractBox } from './contracts/ReportContractBox';
import { ReportContractOrderBox } from './contracts/ReportContractOrderBox';
import { ReportPage } from './ReportPage';

/** The first screen of the reports tab: one box for each report, each with its own load. */
export const ReportScreen = observer(function ReportScreen() {
  // Nothing is asked for before the customer comes here.
  const wasInView = useWasInView();

  // Stands below the hook, since React needs the same hooks in the same order on every render.
  if (appStore.loading) return <LoadingIndicator />;
  return (
    <ReportPage style={{ rowGap: Spacing.S24 }}>
      {wasInView && (
        <>
          <ReportSection box={ReportTransactionBox} />
          <ReportSection box={ReportTaxBox} />
          {!appStore.IsReportOrdersForbidden() && <ReportSection box={ReportOrderBox} />}
          <ReportSection box={ReportArchiveBox} />
          <ReportSection box={ReportContractBox} />
          <ReportSection box={ReportContractOrderBox} />
        </>
      )}
    </ReportPage>
  );
});

/**
 * The page's rowGap already spaces the boxes, so the boundary's bottom margin is set to 0. The
 * prop is renamed with a capital, as JSX reads a lower-case tag as a built-in element.
 */
const ReportSection = ({ box: Box }: { box: ComponentType }) => (
  <SectionBoundary style={{ marginBottom: 0 }}>
    <Box />
  </SectionBoundary>
);
