/*
 * Drives the shared appStore through sign-ins, customer switches, refreshes and sign-outs while
 * the test decides when each service replies and whether it fails. Replies carry the number of the
 * customer they were asked for, so data of the wrong customer can be found in the store. Requests
 * wait in a shared list until a test settles them, in order, at random or late. Further tests
 * cover the questionnaire, the order lock, saving and a store without a customer.
 */
import type { AppStoreServices } from '@core/backend/appStoreServices';
import type { Identity } from '@core/backend/authentication/login';
import type { Customer } from '@core/backend/customer/customer';
import { TestCustomer } from '@core/backend/customer/customerApiMock';
import { EmptyImpactOverPeriod } from '@core/backend/impact/impact';
import { randomNumbers } from '@core/backend/reports/cannedSeries';
import { keyValueStorage } from '@core/platform/keyValueStorage';
import { AppStoreInternal, appStore, appStoreLoaded, rehydrateAppStore } from './appStore';
import { questionStore } from './questionStore';
import { userStore } from './userStore';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

/**
 * The ids are texts and start at 1, so authorizations[1] is customer 2 and authorizations[2] is
 * customer 3.
 */
const authorizations = [1, 2, 3].map((id) => ({ id: String(id), name: `Customer ${id}` }));
const customer = (customerId: number): Customer => ({
  ...TestCustomer,
  customerId,
  isConsultative: true,
  customerAuthorizations: authorizations,
});
const identity = { accessToken: 'token' } as Identity;

/**
 * Also serves as a mark in the table below: a service whose second entry is this very object
 * rejects, while others resolve with the entry, as getCustomer does with undefined.
 */
const failure = new Error('No reply');
const impact = { totalEmission: EmptyImpactOverPeriod, totalEnergy: EmptyImpactOverPeriod };

/** What each service brings, marked with its owner, and what it does instead when it fails. */
const replies: Readonly<Record<string, [success: (owner: number) => unknown, failed: unknown]>> = {
  getCustomer: [customer, undefined],
  getCustomerPortfolio: [(owner) => ({ owner, marketValue: 1, assetClasses: [] }), failure],
  getCustomerPortfolioList: [(owner) => [{ owner, assetClasses: [] }], failure],
  getYieldHistory: [(owner) => ({ owner, twrChange: { owner }, timeSerieItems: [] }), failure],
  getReportingPortfolioList: [(owner) => [{ owner }], failure],
  getInvestmentProposalSaved: [(owner) => ({ owner, riskLevel: 5, portfolioDistributions: [] }), failure],
  getCustomerImpact: [
    (owner) => ({
      ...impact,
      ownImpactProducts: [{ owner }],
      recommendedImpactProducts: [],
      pastImpactProducts: [],
    }),
    { ...impact, ownImpactProducts: [], recommendedImpactProducts: [], pastImpactProducts: [] },
  ],
  getCustomerSdgProducts: [
    (owner) => ({
      success: true,
      response: { allocations: [{ owner, allocationShare: 1, sustainableDevelopmentGoals: [] }] },
    }),
    { success: false },
  ],
  getOrders: [(owner) => [{ owner, orderType: 'Buy', amount: 5 }], failure],
  getOpenOrders: [(owner) => [{ owner }], failure],
  postCustomerView: [() => ({ success: true }), { success: false }],
};

/**
 * One function for each request without a reply, oldest first. Calling it with true lets the
 * request fail. Whoever takes one out has to call it, or the request stays open.
 */
let pending: ((fails: boolean) => void)[] = [];

const services = Object.fromEntries(
  Object.entries(replies).map(([name, [success, failed]]) => [
    name,
    (owner: number) =>
      new Promise((resolve, reject) => {
        pending.push((fails) => {
          if (!fails) resolve(success(owner));
          else if (failed === failure) reject(failure);
          else resolve(failed);
        });
      }),
  ]),
) as unknown as AppStoreServices;

