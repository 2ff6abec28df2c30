/*
 * Lets the customer choose a category and a month among a year's reports and open what belongs to
 * them. The state is one choice, made by startWith: the months it was made for, the category and
 * the month. The buttons and the dropdown each replace one part of it, and every render works out
 * the report and its statements from it. There must be at least one category, and the one chosen
 * must hold a report.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '@components/kit/boxes';
import { Divider } from '@components/kit/layoutPieces';
import { Spacing } from '@components/kit/tokens';
import { openArchiveFile } from '@components/screens/reports/documents/openDocument';
import { monthNames } from '@core/constants/monthNames';
import type { ByKey, MonthReport } from './archiveFiles';
import { BottomView, MiddleView, SectionDivider, SectionHeading } from './archiveFrames';
import { getMonthReportOrder, YEAR_OWN_PROPERTY } from './archiveNames';
import { ButtonRow } from './ButtonRow';
import { CollapsibleReportList } from './CollapsibleReportList';
import { ReportListItem } from './ReportListItem';
import { SelectDropdown } from './SelectDropdown';
import { yearTitle } from './yearTitle';

type Months = ByKey<MonthReport[]>;

/** A file that says no month stands after the others. */
const UNKNOWN_MONTH = 13;
const monthOf = ({ month = UNKNOWN_MONTH }: MonthReport) => month;

/**
 * Copies before sorting, as sort would reorder the array that belongs to the props.
 */
const inOrder = (reports: readonly MonthReport[]) => [...reports].sort((a, b) => monthOf(a) - monthOf(b));

/** The latest month of this year, the first one of any other. */
function defaultMonth(reports: readonly MonthReport[]): number {
  // With reports for months 1, 2 and 5, this year starts at 5 and any other year at 1.
  const isThisYear = reports[0].year === new Date().getFullYear();
  return monthOf(inOrder(reports).at(isThisYear ? -1 : 0)!);
}

/** The category stays when the year changes, if the new year has it; the month is chosen anew. */
function startWith(months: Months, wanted?: string) {
  const category = wanted !== undefined && wanted in months ? wanted : Object.keys(months)[0];
  return { months, category, month: defaultMonth(months[category]) };
}

interface MonthsBoxProps {
  months: Months;
  isSmall: boolean;
}

/** The monthly reports of one year, a month at a time, and the bank statements of that month. */
export function MonthsBox({ months, isSmall }: MonthsBoxProps) {
  const { t } = useTranslation();
  const [choice, setChoice] = useState(() => startWith(months));
  // Compared by identity: a new months object means another year. The owner must therefore pass
  // the same object between renders, or the choice would start anew each time.
  const current = choice.months === months ? choice : startWith(months, choice.category);
  // This render already uses the new choice, so an old month never meets the new reports. Once
  // stored, the choice matches and no further update follows.
  if (current !== choice) setChoice(current);

  const { category, month } = current;
  const reports = inOrder(months[category]);
  // Months count from 1 and the names from 0. A file without a month has no name there and goes by
  // the title of its year.
  const toOption = (value: number) => ({
    label: value === UNKNOWN_MONTH ? yearTitle(reports[0].year, t) : t(monthNames[value - 1]),
    value,
  });
  // Another category keeps the month, so there may be no match: with month 5 kept and reports for
  // 1 to 3, neither file nor statements are offered.
  const report = reports.find((each) => monthOf(each) === month);
  const statements = category === YEAR_OWN_PROPERTY ? report?.accountStatements : undefined;

  return (
    <Box>
      <SectionHeading>{t('reportArchive.monthbox-monthly-reports')}</SectionHeading>
      <SectionDivider />
      <MiddleView>
        <ButtonRow
          texts={Object.keys(months).sort((a, b) => getMonthReportOrder(a) - getMonthReportOrder(b))}
          selectedText={category}
          onClick={(next) => setChoice({ ...current, category: next })}
        />
        <SelectDropdown
          title={t('reportArchive.monthbox-choose-month')}
          items={reports.map((each) => toOption(monthOf(each)))}
          selectedItem={toOption(month)}
          onChange={({ value }) => setChoice({ ...current, month: value })}
          style={[{ marginTop: Spacing.S24 }, !isSmall && { width: 327 }]}
        />
      </MiddleView>
      <Divider style={{ marginTop: Spacing.S24 }} />
      <BottomView>
        {!!report?.path && (
          <ReportListItem
            title={t('reportArchive.monthbox-monthly-report')}
            onPress={() => void openArchiveFile(report.path)}
          />
        )}
        {!!statements?.length && (
          <CollapsibleReportList title={t('reportArchive.monthbox-account-statements')} items={statements} />
        )}
      </BottomView>
    </Box>
  );
}
