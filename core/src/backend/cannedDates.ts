import { addDays } from 'date-fns/addDays';
import { formatDateDash } from '@core/helpers/formatDates';

/** Canned replies stay recent whenever they are looked at. */
export const thisYear = new Date().getFullYear();

export const daysFromNow = (days: number) => `${formatDateDash(addDays(new Date(), days))}T00:00:00`;
export const daysAgo = (days: number) => daysFromNow(-days);