/**
 * A timer runs after the promise callbacks already queued, so the store has handled the last reply
 * and sent any follow-up requests by then.
 */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Replies in the order of the requests, one each turn, and asks `fails` anew for each. It ends
 * when a turn has passed and nothing is pending, so requests set off by a reply are answered too.
 */
async function settleAll(fails: () => boolean = () => false) {
  for (await nextTurn(); pending.length > 0; await nextTurn()) pending.shift()?.(fails());
}

/**
 * Searches the serialised store for the owner marks, however deep they lie. Without a match the
 * set is empty.
 */
const ownersShown = () =>
  new Set(
    JSON.stringify(appStore)
      .match(/(?<="owner":)\d+/g)
      ?.map(Number),
  );

// The store itself is not reset and carries its state from test to test. Tests that need an empty
// one sign out first.
beforeEach(() => {
  pending = [];
  appStore.connect(services);
});

describe('whatever the order and the failure of the replies', () => {
  const ignore = () => undefined;
  const steps: readonly (() => Promise<unknown>)[] = [
    () => appStore.signUserIn(identity, customer(1)),
    () => appStore.loadPortfolio(),
    () => appStore.changeCustomer(authorizations[1]),
    () => appStore.loadCustomerImpact(),
    () => appStore.changeCustomer(authorizations[2]),
    () => appStore.loadPortfolio(),
    () => appStore.signOut(),
    () => appStore.signUserIn(identity, customer(2)),
    () => appStore.changeCustomer(authorizations[0]),
  ];

  // Each seed gives another mix of order and failures, and the test's name shows which one failed.
  test.each(Array.from({ length: 12 }, (_, seed) => seed + 1))(
    'nothing of one customer stands under another (%p)',
    async (seed) => {
      const random = randomNumbers(seed * 7919);
      const check = () => {
        // With customerId at 0, as in a store without a customer, any owner still found counts as
        // foreign.
        const foreign = [...ownersShown()].filter((owner) => owner !== appStore.customerId);
        expect(foreign).toEqual([]);
      };
      for (const step of steps) {
        // Not awaited, so that the next step can start while requests of this one are open. The
        // catch keeps a failed step from ending the run as an unhandled rejection.
        step().catch(ignore);
        // Between 0 and 13 replies come before the next step.
        for (let replied = Math.floor(random() * 14); replied > 0; replied--) {
          await nextTurn();
          // Takes a request from any place in the list and fails about one in five. With nothing
          // pending, splice returns an empty array and the optional call does nothing.
          pending.splice(Math.floor(random() * pending.length), 1)[0]?.(random() < 0.2);
          check();
        }
      }
      await settleAll(() => random() < 0.2);
      check();
      // Replies that came too late to be used must not leave a loading flag up either.
      expect(appStore).toMatchObject({ loading: false, loadingOrders: false, loadingImpact: false });
    },
  );
});

test('a failed refresh keeps what is shown, and an older reply does not replace a newer one', async () => {
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  const { portfolio, yieldHistory, portfolioList } = appStore;
  expect(portfolioList).toHaveLength(1);

  void appStore.loadPortfolio();
  await settleAll(() => true);
  expect(appStore).toMatchObject({ portfolio, yieldHistory, error: true, loading: false });

  void appStore.loadPortfolio();
  // Empties the list, so that settleAll below answers just the second load. The first load's
  // replies come after it.
  const [olderRequests] = [pending.splice(0)];
  void appStore.loadPortfolio();
  await settleAll();
  const newer = appStore.portfolio;
  olderRequests.forEach((settle) => settle(false));
  await settleAll();
  // Compares by identity: even an equal portfolio from the older reply would fail here.
  expect(appStore.portfolio).toBe(newer);
});

