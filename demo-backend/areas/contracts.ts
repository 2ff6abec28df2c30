/*
 * Keeps what customers answer and which contracts they sign. A posted contract changes nothing at
 * first: its content waits in an SMS callback, and the reply carries the id under which the code
 * is confirmed. The callback then runs sign, which updates the answers, the account record and the
 * contract list. Reading basic info joins the saved answers with the contact data of the account
 * record.
 */
import { daysAgo } from '@core/backend/cannedDates';
import type { BasicInfoReply } from '@core/backend/customer/basicInfoReply';
import { cannedBasicInfo } from '@core/backend/customer/cannedBasicInfo';
import type { Area } from '../area';
import type { Backend } from '../backend';
import { forcedKnowledgeOf, startingAnswers } from '../data/answers';
import { contractOrdersOf, startingContracts } from '../data/contracts';

/** The body of a contract request, as far as it is kept. */
interface ContractRequest {
  basicInfo: BasicInfoReply;
}

/**
 * Keeps the first ten characters, which in an ISO timestamp are the day.
 */
const today = () => daysAgo(0).slice(0, 10);

/**
 * Drops null and undefined, but lets an empty string, 0 and false through, so these still
 * overwrite a saved value.
 */
const known = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null && value !== undefined));

/** The contracts that a customer has signed, the newest first. */
export const contractsOf = (backend: Backend, customerId: string) =>
  backend.recall(`contracts ${customerId}`, () => startingContracts(customerId));

/**
 * sign changes this object in place and basicInfoOf reads it later, so both depend on recall
 * giving back the same object for the same key. The customer part is a copy, which keeps one
 * customer's changes out of the canned data.
 */
const answersOf = (backend: Backend, customerId: string) =>
  backend.recall(`answers ${customerId}`, (): BasicInfoReply => ({
    basicInfo: startingAnswers(customerId),
    customer: { ...cannedBasicInfo.customer, ssnBic: '010180-9004' },
  }));

/** What a customer has told. Contact data have other ways to change, so the account has the last word on them. */
export function basicInfoOf(backend: Backend, customerId: string): BasicInfoReply {
  const { basicInfo, customer } = answersOf(backend, customerId);
  // Without an account record these are all undefined, and they still replace the saved contact
  // data below.
  const { firstName, lastName, fullName, emailAddress, phoneNumber, address, iban } =
    backend.customers.get(customerId) ?? {};
  return {
    basicInfo: { ...basicInfo, bankAccountNumber: iban },
    customer: {
      ...customer,
      ...{ customerId, firstName, lastName, fullName, email: emailAddress, phoneNumber, address },
    },
  };
}

/**
 * Has to run after the code is confirmed, because it saves at once.
 */
export function sign(
  backend: Backend,
  customerId: string,
  contractName: string,
  { basicInfo, customer }: BasicInfoReply,
) {
  const saved = answersOf(backend, customerId);
  // Answers are taken as sent, so a null replaces the earlier answer. The customer fields on the
  // next line skip nulls and keep what was known.
  Object.assign(saved.basicInfo, basicInfo);
  Object.assign(saved.customer, known(customer));
  const { phoneNumber, address } = customer;
  // The account record calls the bank account iban, the form bankAccountNumber. A field left out
  // of the form does not erase the one on record.
  const contact = known({ phoneNumber, address, iban: basicInfo.bankAccountNumber });
  // For an unknown customer the assignment lands on a throwaway object; the answers and the
  // contract are kept all the same.
  Object.assign(backend.customers.get(customerId) ?? {}, { basicContractSigned: today(), ...contact });
  const contract = { id: backend.nextId(), contractName, creationDate: daysAgo(0), state: 'signed' };
  // Put in front, which keeps the list newest first.
  contractsOf(backend, customerId).unshift(contract);
}

/** A renewed contract takes effect once its SMS code is confirmed. */
export const contractsArea: Area = (routes, backend) => {
  routes.get('/Customers/V2/basicInfo/:customerId', (context) =>
    context.json(basicInfoOf(backend, context.req.param('customerId'))),
  );
  routes.get('/Customers/basicInfo/:customerId/forced', (context) =>
    context.json(forcedKnowledgeOf(context.req.param('customerId'))),
  );

  routes.on(
    'POST',
    ['/Customers/V2/basicInfo/:customerId', '/Customers/V2/basicInfo/:customerId/digi'],
    async (context) => {
      const customerId = context.req.param('customerId') ?? '';
      const request = await context.req.json<ContractRequest>();
      // The request body is read before this point and held by the callback until the code is
      // confirmed.
      const smsConfirmationId = backend.smsCodes.request(() =>
        sign(backend, customerId, 'Perustietolomake', request.basicInfo),
      );
      return context.json({ smsConfirmationId, assetContractId: 9001 });
    },
  );

  routes.post('/Customers/V2/consultative/:customerId', async (context) => {
    const customerId = context.req.param('customerId');
    const request = await context.req.json<ContractRequest>();
    // An advisory contract goes through sign too, so it also renews the date of the basic contract
    // before its own flag and date are set.
    const smsConfirmationId = backend.smsCodes.request(() => {
      sign(backend, customerId, 'Konsultatiivinen sopimus', request.basicInfo);
      const signed = { isConsultative: true, consultativeContractSigned: today() };
      Object.assign(backend.customers.get(customerId) ?? {}, signed);
    });
    return context.json({ smsConfirmationId, assetContractId: 9001 });
  });

  routes.get('/Contracts/:customerId', (context) =>
    context.json(contractsOf(backend, context.req.param('customerId'))),
  );
  routes.get('/Contracts/:customerId/orders', (context) =>
    context.json(contractOrdersOf(context.req.param('customerId'))),
  );
};
