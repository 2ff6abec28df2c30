import type { Account } from '../accounts';
import type { Area } from '../area';
import { sendPdf } from '../samplePdf';
import { waysBack, webPage } from '../webPage';

const FAILED = { result: 'error' };

/** Bank identification, which anybody may begin. Whoever is chosen counts as identified. */
export const identificationArea: Area = (routes, backend) => {
  routes.get('/Authentication/identification/resetornew', (context) => {
    const people = backend.accounts.map(({ email }) => {
      const { token } = backend.sessions.open(email);
      return [email, { result: 'forgotpassword', token }] as const;
    });
    const ways = { ...Object.fromEntries(people), Tuntematon: { result: 'notfound' }, Keskeytä: FAILED };
    return context.html(webPage('Tunnistautuminen', waysBack(context, ways)));
  });

  routes.get('/Authentication/identification/onboarding/:processId', (context) =>
    context.html(
      webPage('Tunnistautuminen', waysBack(context, { Uusi: { result: 'newCustomer' }, Keskeytä: FAILED })),
    ),
  );

  /** The page changes the customer's record at once and leads back. */
  const changes = { phonenumber: ['phoneNumber', 'phoneNumber'], bankaccount: ['iban', 'bankAccountNumber'] };
  Object.entries(changes).forEach(([path, [field, queryName]]) =>
    routes.get(`/User/${path}/:customerId`, (context) => {
      const customer = backend.customers.get(context.req.param('customerId'));
      if (customer) Object.assign(customer, { [field]: context.req.query(queryName) });
      const ways = { Valmis: { result: 'success' }, Epäonnistui: FAILED };
      return context.html(webPage('Tunnistautuminen', waysBack(context, ways)));
    }),
  );

  routes.get('/Payments/:customerId/InitPayment/:bank', (context) => {
    const paid = { paymentResult: 'true', requestId: '1' };
    const ways = { Maksettu: paid, Keskeytä: { paymentResult: 'false' } };
    return context.html(webPage(`Maksu ${context.req.query('amount')} €`, waysBack(context, ways)));
  });
};

/** Documents open in a browser, with the token in their address. */
export const documentsArea: Area = (routes, backend) => {
  const documentToken = (account: Account) => backend.sessions.open(account.email).token;

  routes.get('/ReportDocuments/token/:customerId', (context) =>
    context.json({ value: documentToken(context.get('account')) }),
  );

  const contractAddresses = ['/document/contract/:contractId', '/document/contracts'];
  routes.on('GET', contractAddresses, (context) => {
    const path = `/api/mobile/document/contract.pdf?token=${documentToken(context.get('account'))}`;
    return context.json({ value: new URL(path, context.req.url).href });
  });

  const documents = [
    '/document/contract.pdf',
    '/Document/archive/file.pdf',
    '/Document/publicationservice/file',
    '/Contracts/:customerId/:contractId/contract.pdf',
    '/ReportDocuments/:kind/:customerId/generated.pdf',
    '/ReportDocuments/securities/:customerId/:ticker/file.pdf',
  ];
  routes.on('GET', documents, (context) => sendPdf(context, context.req.path));
};