test('a refresh loads the list of portfolios too while it is missing', async () => {
  await appStore.signOut();
  // Rejects at once without entering `pending`, so settleAll has no say in it.
  appStore.connect({ ...services, getReportingPortfolioList: () => Promise.reject(failure) });
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  expect(appStore.reportingPortfolioList).toBeUndefined();

  appStore.connect(services);
  void appStore.refreshPortfolio();
  await settleAll();
  expect(appStore.reportingPortfolioList).toHaveLength(1);
});

// Both directions are run: `load` fills the list that is missing, `loadKept` the one already
// there.
test.each([
  { missing: 'orders', kept: 'openOrders', load: 'getOrders', loadKept: 'getOpenOrders' },
  { missing: 'openOrders', kept: 'orders', load: 'getOpenOrders', loadKept: 'getOrders' },
])('a refresh loads the $missing that have failed alone, and leaves the $kept', async (lists) => {
  const { missing, kept, load, loadKept } = lists;
  const fail = () => Promise.reject(failure);
  const refresh = async (failing: object) => {
    appStore.connect({ ...services, ...failing });
    void appStore.refreshPortfolio();
    await settleAll();
  };
  await appStore.signOut();
  appStore.connect({ ...services, [load]: fail });
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  // Both services fail here, so the kept list must survive a failed refresh with its one entry.
  await refresh({ [load]: fail, [loadKept]: fail });
  expect(appStore).toMatchObject({ [missing]: [], [kept]: [{}] });
  // The service of the kept list still fails, yet the missing one has to arrive: neither may wait
  // for the success of the other.
  await refresh({ [loadKept]: fail });
  expect(appStore).toMatchObject({ [missing]: [{}], [kept]: [{}] });
});

test('the customer asked for last is the one who is shown', async () => {
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  void appStore.changeCustomer(authorizations[1]);
  // Holds back the requests of the switch to customer 2 until customer 3 is shown.
  const earlierRequests = pending.splice(0);
  void appStore.changeCustomer(authorizations[2]);
  await settleAll();
  earlierRequests.forEach((settle) => settle(false));
  await settleAll();
  expect(appStore).toMatchObject({ customerId: 3, defaultCustomerId: 3, loading: false });
});

/** Signs in, and switches to another customer, of whose replies so many come. */
async function beginSwitch(replies: number) {
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  void appStore.changeCustomer(authorizations[1]);
  // Lets one reply through each turn, oldest first, and skips a turn with nothing pending. The
  // rest stay open for the caller.
  for (let replied = 0; replied < replies; replied++) {
    await nextTurn();
    pending.shift()?.(false);
  }
}

test.each([
  ['the same customer again', authorizations[1], {}],
  ['one who cannot be read', authorizations[2], { getCustomer: async () => undefined }],
])('a switch under way is not cut off by the choice of %s', async (_, next, failing) => {
  // Tries the second choice after 1 to 11 replies, so that it falls at different stages of the
  // switch.
  for (let replies = 1; replies < 12; replies++) {
    appStore.connect(services);
    // A default left by the round before would make the sign-in open that customer instead of
    // customer 1.
    appStore.defaultCustomerId = undefined;
    await beginSwitch(replies);
    await nextTurn();
    appStore.connect({ ...services, ...failing });
    void appStore.changeCustomer(next);
    await settleAll();
    expect(appStore).toMatchObject({ customerId: 2, defaultCustomerId: 2, loading: false });
    expect(appStore).toMatchObject({ portfolio: { owner: 2 }, ordersLoaded: true });
    await appStore.signOut();
  }
});

test('an investment plan that is slow keeps nobody from the figures', async () => {
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  // Never settles and is not in `pending`, so settleAll can end without it.
  appStore.connect({ ...services, getInvestmentProposalSaved: () => new Promise(() => undefined) });
  void appStore.changeCustomer(authorizations[1]);
  await settleAll();
  expect(appStore).toMatchObject({ customerId: 2, portfolio: { owner: 2 }, loading: false });
  void appStore.loadInvestmentProposalSaved();
  expect(appStore.loading).toBe(false);
});

