/*
 * Draws the contents of one archive year in a fixed order, leaving out the kinds it lacks. The
 * kinds arrive already separated in the ArchiveYear; only the fernholt documents are divided here,
 * by their reportId, into two boxes. Being an observer, it follows a change of isDigiCustomer in
 * the store.
 */
import { observer } from 'mobx-react-lite';
import { Box } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { openArchiveFile } from '@components/screens/reports/documents/openDocument';
import { translateText } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { AnnualReviewBox } from './AnnualReviewBox';
import { BottomView, SectionDivider, SectionHeading } from './archiveFrames';
import type { ArchiveSection, ArchiveYear } from './archiveModel';
import { CONTENT_OF_PORTFOLIO, KOVRA_PORTFOLIO, YEARLY_BANK_STATEMENT } from './archiveNames';
import { MonthsBox } from './MonthsBox';
import { ReportListItem } from './ReportListItem';
import { FernholtBox, KovraCustomerBox } from './StatementBoxes';
import { YearsBox } from './YearsBox';

/** Everything there is of one year, each kind in a box of its own. */
export const ArchiveYearSections = observer(function ArchiveYearSections({
  archiveYear,
}: {
  archiveYear: ArchiveYear;
}) {
  const { isSmall } = useLayout();
  // The default covers a year without fernholt documents, so the filters below need no check.
  const {
    otherKupara,
    months,
    otherTax,
    otherInsurance,
    otherOwnProperty,
    years,
    fernholt = [],
  } = archiveYear;
  // A document whose id is neither one of these two nor KOVRA_PORTFOLIO is drawn in no box.
  const onlyFernholtItems = fernholt.filter(({ reportId }) =>
    [CONTENT_OF_PORTFOLIO, YEARLY_BANK_STATEMENT].includes(reportId),
  );
  // These do not depend on isDigiCustomer, which holds back the other box alone.
  const onlyKovraItems = fernholt.filter(({ reportId }) => reportId === KOVRA_PORTFOLIO);
  return (
    <>
      {otherKupara && <AnnualReviewBox section={otherKupara} />}
      {months && <MonthsBox months={months} isSmall={isSmall} />}
      {otherTax && <SectionBox section={otherTax} />}
      {otherInsurance && <SectionBox section={otherInsurance} />}
      {otherOwnProperty && <SectionBox section={otherOwnProperty} />}
      {years && <YearsBox years={years} />}
      {onlyFernholtItems.length > 0 && !appStore.isDigiCustomer && (
        <FernholtBox reports={onlyFernholtItems} />
      )}
      {onlyKovraItems.length > 0 && <KovraCustomerBox reports={onlyKovraItems} />}
    </>
  );
});

/**
 * Serves the tax, insurance and own property kinds alike. A section with no reports still shows
 * its heading.
 */
const SectionBox = ({ section }: { section: ArchiveSection }) => (
  <Box>
    <SectionHeading>{translateText(section.title)}</SectionHeading>
    <SectionDivider />
    <BottomView>
      {section.reports.map((report) => (
        <ReportListItem key={report.path} report={report} onPress={() => void openArchiveFile(report.path)} />
      ))}
    </BottomView>
  </Box>
);
