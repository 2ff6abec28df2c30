/*
 * Answers from the fixed list of funds and computes previews of orders against a customer's
 * portfolio. Nothing is stored here, so a preview leaves the portfolio data to the order routes.
 */
import type { Area } from '../area';
import { fundPreview } from '../data/fundPreview';
import { funds } from '../data/funds';
import { securityOf } from '../data/portfolios';

/** The funds on offer, and what an order would do to a portfolio. */
export const fundsArea: Area = (routes) => {
  routes.get('/Fund/ticker/:ticker', (context) => {
    const fund = funds.find(({ ticker }) => ticker === context.req.param('ticker'));
    return fund ? context.json(fund) : context.json({}, 404);
  });

  routes.on('GET', ['/Fund/funds', '/Fund/funds/:customerId'], (context) => context.json(funds));

  /** One of each class, among those that the customer lacks. */
  routes.get('/Fund/recommendations/:customerId', (context) => {
    const { customerId } = context.req.param();
    // Funds closed to subscription are left out as well as those already held.
    const unheld = funds.filter(
      ({ ticker, isAvailableForSubscription }) =>
        isAvailableForSubscription && !securityOf(customerId, ticker),
    );
    // The set keeps classes in order of first appearance, and find takes the first fund of each.
    // Unheld funds of classes 1, 2, 1 thus give the first and the second.
    const classes = new Set(unheld.map(({ assetClassId }) => assetClassId));
    return context.json([...classes].map((id) => unheld.find(({ assetClassId }) => assetClassId === id)));
  });

  routes.get('/Fund/proposition/:customerId', (context) => {
    const { ticker, value, orderType, sellEverything } = context.req.query();
    // Query values arrive as text. A missing value becomes NaN, and anything but the exact text
    // "true" means not selling everything.
    const order = { ticker, value: Number(value), orderType, sellEverything: sellEverything === 'true' };
    return context.json(fundPreview(context.req.param('customerId'), order));
  });
};
