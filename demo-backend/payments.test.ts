import { openOrdersOf, ordersOf } from './areas/orders';
import { connectApp } from './connectApp';

const AINO = '125849';
let demo: Awaited<ReturnType<typeof connectApp>>;

beforeAll(async () => void (demo = await connectApp()));
afterAll(() => demo.stop());

/** Opens a bank's payment page and follows one of its links, twice, as customers do. Returns the link into the app. */
async function pay(query: string, choice: string) {
  const start = `${demo.address}/api/mobile/Payments/${AINO}/InitPayment/nordea?${query}`;
  const page = await (await fetch(start)).text();
  // Finds the link by its label, which has to follow the href directly.
  const [, path] = page.match(new RegExp(`href="([^"]+)">${choice}<`)) ?? [];
  await fetch(demo.address + path, { redirect: 'manual' });
  // The redirect is not followed, because its Location is what is looked at. Its link parameter is
  // itself an address, and the query of that one holds the result.
  const back = await fetch(demo.address + path, { redirect: 'manual' });
  const link = new URL(back.headers.get('Location')!).searchParams.get('link')!;
  return Object.fromEntries(new URL(link).searchParams);
}

const amounts = () => ordersOf(demo.backend, AINO).map(({ amount }) => amount);

test('a paid deposit becomes an order, an interrupted one does not', async () => {
  const before = amounts();
  expect(await pay('amount=12.5', 'Maksettu')).toMatchObject({ paymentResult: 'true' });
  expect(await pay('amount=7', 'Keskeytä')).toEqual({ paymentResult: 'false' });
  // One order more, although the link was followed twice, and none for the 7 that was interrupted.
  expect(amounts()).toEqual([...before, 12.5]);
});

test('a payment confirms the order that it belongs to', async () => {
  const { token } = demo.backend.sessions.open('aino@kovra.example');
  const create = await fetch(`${demo.address}/api/mobile/FundOrders/${AINO}/create`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}` },
    body: JSON.stringify({ securityId: 'KOVMAA', orderType: 'BUY', amount: 300, isRecurring: false }),
  });
  const { smsConfirmationId } = await create.json();
  // Taken after the order is created, so that only the effect of the payment shows.
  const before = [amounts(), openOrdersOf(demo.backend, AINO).length];
  await pay(`amount=300&smsConfirmationId=${smsConfirmationId}`, 'Maksettu');
  // The payment adds no amount to the list, but one order more is open.
  expect([amounts(), openOrdersOf(demo.backend, AINO).length]).toEqual([before[0], Number(before[1]) + 1]);
  expect(openOrdersOf(demo.backend, AINO).at(-1)).toMatchObject({ value: { value: 300 } });
});