describe('the questionnaire', () => {
  // Sets the questionnaire as if this customer had begun it. It must run after the first
  // setCustomer, so that only the change to customer 2 is tested.
  const answersOf = (customerId: number, questionMode: 'contract' | 'onboarding') =>
    Object.assign(questionStore, {
      questionMode,
      customerMaybe: customer(customerId),
      answers: { esgStart: 'Yes' },
      basicInfoLoaded: true,
    });

  test.each([
    ['of a renewal goes with its customer', 'contract', 1, {}],
    ['of a renewal stays for its own customer', 'contract', 2, { esgStart: 'Yes' }],
    ['of an onboarding stays for the customer that comes of it', 'onboarding', 1, { esgStart: 'Yes' }],
  ] as const)('%s', async (_, mode, owner, answers) => {
    appStore.setCustomer(customer(1));
    answersOf(owner, mode);
    appStore.setCustomer(customer(2));
    // The loaded mark falls in all three cases, even where the answers stay.
    expect(questionStore).toMatchObject({ answers, basicInfoLoaded: false });
  });

  test('outlives a sign-out, for it may be gone on with', async () => {
    appStore.setCustomer(customer(1));
    answersOf(1, 'contract');
    await appStore.signOut();
    appStore.setCustomer(customer(1));
    expect(questionStore.answers).toEqual({ esgStart: 'Yes' });
  });
});

test('a sign-in goes on without the open orders, and keeps the sums of the others', async () => {
  await appStore.signOut();
  appStore.connect({ ...services, getOpenOrders: () => Promise.reject(failure) });
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  // The sum of 5 comes from the one 'Buy' order of 5, which loads although the open orders fail.
  const withoutOpenOrders = { openOrders: [], newInvestmentConfirmed: 5, loadingOrders: false };
  expect(appStore).toMatchObject(withoutOpenOrders);
  expect(userStore.loggedIn).toBe(true);

  // The expectation is attached before the replies come, so the rejection is handled. Awaiting it
  // here would hang, as settleAll has yet to answer.
  const orders = expect(appStore.fetchOrders()).rejects.toBe(failure);
  await settleAll();
  await orders;
  expect(appStore).toMatchObject(withoutOpenOrders);
});

test.each([
  ['cannot be read', { getCustomer: async () => undefined }],
  [
    'has no figures',
    {
      // Fails for customer 2 alone; customer 1 gets the usual pending request.
      getCustomerPortfolio: (owner: number) =>
        owner === 2 ? Promise.reject(failure) : services.getCustomerPortfolio(owner),
    },
  ],
])('where the default customer %s, the sign-in opens the own one', async (_, failing) => {
  await appStore.signOut();
  appStore.connect({ ...services, ...failing } as AppStoreServices);
  appStore.defaultCustomerId = 2;
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  // The default stays 2 although customer 1 is shown, so a passing failure does not lose the
  // preference.
  expect(appStore).toMatchObject({ customerId: 1, defaultCustomerId: 2, loading: false });
  expect(ownersShown()).toEqual(new Set([1]));
  appStore.defaultCustomerId = undefined;
});

test('a sign-out during a customer switch leaves nothing loaded and nothing loading', async () => {
  // Signs out after 0 to 11 replies of the switch; the others arrive after the sign-out.
  for (let replies = 0; replies < 12; replies++) {
    await beginSwitch(replies);
    void appStore.signOut();
    await settleAll();
    expect(appStore).toMatchObject({ portfolio: undefined, loading: false, loadingOrders: false });
    expect(ownersShown()).toEqual(new Set());
  }
});

test('a sign-in ends a stay at the bank that somebody else may have begun', async () => {
  await keyValueStorage.set('bankVisit', '{}');
  void appStore.signUserIn(identity, customer(1));
  await settleAll();
  expect(await keyValueStorage.get('bankVisit')).toBeNull();
});

