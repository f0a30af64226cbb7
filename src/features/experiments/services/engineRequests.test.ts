/*
 * Checks what the engine receives, and when. Each test calls the public engine object, while a
 * wrapper around the network records the body of every decide request and passes it on to the
 * sandbox, which answers. A large table covers the kinds of request by their event names and
 * variables; the later tests cover sharing, batching, amounts, switched-off features, logging,
 * change of shopper and the installation's id. Expectations differ by root where Hybris and
 * Broadleaf send different things.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { configuration } from '@/config/configuration';
import { UserActions } from '@/features/session/state/UserActions';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { special } from '@/testing/catalogue';
import { recordLog } from '@/testing/recordLog';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import type { BasketEntry } from './cartLines';
import type { EngineEvent } from './engineEvents';
import type { DecideRequest } from './MonetateRepository';
import { RecommendationsService } from './RecommendationsService';

const { engine } = RecommendationsService;
const vase = special.standard;
/**
 * The code is that of a colour and baseProductPK that of the base product, as in a product that a
 * feature hands over.
 */
const product = { code: vase.colours[0].id, baseProductPK: vase.id };
/**
 * The price comes first and the quantity second: line(10.1, 3) is three pieces at 10.1 each.
 */
const line = (unitPrice: number, quantity: number): BasketEntry => ({
  cartEntry: { baseProductPK: vase.id, code: vase.colours[0].id, currencyISO: 'AED', quantity, unitPrice },
});
const endcap = { productRecommendations: { actionId: 7, experienceId: 9 }, products: [product] };

/**
 * Bodies of the decide requests in the order they were sent, emptied before each test.
 */
let requests: DecideRequest[];
beforeEach(() => {
  need('experiments');
  // This profile supplies the customer number 7 but doesn't make the shopper count as registered:
  // the payment case below expects customerId=7 together with user_type=guest.
  startStore().dispatch(
    UserActions.fetchUserProfile.done({ id: '7', overview: { customerPK: '7' } } as never),
  );
  requests = [];
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    // A body can be read just once, so a clone is read here and the request itself stays whole for
    // the sandbox.
    if (request.url.includes('/decide/')) requests.push(await request.clone().json());
    return sandbox.fetch(request);
  });
});

/** "PageView HOME", "ProductDetailView", … */
const nameOf = ({ eventType, pageType, url }: EngineEvent): string =>
  [eventType.split(':').pop(), pageType, url].filter(Boolean).join(' ');

/** Variables that not every request has. */
const ownVariables = ({ events }: DecideRequest): string[] => {
  // A request without custom variables, such as that for a seen rail, counts as having an empty
  // list.
  const list = (events.find(({ customVariables }) => customVariables)?.customVariables ?? []) as {
    variable: string;
    value: unknown;
  }[];
  // The common variables come first and are cut off by number: six on Hybris, seven on Broadleaf,
  // which adds buildNumber. Whoever adds a common variable has to raise both numbers, or it shows
  // up in every expected list.
  return list.slice(isHybris ? 6 : 7).map(({ variable, value }) => `${variable}=${value}`);
};

/**
 * The usual first three events. The delivery from abroad case writes its own, because that request
 * has no UserAgent.
 */
const start = (page: string) => ['DecisionRequest', `PageView ${page}`, 'UserAgent'];
const YOU_MAY = 'recommendation=YOU_MAY_ALSO_LIKE';

