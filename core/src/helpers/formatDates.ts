import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';

export type DateInput = Date | number | string | null | undefined;

/** A text without a zone, a bare day included, is local time. A missing date is no date, not 1970. */
export const readDate = (date: DateInput): Date =>
  typeof date === 'string' ? parseISO(date) : new Date(date ?? NaN);

/** What cannot be read as a date shows as nothing. */
function write(date: DateInput, pattern: string): string {
  const read = readDate(date);
  return isValid(read) ? lightFormat(read, pattern) : '';
}

/** "03.05.2021" */
export const formatDateFull = (date: DateInput) => write(date, 'dd.MM.yyyy');

/** "2021-05-03", the form in which dates travel. */
export const formatDateDash = (date: DateInput) => write(date, 'yyyy-MM-dd');

/** "5/2021" */
export const formatDate = (date: DateInput) => write(date, 'M/yyyy');

/** "03.05" */
export const formatDateWithoutYear = (date: DateInput) => write(date, 'dd.MM');

export const formatYear = (date: DateInput) => write(date, 'yyyy');

/** "3.5.2021" */
export const formatDateWithoutLeadingZeros = (date: DateInput) => write(date, 'd.M.yyyy');

/** "3.5.2021" becomes "2021-5-3"; other texts stay. */
export function formatFiFormatToUniversalDashed(text: string): string {
  const parts = text.split('.');
  return parts.length === 3 ? parts.reverse().join('-') : text;
}

export const formatToLocalDateString = (date: DateInput) =>
  readDate(date).toLocaleDateString('fi-FI', { day: 'numeric', month: 'long', year: 'numeric' });

export const getMonthTranslation = (date: DateInput) =>
  readDate(date).toLocaleDateString('fi-FI', { month: 'long' });

/** 29 February becomes 1 March. */
export function getDateYearAgo(): Date {
  const date = new Date();
  date.setFullYear(date.getFullYear() - 1);
  return date;
}

const DAY_MS = 86_400_000;

export const getDistanceInFullDays = (date: DateInput, reference?: number) =>
  Math.floor(Math.abs(readDate(date).getTime() - (reference || Date.now())) / DAY_MS);
