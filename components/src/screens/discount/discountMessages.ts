/*
 * Turns the backend's answer about a discount code into a translated sentence, one function for
 * refusals and one for accepted codes. Both take the translate function from the caller, so they
 * work outside components.
 */
import type { TFunction } from 'i18next';
import type { DiscountResult } from '@core/backend/discountCode/discount';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';
import type { TextKey } from '@core/language/translation';

/** Why a code is refused. Of several reasons the first one counts. */
const refusals = [
  ['isCodeExpired', 'utils.discount-expired'],
  ['isCodeInvalid', 'utils.code-invalid'],
  ['isUsageLimitExceeded', 'utils.out-of-codes'],
  ['isInvalidCustomerId', 'utils.can-not-use-code'],
  ['isOnboardingOnly', 'utils.onboarding-only'],
  ['isNotDigiCustomer', 'utils.only-not-digi'],
  ['isDiscountInEffect', 'utils.discount-already-in-use'],
] as const satisfies [keyof DiscountResult, TextKey][];

export function getDiscountErrorMessage(result: DiscountResult, t: TFunction): string {
  // The order of the table decides: a result with both isCodeExpired and isUsageLimitExceeded set
  // reads as expired. With no flag set, the general message is used.
  const refusal = refusals.find(([flag]) => result[flag]);
  return t(refusal?.[1] ?? 'validation.something-went-wrong');
}

export function getDiscountSuccessMessage({ customerMonths, endDate }: DiscountResult, t: TFunction): string {
  if (customerMonths === 1) return t('utils.discount-one-month');
  // Zero or absent months fall through to the end date; 3 gives the plural text with months 3.
  if (customerMonths) return t('utils.discount-months', { months: customerMonths });
  if (endDate) return t('utils.discount-until', { day: formatDateWithoutLeadingZeros(endDate) });
  return t('utils.discount');
}
