import { daysFromNow } from '@core/backend/cannedDates';
import type { DiscountResult } from '@core/backend/discountCode/discount';

/** A code for every answer that the back end may give. Any other text is no code. */
const discountCodes: Readonly<Record<string, DiscountResult>> = {
  OKCOUPN: { isSuccess: true, customerMonths: 6 },
  YKSIKK: { isSuccess: true, customerMonths: 1 },
  MAARAAIKA: { isSuccess: true, customerMonths: 0, endDate: daysFromNow(90) },
  ALENNUS: { isSuccess: true },
  VANHA: { isCodeExpired: true },
  LOPPU: { isUsageLimitExceeded: true },
  TOISEN: { isInvalidCustomerId: true },
  UUSILLE: { isOnboardingOnly: true },
  DIGILLE: { isNotDigiCustomer: true },
  KAYTOSSA: { isDiscountInEffect: true },
  OUTO: { isSuccess: false },
};

export const answerToCode = (code = ''): DiscountResult => discountCodes[code] ?? { isCodeInvalid: true };
