/*
 * Answers small questions about news, impact and security prices from canned data, and keeps one
 * savings plan for each customer. The plan is the only thing here that changes: reading it goes
 * through recall, while creating and deleting it go through save under the same name, so the next
 * reading shows the latest state.
 */
import { cannedSdgHoldings } from '@core/backend/impact/cannedImpact';
import { cannedSavingsPlan } from '@core/backend/savingsPlan/cannedSavingsPlan';
import { cannedSecurityPrices } from '@core/backend/securityPrices/securityPricesApiMock';
import type { Area } from '../area';
import { hasNothing } from '../customerKinds';
import { feedOf } from '../data/feed';
import { impactOf, startingSavingsPlan } from '../data/plans';

/** The small areas around the portfolio: news, impact, savings plan, prices. */
export const servicesArea: Area = (routes, backend) => {
  routes.get('/Newsfeed/combined/:customerId', (context) =>
    context.json(feedOf(context.req.param('customerId'), context.req.query('Language'))),
  );

  routes.get('/Impact/customer/:customerId', (context) =>
    context.json(impactOf(context.req.param('customerId'))),
  );
  routes.get('/Impact/customer/:customerId/holdings', (context) =>
    context.json(hasNothing(context.req.param('customerId')) ? { allocations: [] } : cannedSdgHoldings),
  );

  // Reading and saving both take the name from here. If the two differed, a saved plan would never
  // be found again.
  const savingsPlan = (customerId: string) => `savings plan ${customerId}`;
  const savingsPlanOf = (customerId: string) =>
    backend.recall(savingsPlan(customerId), () => startingSavingsPlan(customerId));
  routes.get('/SavingsPlans/:customerId', (context) =>
    context.json(savingsPlanOf(context.req.param('customerId'))),
  );
  routes.post('/SavingsPlans/createOrUpdate/:customerId', (context) => {
    // Only the target amount comes from the request, as text in the query; the rest of the plan is
    // canned.
    const plan = { ...cannedSavingsPlan, targetAmount: Number(context.req.query('targetAmount')) };
    backend.save(savingsPlan(context.req.param('customerId')), plan);
    return context.json(plan);
  });
  routes.delete('/SavingsPlans/delete/:customerId', (context) => {
    // An empty plan is saved instead of the entry being removed, because recall would answer a
    // missing name with the starting plan again.
    backend.save(savingsPlan(context.req.param('customerId')), {});
    return context.json({});
  });

  routes.get('/SecurityPrices/:securityId', (context) => context.json(cannedSecurityPrices));
};
