import { daysAgo } from '@core/backend/cannedDates';
import type { BasicInfoReply } from '@core/backend/customer/basicInfoReply';
import { cannedBasicInfo, cannedForcedKnowledge } from '@core/backend/customer/cannedBasicInfo';
import type { Area } from '../area';
import { contractOrdersOf, startingContracts } from '../data/contracts';

/** The body of a contract request, as far as it is kept. */
interface ContractRequest {
  basicInfo: BasicInfoReply;
}

const today = () => daysAgo(0).slice(0, 10);

const withoutNulls = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));

/** What the customer has told and signed. A renewed contract takes effect once its SMS code is confirmed. */
export const contractsArea: Area = (routes, backend) => {
  const contractsOf = (customerId: string) =>
    backend.recall(`contracts ${customerId}`, () => startingContracts(customerId));

  const basicInfoOf = (customerId: string) =>
    backend.recall(`basic info ${customerId}`, () => {
      const { basicInfo, customer } = structuredClone(cannedBasicInfo);
      const { firstName, lastName, fullName, emailAddress, phoneNumber, address } =
        backend.customers.get(customerId) ?? {};
      const known = { customerId, firstName, lastName, fullName, email: emailAddress, phoneNumber, address };
      return { basicInfo, customer: { ...customer, ...known } };
    });

  function sign(customerId: string, contractName: string, { basicInfo, customer }: BasicInfoReply) {
    const saved = basicInfoOf(customerId);
    Object.assign(saved.basicInfo, basicInfo);
    Object.assign(saved.customer, withoutNulls(customer));
    Object.assign(backend.customers.get(customerId) ?? {}, { basicContractSigned: today() });
    contractsOf(customerId).unshift({
      id: backend.nextId(),
      contractName,
      creationDate: daysAgo(0),
      state: 'signed',
    });
  }

  routes.get('/Customers/V2/basicInfo/:customerId', (context) =>
    context.json(basicInfoOf(context.req.param('customerId'))),
  );
  routes.get('/Customers/basicInfo/:customerId/forced', (context) => context.json(cannedForcedKnowledge));

  routes.on(
    'POST',
    ['/Customers/V2/basicInfo/:customerId', '/Customers/V2/basicInfo/:customerId/digi'],
    async (context) => {
      const customerId = context.req.param('customerId') ?? '';
      const request = await context.req.json<ContractRequest>();
      const smsConfirmationId = backend.smsCodes.request(() =>
        sign(customerId, 'Perustietolomake', request.basicInfo),
      );
      return context.json({ smsConfirmationId, assetContractId: 9001 });
    },
  );

  routes.post('/Customers/V2/consultative/:customerId', async (context) => {
    const customerId = context.req.param('customerId');
    const request = await context.req.json<ContractRequest>();
    const smsConfirmationId = backend.smsCodes.request(() => {
      sign(customerId, 'Konsultatiivinen sopimus', request.basicInfo);
      const signed = { isConsultative: true, consultativeContractSigned: today() };
      Object.assign(backend.customers.get(customerId) ?? {}, signed);
    });
    return context.json({ smsConfirmationId, assetContractId: 9001 });
  });

  routes.get('/Contracts/:customerId', (context) =>
    context.json(contractsOf(context.req.param('customerId'))),
  );
  routes.get('/Contracts/:customerId/orders', (context) =>
    context.json(contractOrdersOf(context.req.param('customerId'))),
  );
};
