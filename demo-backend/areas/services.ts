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

const NEW_CUSTOMER_ID = '1078286';

/** The small areas around the portfolio: news, impact, payments, contracts, codes. */
export const servicesArea: Area = (routes, backend) => {
  routes.get('/Newsfeed/combined/:customerId', (context) =>
    context.json(context.req.param('customerId') === NEW_CUSTOMER_ID ? [] : cannedFeed),
  );

  routes.get('/Impact/customer/:customerId', (context) =>
    context.json(context.req.param('customerId') === NEW_CUSTOMER_ID ? EmptyImpactResponse : cannedImpact),
  );
  routes.get('/Impact/customer/:customerId/holdings', (context) =>
    context.json(
      context.req.param('customerId') === NEW_CUSTOMER_ID ? { allocations: [] } : cannedSdgHoldings,
    ),
  );

  routes.get('/Contracts/:customerId', (context) =>
    context.json([
      { id: 1, contractName: 'Varainhoitosopimus', creationDate: '2019-04-02T00:00:00', state: 'signed' },
      { id: 2, contractName: 'Perustietolomake', creationDate: '2026-01-15T00:00:00', state: 'finished' },
      { id: 3, contractName: 'Hylätty sopimus', creationDate: '2020-01-10T00:00:00', state: 'rejected' },
    ]),
  );
  routes.get('/Contracts/:customerId/orders', (context) =>
    context.json([
      { contractId: 21, financialInstrumentName: 'Kovra Eurooppa', createdDate: '2026-03-02T00:00:00' },
    ]),
  );

  routes.post('/Discount/:customerId/use', (context) => context.json(cannedValidCode));
  routes.post('/Discount/validate', (context) =>
    context.json(context.req.query('code') === 'OKCOUPN' ? cannedValidCode : cannedInvalidCode),
  );
  routes.get('/Discount/:customerId/ineffect', (context) => context.json([cannedValidCode]));
  routes.get('/Discount/:customerId/code', (context) => context.json(cannedOwnCode));

  routes.get('/SavingsPlans/:customerId', (context) => context.json(cannedSavingsPlan));
  routes.post('/SavingsPlans/createOrUpdate/:customerId', (context) => context.json(cannedSavingsPlan));
  routes.delete('/SavingsPlans/delete/:customerId', (context) => context.json({}));

  routes.post('/notifications/grant', (context) => context.json({ isSuccess: true }));
  routes.get('/SecurityPrices/:securityId', (context) => context.json(cannedSecurityPrices));

  routes.post('/Payments/withdraw/:customerId', (context) =>
    context.json({ smsConfirmationId: backend.smsCodes.request(() => undefined) }),
  );
  routes.get('/Payments/:customerId/PaymentInfo', (context) =>
    context.json({
      reference: '1234 5672',
      accountNumber: 'FI00 0000 0000 0000 01',
      barCode: '4'.repeat(54),
    }),
  );
  routes.get('/Payments/:customerId/PaymentStatus', (context) => context.json({ value: true }));
};
