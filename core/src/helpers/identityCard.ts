import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { formatDateDash, formatDateFull } from './formatDates';

const RENEWAL_DAYS = 60;

/** The day alone; a time may follow it. */
export const toIdentityCardDate = (validity: string) => validity.slice(0, 10);

/** On its last day the document no longer counts. */
export const identityCardValid = (validity: string) =>
  toIdentityCardDate(validity) > formatDateDash(new Date());

/** @param today as "YYYY-MM-DD" */
export const identityCardUpdateNeeded = (today: string, validity: string) =>
  differenceInCalendarDays(parseISO(toIdentityCardDate(validity)), parseISO(today)) < RENEWAL_DAYS;

export const identityCardDateFormatted = (customer?: { idValidity?: string }) =>
  customer?.idValidity ? formatDateFull(customer.idValidity) : '';
