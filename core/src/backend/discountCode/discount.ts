/** The back end's answer to a discount code. An absent flag counts as false. */
export interface DiscountResult {
  isSuccess?: boolean;
  isCodeExpired?: boolean;
  isCodeInvalid?: boolean;
  isUsageLimitExceeded?: boolean;
  isInvalidCustomerId?: boolean;
  isOnboardingOnly?: boolean;
  isNotDigiCustomer?: boolean;
  isDiscountInEffect?: boolean;
  /** The discount's length; absent or 0 when it has an end date instead. */
  customerMonths?: number;
  endDate?: string;
}

/** The customer's own code, for recommending the service. */
export interface OwnDiscountCode {
  code: string;
}
