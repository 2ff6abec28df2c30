/*
 * Gives the redemption day of a fund as text, either a fixed phrase or a formatted date.
 */
import type { Fund } from '@core/backend/funds/fund';
import { isMoney } from '@core/constants/assetClasses';
import { formatDateFull } from '@core/helpers/formatDates';

const NEXT_BANK_DAY = 'Seuraava pankkipäivä';

/** The day on which a sale of the fund is carried out. */
export const fundRedemptionDateFormattedByFund = ({ ticker, fundRedemption }: Fund): string =>
  isMoney(ticker) ? NEXT_BANK_DAY : formatDateFull(fundRedemption);

/**
 * An absent list or an unknown ticker gives the same phrase as a money fund, so callers get text
 * in either case.
 */
export function fundRedemptionDateFormatted(funds: readonly Fund[] = [], ticker: string): string {
  const fund = funds.find((candidate) => candidate.ticker === ticker);
  return fund ? fundRedemptionDateFormattedByFund(fund) : NEXT_BANK_DAY;
}
