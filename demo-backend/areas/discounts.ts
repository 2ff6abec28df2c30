/*
 * Checks discount codes and keeps the accepted ones in a list for each customer. Validating a code
 * stores nothing; using it does, and the list in effect shows the result.
 */
import type { DiscountResult } from '@core/backend/discountCode/discount';
import type { Area } from '../area';
import { answerToCode } from '../data/discounts';

/** Campaign codes, and the code by which a customer recommends the service. */
export const discountsArea: Area = (routes, backend) => {
  const discountsOf = (customerId: string) =>
    backend.recall(`discounts ${customerId}`, (): DiscountResult[] => []);

  routes.post('/Discount/validate', (context) => context.json(answerToCode(context.req.query('code'))));

  routes.post('/Discount/:customerId/use', (context) => {
    const answer = answerToCode(context.req.query('code'));
    // A refused code is answered but not kept. Using the same code twice lists it twice.
    if (answer.isSuccess) discountsOf(context.req.param('customerId')).push(answer);
    return context.json(answer);
  });

  routes.get('/Discount/:customerId/ineffect', (context) =>
    context.json(discountsOf(context.req.param('customerId'))),
  );
  // Ends in the last four digits of the id: 125849 gives YSTAVA5849.
  routes.get('/Discount/:customerId/code', (context) =>
    context.json({ code: `YSTAVA${context.req.param('customerId').slice(-4)}` }),
  );
};
