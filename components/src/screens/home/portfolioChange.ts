import type { TFunction } from 'i18next';
import { type DateInput, getDistanceInFullDays } from '@core/helpers/formatDates';
import { appStore } from '@core/stores/appStore';

/** "1 päivä", "12 päivää"; nothing for a date that is missing or cannot be read. */
function formatTwrChangeDate(date: DateInput, t: TFunction): string | null {
  const days = getDistanceInFullDays(date);
  return Number.isNaN(days) ? null : `${days} ${t(days === 1 ? 'day' : 'days')}`;
}

/** How the portfolio has moved since the last visit, and how long ago that was. */
export function portfolioChange(t: TFunction) {
  const change = appStore.yieldHistory?.twrChange;
  return {
    date: formatTwrChangeDate(change?.date, t),
    // A percentage that the back end left out is no null: it counts as no change.
    percentage: change ? change.percentage : null,
  };
}
