/*
 * Writes a report's period as one line, such as 1.1.2024-9.3.2024 after a translated opening word.
 */
import type { TFunction } from 'i18next';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';

export const periodText = (t: TFunction, { startDate, endDate }: { startDate: string; endDate: string }) =>
  `${t('reportBox.from')} ${formatDateWithoutLeadingZeros(startDate)}-${formatDateWithoutLeadingZeros(endDate)} `;
