import { api } from '@core/backend/api';
import { withErrorKind } from '@core/backend/resultStyles';
import { succeeded } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';

/** Checks a code without redeeming it. A copied one may bring blanks along. */
export const validateDiscountCode = (code: string) =>
  withErrorKind('validateDiscountCode', async () =>
    succeeded(await api().discountCode.validateDiscountCode(await getIdentity(), code.trim())),
  );

/** Redeems a code for a customer. */
export const useDiscountCode = (customerId: number, code: string) =>
  withErrorKind('useDiscountCode', async () =>
    succeeded(await api().discountCode.useDiscountCode(await getIdentity(), customerId, code.trim())),
  );

/** The code with which a customer recommends the service. */
export const getDiscountCode = (customerId: number) =>
  withErrorKind('getDiscountCode', async () =>
    succeeded(await api().discountCode.getDiscountCode(await getIdentity(), customerId)),
  );

export const getDiscounts = (customerId: number) =>
  withErrorKind('getDiscounts', async () =>
    succeeded(await api().discountCode.getDiscounts(await getIdentity(), customerId)),
  );
