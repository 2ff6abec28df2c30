import { getQuarter } from 'date-fns/getQuarter';
import type { PublicationServiceDocument } from '@core/backend/reports/archive';
import { readDate } from '@core/helpers/formatDates';

export const FIRST_QUARTAL = 'Q1';
export const SECOND_QUARTAL = 'Q2';
export const THIRD_QUARTAL = 'Q3';
export const FOURTH_QUARTAL = 'Q4';

export const quartals = [FIRST_QUARTAL, SECOND_QUARTAL, THIRD_QUARTAL, FOURTH_QUARTAL] as const;

/** The empty text stands for no quarter. */
type Quartal = (typeof quartals)[number] | '';

type Statements = readonly PublicationServiceDocument[];

/** No quarter counts as the first one. */
export const getCurrentQuarter = (quartal: Quartal) => (quartal === '' ? 1 : quartals.indexOf(quartal) + 1);

/** One without a date has to stand somewhere, too. */
const quarterOf = ({ endDate }: PublicationServiceDocument) => getQuarter(readDate(endDate)) || 1;

export const statementsOfQuartal = (statements: Statements, quartal: Quartal) =>
  statements.filter((statement) => quarterOf(statement) === getCurrentQuarter(quartal));

export const isThereReportsToShow = (statements: Statements, quartal: Quartal) =>
  statementsOfQuartal(statements, quartal).length > 0;

/** The latest quarter of the year that has any. */
export const getQuartalHavingReports = (statements: Statements): Quartal =>
  quartals.findLast((quartal) => isThereReportsToShow(statements, quartal)) ?? '';