// Each row holds a title, the call, the expected event names in order, and the variables expected
// after the common ones. The order of events is part of the check, so moving a line in a request
// builder fails here.
test.each<[string, () => Promise<unknown>, string[], string[]]>([
  [
    'customers viewed',
    () => engine.getCustomersViewedProducts('PDP', product),
    [...start('PDP'), 'CustomVariables', 'ProductDetailView'],
    ['recommendation=CUSTOMERS_ALSO_VIEWED'],
  ],
  [
    'customers viewed, listing',
    () => engine.getCustomersViewedProducts('Search', null),
    [...start('Search'), 'CustomVariables', ...(isHybris ? ['PageEvents'] : [])],
    ['recommendation=CUSTOMERS_ALSO_VIEWED'],
  ],
  [
    'you may also like',
    () => engine.getYouMayAlsoLikeProducts('PRE_BASKET', product),
    [...start('PRE_BASKET'), 'ProductDetailView', 'CustomVariables'],
    [YOU_MAY],
  ],
  [
    'home of a department',
    () =>
      engine.getYouMayAlsoLikeProductsForHomeScreen({
        department: 'women',
        codes: [vase.id],
        strategies: ['dept_rec_top_selling'],
      }),
    [...start('HOME /department/women'), 'CustomVariables', 'ProductDetailView', 'ProductThumbnailView'],
    [
      YOU_MAY,
      'recommendation=MYLIST_STRATEGY',
      'PushNotification_Badge_IOS=PushNotification_Badge_IOS',
      'dept_rec_top_selling=top_selling',
      'department=women',
    ],
  ],
  [
    'basket below free delivery',
    () => engine.getYouMayAlsoLikeProductsForBasketScreen([line(10.1, 3)], 49.99),
    [...start('BASKET'), 'Cart', 'CustomVariables'],
    [YOU_MAY, ...(isHybris ? ['basket_recommendation=FREE_SHIPPING', 'threshold=49'] : [])],
  ],
  [
    'upsell',
    () => engine.getUpsellRecommendation([line(10, 1)], 49.5),
    [...start('BASKET'), 'Cart', 'CustomVariables'],
    ['basket_recommendation=rec_upsell', 'threshold=49.5', 'upperThreshold=69.5'],
  ],
  [
    'upsell without a goal',
    () => engine.getUpsellRecommendation([line(10, 1)], 0),
    [...start('BASKET'), 'Cart', 'CustomVariables'],
    ['basket_recommendation=rec_upsell'],
  ],
  [
    'order',
    () =>
      engine.getYouMayAlsoLikeProductsForThankYouScreen({
        orderId: '42',
        entries: [line(10, 1)],
        isNewPurchase: true,
      }),
    [...start('THANK_YOU'), 'Purchase', 'CustomVariables'],
    [YOU_MAY],
  ],
  [
    'experiment',
    () =>
      engine.getABTestingData({
        pageType: 'PDP',
        customVariables: [{ variable: 'ABTest', value: 'x' }],
        product: { ...product, url: '/p/1', categories: [{ code: 'zn1' }] },
      }),
    [
      'DecisionRequest',
      expect.stringMatching(isHybris ? /^PageView PDP .+\/ae\/en\/p\/1$/ : /^PageView PDP .+\/p\/1$/),
      'UserAgent',
      'CustomVariables',
      'ProductDetailView',
    ],
    ['ABTest=x'],
  ],
  [
    'page experience',
    () => engine.getPageExperience('Payment', [{ variable: 'Area Name', value: 'Marina' }]),
    [...start('Payment'), 'CustomVariables'],
    ['customerId=7', 'user_type=guest', 'Area Name=Marina'],
  ],
  [
    'delivery from abroad',
    () => engine.getProductsFromAbroad({ color: 'red', productId: vase.id, sku: '1' }),
    ['DecisionRequest', 'PageView BASKET', 'CustomVariables', 'ProductDetailView'],
    ['recommendation=INTERNATIONAL_SHIPPING', 'color=red'],
  ],
  [
    'press',
    () => engine.sendRecommendationClickEvent('You may, Customers'),
    ['UserAgent', 'CustomVariables', 'PageEvents'],
    [YOU_MAY],
  ],
  ['unknown press', () => engine.sendRecommendationClickEvent('else'), [], []],
  ['seen rail', () => engine.sendEndcapImpressions(endcap), ['EndcapImpressions'], []],
])('%s: one request in the engine’s format', async (_, ask, events, variables) => {
  // Added to the upsell goal of 49.5, this gives the expected upperThreshold of 69.5.
  configuration.change({ upperThreshold: 20 });
  // The home request reads this id and adds a ProductDetailView for it; the other rows must not be
  // changed by it.
  await LocalStorage.set(LocalStorageKeys.LAST_VIEWED_BASE_PRODUCT_ID, vase.id);
  await ask();
  // The outer list has one element, so a call that sends two requests fails as well as one that
  // sends none.
  expect(requests.map((request) => request.events.map(nameOf))).toEqual([events]);
  expect(ownVariables(requests[0])).toEqual(variables);
  // The sandbox has to have accepted the request too, not just received it.
  expect(sandbox.shared.requests.find(({ service }) => service === 'monetate')?.status).toBe(200);
});

test('simultaneous requests of one page share an answer, and a later one is sent again', async () => {
  const ask = () => engine.getPageExperience('BASKET');
  // Two parts of the basket page ask at once and share a request, while HOME differs in page type
  // and gets its own.
  const [first, second] = await Promise.all([ask(), ask(), engine.getPageExperience('HOME')]);
  // The same object, not merely an equal one, shows that the answer was shared.
  expect(second).toBe(first);
  // The first flight has ended by now, so the same question leads to a third request.
  await ask();
  // The page view is the second event, after the decision request.
  expect(requests.map(({ events }) => events[1].pageType)).toEqual(['BASKET', 'HOME', 'BASKET']);
});

