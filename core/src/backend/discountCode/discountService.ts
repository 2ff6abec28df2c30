import { api } from '@core/backend/api';
import { withErrorKind } from '@core/backend/resultStyles';
import { succeeded } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';

/** Checks a code without redeeming it. */
export const validateDiscountCode = (code: string) =>
  withErrorKind('validateDiscountCode', async () =>
    succeeded(await api().discountCode.validateDiscountCode(await getIdentity(), code)),
  );
