import { formatDateDash } from '@core/helpers/formatDates';
import { listOf } from '@core/http/lists';

/** One point of a series. In a time-weighted series the value is an index level. */
export interface TimeSeriesPoint {
  date: string;
  value: number;
}

export interface YieldHistoryReply {
  beginDate?: string | null;
  endDate?: string | null;
  twrChangeValue?: number | null;
  twrChangeDate?: string | null;
  twrTimeSerie?: TimeSeriesPoint[] | null;
}

/** The time-weighted return history of a customer. */
export interface YieldHistory {
  beginDate: string;
  endDate: string;
  /** The change since the customer's last visit. */
  twrChange: { percentage?: number | null; date?: string | null };
  timeSerieItems: TimeSeriesPoint[];
}

export const toYieldHistory = (reply: YieldHistoryReply): YieldHistory => ({
  beginDate: reply.beginDate || '1970-01-01T00:00:00',
  endDate: reply.endDate || `${formatDateDash(new Date())}T00:00:00`,
  twrChange: { percentage: reply.twrChangeValue, date: reply.twrChangeDate },
  timeSerieItems: listOf(reply.twrTimeSerie ?? []),
});
