import type { TFunction } from 'i18next';
import { array, number, object, string, type TestContext, ValidationError } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';
import type { ReportReceiver } from '@core/backend/reports/reportOrder';

/** The days that a frequency can have. The others need none, and take whatever an earlier choice has left. */
const daysOf: Readonly<Record<string, { first: number; last: number } | undefined>> = {
  Weekly: { first: 1, last: 7 },
  Monthly: { first: 0, last: 28 },
  YearlySpecificDay: { first: 1, last: 28 },
};

/** Points at every later mention of an address, not at the first. */
function findRepeated(receivers: Partial<ReportReceiver>[] = [], context: TestContext, message: string) {
  const emails = receivers.map(({ email }) => email);
  const errors = emails.flatMap((email, index) =>
    email && emails.indexOf(email) < index
      ? [context.createError({ path: `${context.path}[${index}].email`, message })]
      : [],
  );
  return errors.length === 0 || new ValidationError(errors);
}

/** What an order needs before it can be saved. */
export function validationSchema(t: TFunction) {
  const required = t(ErrorMessages.required);
  const email = string().email(t(ErrorMessages.incorrectEmail)).required(t(ErrorMessages.missingEmail));
  return object({
    receivers: array(object({ email })).test((receivers, context) =>
      findRepeated(receivers, context, t(ErrorMessages.uniqueEmail)),
    ),
    deliveryDay: number().when('delivery', ([delivery], day) => {
      const days = daysOf[delivery];
      return days ? day.required(required).min(days.first, required).max(days.last, required) : day;
    }),
    deliveryMonth: number().when('delivery', {
      is: 'YearlySpecificDay',
      then: (month) => month.required(required),
    }),
  });
}
