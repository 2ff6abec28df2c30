import type { TFunction } from 'i18next';
import { getDistanceInFullDays } from '@core/helpers/formatDates';
import { appStore } from '@core/stores/appStore';

/** "1 päivä", "12 päivää" */
function formatTwrChangeDate(date: string, t: TFunction): string {
  const days = getDistanceInFullDays(date);
  return `${days} ${t(days === 1 ? 'day' : 'days')}`;
}

/** How the portfolio has moved since the last visit, and how long ago that was. */
export function portfolioChange(t: TFunction) {
  const change = appStore.yieldHistory?.twrChange;
  return {
    date: change?.date ? formatTwrChangeDate(change.date, t) : null,
    // A percentage that the back end left out is no null: it counts as no change.
    percentage: change ? change.percentage : null,
  };
}
