import { cannedBasicInfo, cannedForcedKnowledge } from '@core/backend/customer/cannedBasicInfo';
import {
  cannedImpactProposal,
  cannedPreliminaryProposal,
  cannedProposal,
  cannedSavedStrategy,
} from '@core/backend/customer/cannedProposals';
import type { Area } from '../area';

export const customersArea: Area = (routes, backend) => {
  const customerOf = (id: string) => backend.customers.get(id);

  routes.get('/Customers/account/:customerId', (context) => {
    const customer = customerOf(context.req.param('customerId'));
    return customer ? context.json(customer) : context.json({}, 404);
  });

  const basicInfoOf = (customerId: string) =>
    backend.recall(`basicInfo ${customerId}`, () => {
      const customer = customerOf(customerId);
      const reply = structuredClone(cannedBasicInfo);
      if (customer) {
        Object.assign(reply.customer, {
          customerId,
          firstName: customer.firstName,
          lastName: customer.lastName,
          fullName: customer.fullName,
          email: customer.emailAddress,
          phoneNumber: customer.phoneNumber,
          address: customer.address,
        });
      }
      return reply;
    });

  routes.get('/Customers/V2/basicInfo/:customerId', (context) =>
    context.json(basicInfoOf(context.req.param('customerId'))),
  );

  routes.get('/Customers/basicInfo/:customerId/forced', (context) => context.json(cannedForcedKnowledge));

  /** A renewed contract takes effect once its SMS code is confirmed. */
  routes.on(
    'POST',
    ['/Customers/V2/basicInfo/:customerId', '/Customers/V2/consultative/:customerId'],
    async (context) => {
      const customerId = context.req.param('customerId') ?? '';
      const { basicInfo: contract } = await context.req.json<{
        basicInfo: { basicInfo: object; customer: object };
      }>();
      const smsConfirmationId = backend.smsCodes.request(() => {
        const saved = basicInfoOf(customerId);
        Object.assign(saved.basicInfo, contract.basicInfo);
        Object.assign(saved.customer, contract.customer);
        const customer = customerOf(customerId);
        if (customer) customer.basicContractSigned = new Date().toISOString().slice(0, 10);
      });
      return context.json({ smsConfirmationId, assetContractId: 9001 });
    },
  );

  routes.get('/document/contract/:contractId', (context) =>
    context.json({ value: new URL('/pages/sample.pdf', context.req.url).href }),
  );
  routes.get('/document/contracts', (context) =>
    context.json({ value: new URL('/pages/sample.pdf', context.req.url).href }),
  );

  routes.post('/document/identificationdocument/:customerId', async (context) => {
    const { expirationDate } = await context.req.json<{ expirationDate: string }>();
    const customer = customerOf(context.req.param('customerId'));
    if (customer) customer.idValidity = expirationDate;
    return context.json({ isSuccess: true });
  });

  routes.post('/Validation/AccountNumber', async (context) => {
    const { value } = await context.req.json<{ value: string }>();
    const compact = value.replace(/\s/g, '').toUpperCase();
    const formattedValue = compact.replace(/(.{4})(?=.)/g, '$1 ');
    return context.json({ result: /^[A-Z]{2}\d{16}$/.test(compact), formattedValue });
  });

  routes.get('/Customers/processState', (context) => context.json({ id: '' }));
  routes.post('/Customers/updateLanguage', async (context) => {
    context.get('account').lastUsedLanguage = (await context.req.json<{ language: string }>()).language;
    return context.json({ isSuccess: true });
  });
  routes.post('/CustomerViews/:customerId', (context) => context.json({}));
  routes.post('/Feedback', (context) => context.json({ value: true }));

  routes.get('/InvestmentStrategies/:customerId/currentstrategy', (context) =>
    context.json(cannedSavedStrategy),
  );
  routes.get('/InvestmentStrategies/preliminary', (context) => context.json(cannedPreliminaryProposal));
  routes.on('POST', ['/InvestmentStrategies', '/InvestmentStrategies/:customerId'], async (context) => {
    const { withImpact } = await context.req.json<{ withImpact?: boolean }>();
    return context.json(withImpact ? cannedImpactProposal : cannedProposal);
  });
  routes.post('/StrategyUpdate/:customerId', (context) =>
    context.json({ smsConfirmationId: backend.smsCodes.request(() => undefined), assetContractId: 9002 }),
  );
};
