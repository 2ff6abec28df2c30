/*
 * Shows one group of a year's reports, picked from a row of buttons, with a heading for each
 * sub-group. Pressing a report opens its file by path.
 */
import { Fragment, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '@components/kit/boxes';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { openArchiveFile } from '@components/screens/reports/documents/openDocument';
import { translateText } from '@core/language/translation';
import type { YearGroups } from './archiveFiles';
import { BottomView, MiddleView, SectionDivider, SectionHeading } from './archiveFrames';
import { getYearlyReportOrder } from './archiveNames';
import { ButtonRow } from './ButtonRow';
import { ReportListItem } from './ReportListItem';

/** The yearly reports of one year, a group at a time. */
export function YearsBox({ years }: { years: YearGroups }) {
  const { t } = useTranslation();
  // Starts on the first key in the order of filing, while the buttons are sorted by rank. There
  // must be at least one group, or there is nothing to list below.
  const [chosen, setChosen] = useState(Object.keys(years)[0]);
  // Other years may lack the chosen group; their first one then steps in. What is drawn goes by
  // this value, so it does not look up a missing key.
  const group = chosen in years ? chosen : Object.keys(years)[0];
  // React renders again at once with the new state, and the condition ends the loop, as the two
  // are then equal. The replacement is remembered: going back to the earlier year does not bring
  // the old group back.
  if (group !== chosen) setChosen(group);

  return (
    <Box>
      <SectionHeading>{t('reportArchive.yearbox-year-reports')}</SectionHeading>
      <SectionDivider />
      <MiddleView>
        <ButtonRow
          texts={Object.keys(years).sort((a, b) => getYearlyReportOrder(a) - getYearlyReportOrder(b))}
          selectedText={group}
          onClick={setChosen}
        />
      </MiddleView>
      <SectionDivider />
      <BottomView>
        {Object.entries(years[group]).map(([title, reports]) => (
          <Fragment key={title}>
            <TextDefault type="h6" accessibilityRole="header" style={{ marginVertical: Spacing.S8 }}>
              {translateText(title)}
            </TextDefault>
            {reports.map((report) => (
              <ReportListItem
                key={report.path}
                report={report}
                onPress={() => void openArchiveFile(report.path)}
              />
            ))}
          </Fragment>
        ))}
      </BottomView>
    </Box>
  );
}
