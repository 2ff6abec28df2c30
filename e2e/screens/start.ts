/*
 * Lists the screens around sign-in, all opened with nobody signed in.
 */
import {
  ROUTE_CHANGE_PASSWORD,
  ROUTE_CUSTOMER_NOT_FOUND,
  ROUTE_SIGN_IN,
  ROUTE_TWO_FACTOR,
  ROUTE_TWO_FACTOR_AUTH_FAILED,
  ROUTE_WELCOME,
} from '@core/constants/AppRoutes';
import { openRoute } from '../openRoute';
import type { Screens } from './screen';

/**
 * Null differs from leaving the customer out, which would mean the default one.
 */
const signedOut = { customer: null };

export const startScreens: Screens = {
  [ROUTE_SIGN_IN]: signedOut,
  [ROUTE_WELCOME]: signedOut,
  [ROUTE_CUSTOMER_NOT_FOUND]: signedOut,
  [ROUTE_CHANGE_PASSWORD]: { ...signedOut, params: { mode: 'new', email: 'aino@kovra.example' } },
  [ROUTE_TWO_FACTOR]: {
    ...signedOut,
    open: async (page) => {
      // Awaited before the route opens, so that the screen finds the flag already set.
      await page.evaluate(() => (window.testApp!.appStore.isTwoFactor = true));
      await openRoute(page, ROUTE_TWO_FACTOR);
    },
  },
  [ROUTE_TWO_FACTOR_AUTH_FAILED]: { ...signedOut, params: { navigateTo: ROUTE_SIGN_IN } },
};
