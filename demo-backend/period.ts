/** Whether a date lies in the period that a query names. Either end may be open. */
export const within =
  ({ startDate = '', endDate = '' }: Record<string, string>) =>
  (date: string) =>
    date >= startDate && (!endDate || date.slice(0, 10) <= endDate);
