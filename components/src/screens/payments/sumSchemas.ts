/*
 * Builds the schemas that judge a typed sum, for a deposit and for a fund purchase. Both start
 * from `enteredSum`, which turns the text into a number before any minimum is compared.
 */
import type { TFunction } from 'i18next';
import { number, object, string } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';
import { readSum } from '@core/helpers/numbers';

const MINIMUM_DEPOSIT = 5;

/** The real-estate fund takes no small sums. */
const REAL_ESTATE_FUND = 'VRPROPFDA';

/** A sum field holds text; the rule and whoever stores the sum read it alike. */
export const enteredSum = (t: TFunction) =>
  number()
    .transform((_value, entered) => (entered === undefined ? undefined : readSum(entered)))
    .typeError(t('validation.must-be-integer'))
    .required(t(ErrorMessages.required));

export const paymentSumValidationSchema = (t: TFunction) =>
  object({
    sum: enteredSum(t).min(MINIMUM_DEPOSIT, t('validation.minimum-invest', { value: MINIMUM_DEPOSIT })),
  });

/**
 * The ticker is checked before the payment type, so the real-estate fund needs 5000 even when the
 * purchase recurs. Otherwise 20 is enough for a recurring purchase, and 50 applies to anything
 * else, an undefined type included.
 */
export function minimumInvestmentValue(ticker?: string, paymentType?: string): number {
  if (ticker === REAL_ESTATE_FUND) return 5000;
  return paymentType === 'recurring' ? 20 : 50;
}

export const paymentFundSumValidationSchema = (t: TFunction) =>
  object({
    paymentType: string(),
    ticker: string(),
    sum: enteredSum(t).test('Kertasijoituksen minimisijoitus', (sum, { parent, createError }) => {
      // `parent` holds the sibling fields, so the validated values must carry ticker and payment
      // type beside the sum.
      const minimum = minimumInvestmentValue(parent.ticker, parent.paymentType);
      const isEnough = sum !== undefined && sum >= minimum;
      return isEnough || createError({ message: t('validation.minimum-invest', { value: minimum }) });
    }),
  });
