/*
 * Answers the discount code requests with canned replies after a short wait, without a network.
 * Nothing is remembered between calls, so redeeming a code doesn't change what the other methods
 * return.
 */
import { wait } from '@core/helpers/wait';
import type { DiscountResult, OwnDiscountCode } from './discount';
import type { DiscountCodeApi } from './discountCodeApi';

/**
 * Compared exactly: another case or a stray blank gives the invalid reply.
 */
const VALID_CODE = 'OKCOUPN';

export const cannedValidCode: DiscountResult = { isSuccess: true, customerMonths: 6 };
export const cannedInvalidCode: DiscountResult = { isSuccess: false, isCodeInvalid: true };
export const cannedOwnCode: OwnDiscountCode = { code: 'YSTAVA25' };

export const discountCodeApiMock: DiscountCodeApi = {
  // Succeeds for whatever code it is given; only validation looks at the code.
  async useDiscountCode() {
    await wait(100);
    return cannedValidCode;
  },

  async validateDiscountCode(_identity, code) {
    await wait(100);
    return code === VALID_CODE ? cannedValidCode : cannedInvalidCode;
  },

  async getDiscounts() {
    await wait(300);
    return [cannedValidCode];
  },

  async getDiscountCode() {
    await wait(300);
    return cannedOwnCode;
  },
};
