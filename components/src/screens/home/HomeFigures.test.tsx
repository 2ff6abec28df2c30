/*
 * Checks the figures and greetings of the home screen by the Finnish texts they show. The
 * components read the shared appStore, so the tests write customers, changes and orders straight
 * into it and then render. Small helpers build the data, with only the fields that matter to a
 * case spelled out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { subHours } from 'date-fns/subHours';
import { layOutOnPhone } from '@components/kit/phoneLayout';
import type { Customer } from '@core/backend/customer/customer';
import type { Order } from '@core/backend/orders/order';
import type { YieldHistory } from '@core/backend/reports/yieldHistory';
import '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { HeroBox } from './HeroBox';
import { HomeProgress } from './HomeProgress';
import { PortfolioSection } from './PortfolioSection';

const person = { customerId: 1, firstName: 'Aino Maria' } as Customer;

/**
 * A purchase of 100 in Rahasto A with no due date, unless a case says otherwise.
 */
const order = (changes: Partial<Order>) =>
  ({ id: 7, amount: 100, securityName: 'Rahasto A', orderType: 'Buy', dueDate: '', ...changes }) as Order;

/**
 * Replaces the whole yield history, so nothing of an earlier change is left. HeroBox reads the
 * date of the change and HomeProgress its percentage.
 */
const setChange = (twrChange: YieldHistory['twrChange']) =>
  (appStore.yieldHistory = { beginDate: '', endDate: '2026-03-02T00:00:00', timeSerieItems: [], twrChange });

// The store is shared by the tests, and the 400 set in one of them would otherwise add a line to
// the orders of the next.
beforeEach(() => {
  appStore.setCustomer(person);
  appStore.incomingInvestmentConfirmed = 0;
});

describe('the greeting', () => {
  test.each([
    ['Aino Maria', 'Moi, Aino'],
    ['', 'Moi,'],
  ])('%j is greeted with the first word of the name', (firstName, greeting) => {
    appStore.setCustomer({ ...person, firstName });
    render(<HeroBox dayTimeGreeting="hello-moi" />);
    expect(screen.getByText(greeting)).toBeTruthy();
  });

  test.each([
    [1, '1 päivä'],
    [12, '12 päivää'],
  ])('tells that the last visit was %i days ago', (days, text) => {
    // Counted back in hours, 288 for 12 days, so that a clock change in between does not make the
    // span shorter or longer.
    setChange({ date: subHours(new Date(), 24 * days).toISOString() });
    render(<HeroBox dayTimeGreeting="hi" />);
    expect(screen.getByText(`Viime vierailustasi on ${text}`)).toBeTruthy();
  });

  test.each([
    ['to somebody who is here for the first time', {}],
    ['when its date cannot be read', { date: 'eilen' }],
  ])('names no last visit %s', (_, change) => {
    setChange(change);
    render(<HeroBox dayTimeGreeting="hi" />);
    expect(screen.queryByText(/Viime vierailustasi/)).toBeNull();
  });

  test('keeps the name but not the last visit while another customer is viewed', () => {
    // Only the viewed customer changes. The signed-in one is still Aino, whose name the greeting
    // must keep.
    appStore.activeCustomerMaybe = { ...person, customerId: 2, firstName: 'Veikko' };
    render(<HeroBox dayTimeGreeting="hi" />);
    expect(screen.getByText('Hei, Aino')).toBeTruthy();
    expect(screen.queryByText(/Viime vierailustasi/)).toBeNull();
  });
});

// A missing percentage counts as no change and shows as 0 %, whereas null hides the whole box. In
// that case no text is found and the expected value is undefined.
test.each([
  ['a gain', { percentage: 2.35 }, '+2,35 %'],
  ['no value at all', {}, '0 %'],
  ['null', { percentage: null }, undefined],
])('the change since the last visit: %s', (_, change, text) => {
  setChange(change);
  render(<HomeProgress />);
  expect(screen.queryByText(/%/)?.props.children).toBe(text);
});

test('the picture behind the change fills its box on narrow phones', async () => {
  setChange({ percentage: 2.35 });
  render(<HomeProgress />);
  // Computes the layout at a width of 280 and compares the box of the image with that of the
  // outermost element. The picture has a fixed aspect ratio, so on a narrow phone its minimum
  // height has to make it fill the box.
  const boxes = await layOutOnPhone(screen.root, 280);
  expect(boxes.get(screen.root.findByType('Image' as never))).toEqual(boxes.get(screen.root));
});

// A negative value is shown as zero, and cents appear only when there are some.
test.each([
  [-5, '0 €'],
  [1234567.5, '1 234 567,50 €'],
])('a market value of %d shows as %s', (marketValue, text) => {
  render(<PortfolioSection marketValue={marketValue} />);
  expect(screen.getByText(text)).toBeTruthy();
});

describe('the open orders', () => {
  // The orders have to be in the store before the render. The press on the heading then opens the
  // list whose texts are checked.
  const open = (orders: Order[]) => {
    appStore.openOrders = orders;
    render(<PortfolioSection marketValue={1} />);
    fireEvent.press(screen.getByText('Sinulla on avoimia toimeksiantoja'));
  };

  test('each has its own amount, fund and day', () => {
    // This sum belongs to no order, so its line names no fund.
    appStore.incomingInvestmentConfirmed = 400;
    open([
      order({ id: 1, dueDate: '2026-03-05T00:00:00' }),
      order({ id: 2, amount: 300, securityName: 'Rahasto B' }),
      order({ id: 3, amount: 50, orderType: 'Sell' }),
      order({ id: 4, orderType: 'Sell', sellEverything: true }),
      order({ id: 5, amount: 70, securityName: null as never, dueDate: '2026-03-06' }),
    ]);
    // getByText fails on two matches as well as on none, so each of these texts must appear
    // exactly once. Order 4 says "kaikki" in place of its amount of 100, and order 5, whose fund
    // name is null, ends after the amount.
    [
      'Teit 400 € lisäsijoituksen',
      'Teit 100 € lisäsijoituksen Rahasto A',
      'Rahasi sijoitetaan 05.03.2026',
      'Teit 300 € lisäsijoituksen Rahasto B',
      'Teit 70 € lisäsijoituksen',
      'Rahasi sijoitetaan seuraavana merkintäpäivänä',
      'Lunastit 50 € rahastosta Rahasto A',
      'Lunastit kaikki rahastosta Rahasto A',
    ].forEach((text) => expect(screen.getByText(text)).toBeTruthy());
  });

  test('the badge holds one digit', () => {
    const orders = Array.from({ length: 10 }, (_, id) => order({ id }));
    open(orders);
    expect(screen.queryByText('10')).toBeNull();
    // Ten orders are one too many for the badge, and dropping the first leaves nine. The change
    // needs act because the rendered observer redraws on it.
    act(() => void (appStore.openOrders = orders.slice(1)));
    expect(screen.getByText('9')).toBeTruthy();
  });
});
