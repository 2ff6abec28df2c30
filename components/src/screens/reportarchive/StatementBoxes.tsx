/*
 * Draws two kinds of statement box from plain lists of documents. One splits its list by report id
 * into yearly statements, in a single folding list, and portfolio contents, by quarter; the other
 * gives its whole list to one quarter panel. A part without statements drops out along with its
 * divider, while the heading of the box stays.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '@components/kit/boxes';
import { Spacer } from '@components/kit/layoutPieces';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { PublicationServiceDocument } from '@core/backend/reports/archive';
import { MiddleView, SectionDivider, SectionHeading } from './archiveFrames';
import { CONTENT_OF_PORTFOLIO, YEARLY_BANK_STATEMENT } from './archiveNames';
import { CollapsibleReportList } from './CollapsibleReportList';
import { QuartalPanel } from './QuartalPanel';

/**
 * An empty list still draws a box with its heading, so a caller that wants no box must leave the
 * component out.
 */
interface StatementBoxProps {
  reports: readonly PublicationServiceDocument[];
}

/** The statements of the partner who keeps the customer's securities. */
export function FernholtBox({ reports }: StatementBoxProps) {
  const { t } = useTranslation();
  // A report of neither kind asked for below is not shown in this box.
  const ofKind = (kind: string) => reports.filter(({ reportId }) => reportId === kind);
  // Standing alone, these need a Spacer to close the box. With quarterly statements after them
  // that part brings the Spacer, so there is one at the end either way.
  const yearly = ofKind(YEARLY_BANK_STATEMENT);
  // The rows carry the kind before the date or name, as in "Omaisuusluettelo - Arvopaperit" for a
  // statement without a date.
  const quarterly = ofKind(CONTENT_OF_PORTFOLIO);
  return (
    <Box>
      <SectionHeading>{t('reportBox.custodian-reports')}</SectionHeading>
      {yearly.length > 0 && (
        <>
          <SectionDivider />
          <MiddleView>
            <SubHeading>{t('reportArchive.year-statement')}</SubHeading>
            <CollapsibleReportList title={t('reportArchive.year-statements')} items={yearly} />
          </MiddleView>
          {quarterly.length === 0 && <Spacer />}
        </>
      )}
      {quarterly.length > 0 && (
        <>
          <SectionDivider />
          <MiddleView>
            <SubHeading>{t('reportArchive.asset-list')}</SubHeading>
            <QuartalPanel
              title={t('reportArchive.asset-lists')}
              statements={quarterly}
              toRowTitle={(dateOrName) => `${t('reportArchive.asset-list')} - ${dateOrName}`}
            />
          </MiddleView>
          <Spacer />
        </>
      )}
    </Box>
  );
}

/** The house's own statements. */
export function KovraCustomerBox({ reports }: StatementBoxProps) {
  // No toRowTitle is passed on, so a row shows the bare date, or the name of a statement without
  // one.
  const { t } = useTranslation();
  return (
    <Box>
      <SectionHeading>{t('reportArchive.financial-reports')}</SectionHeading>
      {reports.length > 0 && (
        <>
          <SectionDivider />
          <MiddleView>
            <QuartalPanel title={t('portfolio.report-purchaselot')} statements={reports} />
          </MiddleView>
          <Spacer />
        </>
      )}
    </Box>
  );
}

const SubHeading = ({ children }: { children: string }) => (
  <TextDefault type="h5" accessibilityRole="header" style={styles.subHeading}>
    {children}
  </TextDefault>
);

const styles = StyleSheet.create({ subHeading: { marginBottom: Spacing.S24 } });
