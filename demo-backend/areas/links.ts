/*
 * Shows identification pages on which a choice decides the outcome, and serves documents to a
 * browser. The choices are functions, so building a page opens no session and saves nothing; that
 * happens when a choice is carried out. For documents, the app first asks for an address or token,
 * then the browser fetches the PDF with it.
 */
import type { Account } from '../accounts';
import type { Area } from '../area';
import { sendPdf } from '../samplePdf';

const failed = () => ({ result: 'error' });

/** Bank identification, which anybody may begin. Whoever is chosen counts as identified. */
export const identificationArea: Area = (routes, backend) => {
  // Opens a new session at each call, so the person's token here is separate from the one the app
  // may already hold.
  const tokenOf = ({ email }: Account) => backend.sessions.open(email).token;

  routes.get('/Authentication/identification/resetornew', (context) => {
    // One choice for each account, labelled with its e-mail address as it is when the page is
    // requested.
    const people = backend.accounts.map(
      (account) => [account.email, () => ({ result: 'forgotpassword', token: tokenOf(account) })] as const,
    );
    // The outer call picks the account, and the function it returns is the choice itself.
    const firstLogin = (account: Account) => () => ({
      result: 'new',
      token: tokenOf(account),
      username: account.email,
      customerid: account.customerId,
    });
    const choices = {
      ...Object.fromEntries(people),
      'Ensimmäinen kirjautuminen': firstLogin(backend.accounts[0]),
      Tuntematon: () => ({ result: 'notfound' }),
    };
    return context.html(backend.waysBack.page('Tunnistautuminen', { ...choices, Keskeytä: failed }));
  });

  routes.get('/Authentication/identification/onboarding/:processId', (context) =>
    context.html(
      backend.waysBack.page('Tunnistautuminen', {
        // A new customer has no account yet, so this result carries no token.
        Uusi: () => ({ result: 'newCustomer' }),
        'Jo asiakas': () => ({ result: 'existing', token: tokenOf(backend.accounts[0]) }),
        'Jo valtuutettu': () => ({ result: 'existing', context: 'existingAuthorizations' }),
        Keskeytä: failed,
      }),
    ),
  );

  /** The new value holds once the identification has succeeded. */
  const changes = { phonenumber: ['phoneNumber', 'phoneNumber'], bankaccount: ['iban', 'bankAccountNumber'] };
  // Builds two routes from the table. For bankaccount the query parameter is bankAccountNumber,
  // but the record's field is iban; for phonenumber both names are the same.
  Object.entries(changes).forEach(([path, [field, queryName]]) =>
    routes.get(`/User/${path}/:customerId`, (context) => {
      const { customerId } = context.req.param();
      const value = context.req.query(queryName);
      // Remembers the value from the page's own request and writes it when this choice is carried
      // out. Failing leaves the record alone.
      const save = () => {
        Object.assign(backend.customers.get(customerId) ?? {}, { [field]: value });
        return { result: 'success' };
      };
      return context.html(backend.waysBack.page('Tunnistautuminen', { Valmis: save, Epäonnistui: failed }));
    }),
  );
};

/** Documents open in a browser, with the token in their address. */
export const documentsArea: Area = (routes, backend) => {
  const documentToken = (account: Account) => backend.sessions.open(account.email).token;

  routes.get('/ReportDocuments/token/:customerId', (context) =>
    context.json({ value: documentToken(context.get('account')) }),
  );

  const contractAddresses = ['/document/contract/:contractId', '/document/contracts'];
  routes.on('GET', contractAddresses, (context) => {
    // The browser sends no Authorization header when it follows a link, so the token travels in
    // the query, where signedIn looks when the header is absent.
    const path = `/api/mobile/document/contract.pdf?token=${documentToken(context.get('account'))}`;
    // The path is resolved against the incoming request, so the link keeps the host and port by
    // which the app reached the back end.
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
  // These addresses share one handler, which passes the requested path on to sendPdf.
  routes.on('GET', documents, (context) => sendPdf(context, context.req.path));
};
