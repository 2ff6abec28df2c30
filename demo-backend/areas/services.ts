import {
  cannedInvalidCode,
  cannedOwnCode,
  cannedValidCode,
} from '@core/backend/discountCode/discountCodeApiMock';
import { cannedImpact, cannedSdgHoldings } from '@core/backend/impact/cannedImpact';
import { EmptyImpactResponse } from '@core/backend/impact/impact';
import { cannedFeed } from '@core/backend/newsfeed/cannedFeed';
import { cannedSavingsPlan } from '@core/backend/savingsPlan/cannedSavingsPlan';
import { cannedSecurityPrices } from '@core/backend/securityPrices/securityPricesApiMock';
import type { Area } from '../area';
import { hasNothing } from '../customerKinds';

/** The small areas around the portfolio: news, impact, savings plan, discount codes. */
export const servicesArea: Area = (routes, backend) => {
  routes.get('/Newsfeed/combined/:customerId', (context) =>
    context.json(hasNothing(context.req.param('customerId')) ? [] : cannedFeed),
  );

  routes.get('/Impact/customer/:customerId', (context) =>
    context.json(hasNothing(context.req.param('customerId')) ? EmptyImpactResponse : cannedImpact),
  );
  routes.get('/Impact/customer/:customerId/holdings', (context) =>
    context.json(hasNothing(context.req.param('customerId')) ? { allocations: [] } : cannedSdgHoldings),
  );

  const savingsPlan = (customerId: string) => `savings plan ${customerId}`;
  routes.get('/SavingsPlans/:customerId', (context) =>
    context.json(backend.recall(savingsPlan(context.req.param('customerId')), () => cannedSavingsPlan)),
  );
  routes.post('/SavingsPlans/createOrUpdate/:customerId', (context) => {
    const plan = { ...cannedSavingsPlan, targetAmount: Number(context.req.query('targetAmount')) };
    backend.save(savingsPlan(context.req.param('customerId')), plan);
    return context.json(plan);
  });
  routes.delete('/SavingsPlans/delete/:customerId', (context) => {
    backend.save(savingsPlan(context.req.param('customerId')), {});
    return context.json({});
  });

  const answerToCode = (code?: string) => (code === 'OKCOUPN' ? cannedValidCode : cannedInvalidCode);
  routes.on('POST', ['/Discount/:customerId/use', '/Discount/validate'], (context) =>
    context.json(answerToCode(context.req.query('code'))),
  );
  routes.get('/Discount/:customerId/ineffect', (context) => context.json([cannedValidCode]));
  routes.get('/Discount/:customerId/code', (context) => context.json(cannedOwnCode));

  routes.get('/SecurityPrices/:securityId', (context) => context.json(cannedSecurityPrices));
};