test('events of a page within a short time are sent as one request', async () => {
  const press = (eventName: string) => engine.sendABTestingEvent(eventName);
  // Not awaited yet, because the second event has to arrive while the first is still being held
  // back.
  const first = press('seen');
  await new Promise((resolve) => setTimeout(resolve, 50));
  await Promise.all([first, press('pressed')]);
  // Both names end up in one page event, which is the last event of the single request, in the
  // order of the presses.
  expect(requests.map(({ events }) => events.at(-1)?.pageEvents)).toEqual([['seen', 'pressed']]);
});

test('amounts have at most two decimals, and a bundle’s value is that of its parts', async () => {
  // The second part has no cart entry and must yield no line, so the bundle adds one line and not
  // two.
  const bundle = { hasEntries: true, entries: [line(10, 2), {}] };
  await engine.getYouMayAlsoLikeProductsForBasketScreen([line(10.1, 3), line(10, 3), line(4.905, 1), bundle]);
  const lines = requests[0].events.find(({ cartLines }) => cartLines)?.cartLines as { value: string }[];
  // Hybris sends price times quantity: 10.1 × 3 gives 30.3 and the bundle's part 10 × 2 gives 20.
  // Broadleaf sends the price of one piece with two decimals, such as 10.10, but without padding
  // inside a bundle, hence 10.
  expect(lines.map(({ value }) => value)).toEqual(
    isHybris ? ['30.3', '30', '4.91', '20'] : ['10.10', '10.00', '4.91', '10'],
  );
});

test.each([
  ['an empty basket', {}, () => engine.getYouMayAlsoLikeProductsForBasketScreen([{}])],
  [
    'an order without lines',
    {},
    () => engine.getYouMayAlsoLikeProductsForThankYouScreen({ orderId: '1', isNewPurchase: true }),
  ],
  [
    'rails that are switched off',
    { isMonetateRecommendationsEnabled: 'false' },
    () => engine.getCustomersViewedProducts('PDP', product),
  ],
  ['an engine that is switched off', { isMonetateEnabled: 'false' }, () => engine.getPageExperience('HOME')],
])('no request is sent for %s', async (_, change, ask) => {
  configuration.change({ monetate: change });
  // Callers still get a response with an empty list of actions, so they need no special case for a
  // request that was skipped.
  expect(await ask()).toMatchObject({ actions: [], requestId: '' });
  expect(requests).toEqual([]);
});

test('a refused request is logged by page and id, without facts about the shopper', async () => {
  sandbox.shared.settingsOf('monetate').switches.answer = 'its code as a text';
  const logEntries = recordLog();
  await engine.getPageExperience('Payment', [{ variable: 'Area Name', value: 'Marina' }]);
  // The id is taken from the decision request that was sent, so the log entry can be matched to
  // it.
  const { requestId } = requests[0].events[0];
  // Equality on the whole list allows one entry with these three fields; the area name or the
  // customer number in it would fail the test.
  expect(logEntries).toEqual([['error', 'Error response', { pageType: 'Payment', requestId, code: '200' }]]);
});

test('events of one shopper are not reported for the next one', async () => {
  const store = startStore();
  const signIn = (id: string) =>
    store.dispatch(UserActions.fetchUserProfile.done({ id, overview: { customerPK: id } } as never));
  signIn('C1');
  // Left waiting on purpose: the shopper changes before this event has been sent.
  const first = engine.sendABTestingEvent('of the first');
  signIn('C2');
  // The dropped event's promise has to resolve as well, or the test would fail here.
  await Promise.all([first, engine.sendABTestingEvent('of the second')]);
  expect(requests.map(({ events }) => events.at(-1)?.pageEvents)).toEqual([['of the second']]);
});

test('the engine knows the installation by one id, also after a restart', async () => {
  const idOfNextStart = async () => {
    // The next import evaluates the modules afresh, so an id held in a module's variable is lost,
    // as it is when the app restarts.
    vi.resetModules();
    const { getEngineUserId } = await import('@/features/analytics/services/installationIds');
    // Two calls at once must agree even on the first start, when no id has been stored.
    return Promise.all([getEngineUserId(), getEngineUserId()]);
  };
  // The second start begins after the first has finished, so it should find the stored id. All
  // four results must be the same.
  const ids = [...(await idOfNextStart()), ...(await idOfNextStart())];
  expect(new Set(ids).size).toBe(1);
});
