import type { NewsContentItem } from '@core/backend/newsfeed/feedItem';

/** The cells of all rows, one after the other. */
export const tableText = (tables: NonNullable<NewsContentItem['table']>): string =>
  tables
    .flatMap(({ tableBody }) => tableBody)
    .flatMap(({ tableRow }) => tableRow)
    .map(({ cellData }) => cellData.replaceAll('\t', '').trim())
    .join('');