test('a sign-out holds, whatever the phone does with its markers', async () => {
  userStore.setLoggedIn(true);
  // Fails just the first removal; later ones work as usual.
  jest.spyOn(keyValueStorage, 'remove').mockRejectedValueOnce(failure);
  await appStore.signOut();
  expect(userStore.loggedIn).toBe(false);
});

test('the order lock is that of the customer in view', async () => {
  const isBlocked = (customerId: number) => customerId === 2;
  appStore.connect({
    ...services,
    getCustomer: async (customerId) => ({ ...customer(customerId), isBlocked: isBlocked(customerId) }),
  });
  appStore.setCustomer(customer(1));
  // Sets the customer in view alone, so that customer 1 stays the one set before and the lock has
  // to follow customer 2.
  appStore.activeCustomerMaybe = customer(2);
  await appStore.updateIsBlocked();
  expect(appStore.isCustomerBlocked).toBe(true);

  const update = appStore.updateIsBlocked();
  // The request began for customer 2, who is blocked. Its reply must not lock customer 3.
  appStore.activeCustomerMaybe = customer(3);
  await update;
  expect(appStore.isCustomerBlocked).toBe(false);
});

describe('saving', () => {
  const saved = async () => JSON.parse((await keyValueStorage.get('appStore')) ?? '{}');

  test('keeps preferences and sums, never a customer or a token', async () => {
    // Waits for the first load, which could otherwise overwrite the values set below.
    await appStoreLoaded;
    appStore.setCustomer(customer(1));
    // A field that is undefined is left out by JSON.stringify, hence no fundId in the text.
    Object.assign(appStore, { adminToken: 'secret', newInvestment: 250, fundId: undefined });
    expect(await saved()).toMatchObject({ currentLanguage: 'fi', newInvestment: 250 });
    expect(await keyValueStorage.get('appStore')).not.toMatch(/secret|Saarivirta|fundId/);
  });

  test('takes back what it knows of a saved object and survives a broken one', async () => {
    // Holds one saved field, one unknown name and one field of the store that is not taken back.
    await keyValueStorage.set('appStore', '{"currentLanguage":"sv","unknown":1,"portfolioList":[1]}');
    await rehydrateAppStore();
    expect(appStore.currentLanguage).toBe('sv');
    expect(appStore.portfolioList).not.toContain(1);
    expect(await saved()).not.toHaveProperty('unknown');

    await keyValueStorage.set('appStore', 'no JSON');
    // The broken text makes the reload fail, and the language read before stays.
    await expect(rehydrateAppStore()).rejects.toThrow();
    expect(appStore.currentLanguage).toBe('sv');
  });
});

test('a local run on the mock back end begins with its test customer', async () => {
  await keyValueStorage.set('configStore', '{"environment":"Mock"}');
  // The modules required below are loaded anew, so they read the environment written above. doMock
  // is not hoisted and counts for the later requires alone.
  jest.resetModules();
  jest.doMock('@core/platform/releaseChannel', () => ({ releaseChannel: null }));
  const { configStoreLoaded } =
    jest.requireActual<typeof import('@core/config/configStore')>('@core/config/configStore');
  const fresh = jest.requireActual<typeof import('./appStore')>('./appStore').appStore;
  // The environment is read asynchronously, so the test customer is looked for after that load.
  await configStoreLoaded;
  expect(fresh.activeCustomer.customerId).toBe(125849);
});

test('signed-in code that runs signed out is told so', () => {
  const store = new AppStoreInternal();
  expect(() => store.customer).toThrow('AppStore Customer missing');
  expect(() => store.activeCustomer).toThrow('Active customer missing');
  // Without a customer the lock is on, so the absence of data never reads as permission to order.
  expect(store).toMatchObject({ customerId: 0, isCustomerBlocked: true, isBaseCustomerActive: false });
});
