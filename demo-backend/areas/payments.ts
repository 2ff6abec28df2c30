import type { Area } from '../area';
import type { Backend } from '../backend';
import { newOrder } from '../data/orders';
import { ordersOf } from './orders';

const ACCOUNT = 'FI00 0000 0000 0000 01';
/** How often the back end says "not yet" while the bank takes its time. */
const DELAYED_ANSWERS = 2;

/** How many more times a payment counts as not made, by its request id. */
const delaysOf = (backend: Backend) => backend.recall('payments', () => new Map<string, number>());

const groups = (digits: string) => digits.replace(/\B(?=(\d{5})+$)/g, ' ');

/** The account, the sum and the reference in one row of digits, as bank apps read it. */
function barCodeOf(amount: number, reference: string) {
  const cents = String(Math.round(amount * 100)).padStart(8, '0');
  return `4${ACCOUNT.replace(/\D/g, '')}${cents}000${reference.padStart(20, '0')}000000`;
}

/** The bank's own page, which a browser opens without a token. */
export const bankPaymentArea: Area = (routes, backend) => {
  routes.get('/Payments/:customerId/InitPayment/:bank', (context) => {
    const { customerId, bank } = context.req.param();
    const { amount, smsConfirmationId } = context.req.query();
    const requestId = String(backend.nextId());

    /** Confirms the order that is paid here, or adds a deposit. */
    const pay = (delay: number) => {
      delaysOf(backend).set(requestId, delay);
      if (smsConfirmationId) backend.smsCodes.confirmUnasked(smsConfirmationId);
      else {
        const deposit = { securityId: '', securityName: 'Lisäsijoitus salkkuun', orderType: 'Buy' } as const;
        ordersOf(backend, customerId).push(
          newOrder({ id: backend.nextId(), amount: Number(amount), ...deposit }),
        );
      }
    };
    return context.html(
      backend.waysBack.page(`Maksu ${amount} € (${bank})`, {
        Maksettu: () => {
          pay(0);
          return { paymentResult: 'true', requestId };
        },
        'Maksettu, vahvistus viipyy': () => {
          pay(DELAYED_ANSWERS);
          return { requestId };
        },
        Keskeytä: () => ({ paymentResult: 'false' }),
      }),
    );
  });
};

export const paymentsArea: Area = (routes, backend) => {
  routes.get('/Payments/:customerId/PaymentInfo', (context) => {
    const { amount, isConsultative } = context.req.query();
    const reference = `${context.req.param('customerId')}${isConsultative === 'true' ? 2 : 1}`;
    return context.json({
      reference: groups(reference),
      accountNumber: ACCOUNT,
      barCode: barCodeOf(Number(amount), reference),
    });
  });

  routes.get('/Payments/:customerId/PaymentStatus', (context) => {
    const delays = delaysOf(backend);
    const requestId = context.req.query('requestId') ?? '';
    const delay = delays.get(requestId);
    if (delay) delays.set(requestId, delay - 1);
    return context.json({ value: delay === 0 });
  });
};
