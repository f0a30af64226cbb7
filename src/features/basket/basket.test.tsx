import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { AccessibilityInfo, Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { refreshOnReturn } from '@/app/appState/refreshOnReturn';
import type { AppStore } from '@/app/store/createStore';
import { ToastHost } from '@/components/notice/ToastHost';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { cartCodes } from '@/features/cart/codes/cartCodes';
import { CartLine } from '@/features/cart/models/CartLine';
import { CartService } from '@/features/cart/services/CartService';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { AuthService } from '@/features/session/services/AuthService';
import { type Enter, useEnterOrGoBack } from '@/features/shipping/CheckoutStepGate';
import type { AuthOpener } from '@/features/signIn/finishAuthJourney';
import { type AppNavigation, useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { getKitCalls, waitForKitEvents } from '@/testing/kits';
import { FAVOURITES, getBackEndLists } from '@/testing/lists';
import { phone, putInBasket } from '@/testing/phone';
import { renderScreen, startStore, useTestParams } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { glyphs } from '@/theme/glyphs';
import { pendingLines, UNDO_TIME } from './lines/pendingLines';
import { BasketScreen } from './screens/BasketScreen';

const { standard, thousands, reducedBy5 } = special;

let store: AppStore;

beforeEach(async () => {
  runAs();
  await phone.begin();
  store = phone.store;
});

const fill = async (...lines: [typeof standard, number][]) => {
  for (const [{ colours }, quantity] of lines) {
    await putInBasket(colours[0].skus[0].sku, quantity);
  }
};

const Screen = () => (
  <>
    <ToastHost />
    <BasketScreen />
  </>
);

let openedRoute: Record<string, unknown>;
let goBack: () => void;
let returnWith: AppNavigation['returnWith'];
const place = (name: string) => () => {
  openedRoute = { ...useParams() };
  ({ goBack, returnWith } = useAppNavigation());
  return <Text>{name}</Text>;
};
const Outer = place('outline');
function Delivery() {
  const { params } = useTestParams<{ params: { enter?: Enter } }>();
  const isIn = useEnterOrGoBack(params?.enter);
  return (
    <>
      <Outer />
      {isIn && <Text>shipping</Text>}
    </>
  );
}
const others = {
  authStack: place('sign-in'),
  basketStack: Delivery,
  productDetails: place('product'),
  writeToUs: place('letter'),
};

const openBasket = async (params: object = {}) => {
  const view = await renderScreen(Screen, { store, others, params });
  await screen.findByTestId('slBasketItems');
  return view;
};

const rowOf = ({ name }: typeof standard) =>
  screen.getByText(name.en).closest<HTMLElement>('[data-testid^="line_"]')!;
const REMOVE = isHybris ? 'btnRemoveButton' : 'toRemove';

const press = (testId: string, inside: HTMLElement = document.body) =>
  act(async () => void fireEvent.click(within(inside).getByTestId(testId)));

/** Names and quantities in the back end's cart, whatever the screen shows. */
/** The lines as the back end has them, in the order of the page. */
async function linesOnServer() {
  await CartService.tryMergeAndReload({ fields: 'FULL' });
  const { entries } = CartSelector.getBasketData(store.getState())!;
  return entries.map(({ productName, quantity }) => [productName, quantity]);
}

test('a guest without a basket reads that it is empty, also after the app was in the background', async () => {
  refreshOnReturn({ previous: 'background', next: 'active' });
  await renderScreen(Screen, { store, others });
  await screen.findByText(/^Your basket is empty/);
});

test.runIf(isHybris)('the basket shows although the delivery zones did not load', async () => {
  await fill([standard, 1]);
  sandbox.shared.faults.push({ path: 'activedeliveryzones', times: 1, delay: 0, failure: 'empty' });
  await openBasket();
  await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  await act(async () => {});
  expect(rowOf(standard)).toBeTruthy();
});

test.runIf(isHybris)('a code shows although the first read of the basket after it fails', async () => {
  await fill([standard, 1]);
  await openBasket();
  await press('btnApply');
  fireEvent.change(await screen.findByTestId('txtPromoCode'), { target: { value: 'WELCOME10' } });
  let isSpoilt = false;
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    const isRead = request.method === 'GET' && /carts\/[^/]+$/.test(new URL(request.url).pathname);
    if (isSpoilt || !isRead) return sandbox.fetch(request);
    isSpoilt = true;
    return new Response('');
  });
  const announce = vi.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await press('btnSubmit');
  await act(() => allQuiet());
  await screen.findByTestId('code_WELCOME10');
  expect(announce).toHaveBeenCalledWith('WELCOME10 is applied.');
  expect(isSpoilt).toBe(true);
});

test('a basket that only loads at the second try is reported as viewed', async () => {
  await fill([standard, 1]);
  store = startStore();
  const { faults } = sandbox.shared;
  faults.push({ path: isHybris ? '/carts' : '/cart', times: Infinity, delay: 0, failure: 'error' });
  await renderScreen(Screen, { store, others });
  const retry = await screen.findByRole('button', { name: /try again|retry/i });
  faults.length = 0;
  await act(async () => void fireEvent.click(retry));
  await screen.findByTestId('slBasketItems');
  const views = (await waitForKitEvents('GoogleAnalytics')).filter(([name]) => name === 'view_cart');
  expect(views).toHaveLength(1);
});

test('removed lines can be restored for a while with their quantity; the others leave the basket', async () => {
  await fill([standard, 2], [reducedBy5, 3], [thousands, 1]);
  await openBasket();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  for (const product of [standard, reducedBy5, thousands]) await press(REMOVE, rowOf(product));
  fireEvent.click(screen.getAllByText('Undo')[1]);
  expect(await linesOnServer()).toHaveLength(3);

  await act(() => vi.advanceTimersByTimeAsync(UNDO_TIME));
  vi.useRealTimers();
  await waitFor(() => expect(screen.queryByText('Undo')).toBeNull());
  expect(await linesOnServer()).toEqual([[reducedBy5.name.en, 3]]);
  expect(rowOf(reducedBy5)).toBeTruthy();
});

test.each([
  ['the basket itself', async () => {}],
  [
    'another page',
    async () => {
      await press('toProductDetail', rowOf(thousands));
      await screen.findByText('product');
    },
  ],
])('a removed product that is added again from %s stays in the basket', async (_, goThere) => {
  await fill([standard, 2], [thousands, 1]);
  await openBasket();
  await press(REMOVE, rowOf(standard));
  await goThere();
  await act(() => fill([standard, 1]));
  await pendingLines.flush();
  expect(await linesOnServer()).toEqual([
    [thousands.name.en, 1],
    [standard.name.en, 1],
  ]);
});

test('a line that moves to a list leaves the basket only once it is saved there', async () => {
  await fill([standard, 1], [thousands, 1]);
  const { entries } = await CartService.tryMergeAndReload({ fields: 'FULL' });
  const savedNames: string[] = [];
  pendingLines.startRemoval(entries[0], async () => savedNames.push(entries[0].productName));
  pendingLines.startRemoval(entries[1], () => Promise.reject(new Error('The list is full')));
  expect(await pendingLines.flush()).toBe(false);
  expect(savedNames).toEqual([standard.name.en]);
  expect(await linesOnServer()).toEqual([[thousands.name.en, 1]]);
});

test('a line saved for later leaves the basket once it is a favourite, and stays if saving fails', async () => {
  const { email, password } = shoppers.newcomer;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await fill([standard, 1], [thousands, 1]);
  await openBasket();
  await press('toFavourite', rowOf(standard));
  within(screen.getByTestId('txtundo').parentElement!).getByTestId('icoFavourite');
  expect(await pendingLines.flush()).toBe(true);
  expect(getBackEndLists(shoppers.newcomer)[0].entries).toMatchObject([{ colour: standard.colours[0].id }]);
  await vi.waitFor(() => {
    const report = getKitCalls('MoEngage').find(({ facts }) => facts[0] === 'EVENT_ADD_TO_WISHLIST');
    expect(report?.facts[1]).toMatchObject({
      mo_price: expect.toSatisfy((price) => price > 0),
      image: expect.stringMatching(/./),
    });
  });
  const pushedEvent = { event: 'AddToWishlist', ...(!isHybris && { price: expect.any(Number) }) };
  expect(await waitForKitEvents('TagManager')).toContainEqual([expect.objectContaining(pushedEvent)]);
  sandbox.shared.faults.push({ path: 'list', times: 2, delay: 0, failure: 'error' });
  await press('toFavourite', rowOf(thousands));
  expect(await pendingLines.flush()).toBe(false);
  expect(await linesOnServer()).toEqual([[thousands.name.en, 1]]);
});

test.each([
  [true, 'new-favourite'],
  [false, isHybris ? 'add-to-list' : 'new-favourite'],
] as const)('with hearts switched to %s, "Save for later" has the icon %s', async (isOn, icon) => {
  vi.spyOn(ConfigHelper, 'isHeartWishlistIconEnabled').mockReturnValue(isOn);
  await fill([standard, 1]);
  await openBasket();
  const button = within(rowOf(standard)).getByTestId('toFavourite');
  expect(within(button).getByTestId('icoFavourite').textContent).toBe(String.fromCharCode(glyphs[icon]));
});

test('a guest who signs in to move a sold-out line to the favourites finds it there, and not in the basket', async () => {
  await fill([standard, 1], [thousands, 1]);
  const [{ id, skus }] = standard.colours;
  sandbox.shared.press('stock', skus[0].sku, 'sell out');
  await linesOnServer();
  await openBasket();
  await press('btnEditBasketItems');
  await press('btnMoveSoldOut');
  await screen.findByText('sign-in');
  const { email, password } = shoppers.newcomer;
  await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  (openedRoute.params as AuthOpener).onOutcome?.('signed in');
  await waitFor(() => expect(getBackEndLists(shoppers.newcomer)[0]?.entries).toMatchObject([{ colour: id }]));
  expect(await linesOnServer()).toEqual([[thousands.name.en, 1]]);
});

test.skipIf(isHybris)('sold-out lines move to the favourites all together, or all stay', async () => {
  const soldOutColours = [standard, thousands].map(({ colours }) => colours[0]);
  for (const { skus } of soldOutColours) sandbox.shared.press('stock', skus[0].sku, 'sell out');
  const { email, password } = shoppers.gold;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await fill([reducedBy5, 1]);
  await openBasket();
  await screen.findByTestId('soldOutLines');
  sandbox.shared.faults.push({ path: 'items', times: 1, delay: 0, failure: 'error' });
  await press('btnEditBasketItems');
  await press('btnMoveSoldOut');
  await screen.findByTestId('soldOutLines');
  expect(await linesOnServer()).toHaveLength(3);

  await press('btnEditBasketItems');
  await press('btnMoveSoldOut');
  await waitFor(async () => expect(await linesOnServer()).toEqual([[reducedBy5.name.en, 1]]));
  expect(screen.queryByTestId('soldOutLines')).toBeNull();
  const favourites = getBackEndLists(shoppers.gold).find(({ name }) => name === FAVOURITES)?.entries;
  expect(favourites?.map(({ colour }) => colour)).toEqual(
    expect.arrayContaining(soldOutColours.map(({ id }) => id)),
  );
});

test('the checkout leaves out removed lines, also while the removal can still be undone', async () => {
  const { email, password } = shoppers.gold;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await openBasket();
  await press(REMOVE, rowOf(thousands));
  await press('btnProceedToCheckoutButton');
  await screen.findByText('shipping');
  expect(openedRoute).toMatchObject({ screen: 'shipping', params: { isFromBasket: true } });
  expect(await linesOnServer()).toEqual([[standard.name.en, 2]]);
});

test('a guest who signs in for the checkout goes on with the articles of both baskets', async () => {
  await fill([reducedBy5, 1]);
  await openBasket();
  await press('btnProceedToCheckoutButton');
  await screen.findByText('sign-in');
  const { onOutcome, ...params } = openedRoute.params as AuthOpener;
  expect(params).toMatchObject({ showCheckoutAsGuest: true, fromBasket: true });
  if (isHybris)
    expect(JSON.stringify(await waitForKitEvents('TagManager')), 'the press counts as a guest’s').toMatch(
      /"checkout_login_status","value":"guest".*"proceed_to_checkout"/,
    );

  const { email, password } = shoppers.gold;
  await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  onOutcome?.('signed in');
  await screen.findByText('shipping');
  expect(CartSelector.getBasketCount(store.getState())).toBe(4);
});

test.each([
  ['loads late', 200],
  ['fails to load at first', 503],
])('a basket that %s after the sign-in is never shown as empty', async (_, status) => {
  await fill([reducedBy5, 1]);
  await openBasket();
  const pageTexts = new Set<string>();
  const watch = new MutationObserver(() => pageTexts.add(document.body.textContent));
  watch.observe(document.body, { subtree: true, childList: true, characterData: true });
  await press('btnProceedToCheckoutButton');
  await screen.findByText('sign-in');
  const faultyCalls = new Set<string>();
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    const call = `${request.method} ${new URL(request.url).pathname}`;
    if (!/cart/i.test(call) || faultyCalls.has(call)) return sandbox.fetch(request);
    faultyCalls.add(call);
    if (status !== 200) return new Response('{}', { status });
    await new Promise((resolve) => setTimeout(resolve, 50));
    return sandbox.fetch(request);
  });
  const { email, password } = shoppers.withoutCard;
  await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  const { onOutcome } = openedRoute.params as AuthOpener;
  act(goBack);
  onOutcome?.('signed in');
  await waitFor(() => {
    const retry = screen.queryByTestId('btnRetry');
    if (retry) fireEvent.click(retry);
    expect(rowOf(reducedBy5)).toBeTruthy();
  });
  watch.disconnect();
  expect([...pageTexts].filter((text) => text.includes('Your basket is empty'))).toEqual([]);
});

test('a shopper who goes back while the delivery step loads stays in the basket', async () => {
  const { email, password } = shoppers.gold;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await openBasket();
  sandbox.shared.faults.push({ path: 'hipping', times: 1, delay: 300, failure: 'none' });
  await press('btnProceedToCheckoutButton');
  await screen.findByText('outline');
  await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  act(goBack);
  // Answered only after the outdated request.
  await CartService.tryMergeAndReload({ fields: 'FULL' });
  expect(screen.queryByText('outline')).toBeNull();

  await press('btnProceedToCheckoutButton');
  await screen.findByText('shipping');
});

/** Milliseconds for work that isn't a timer. */
const TIMEOUT_MS = 8000;

/** Advances the time until the condition is true. */
async function until(isSo: () => unknown): Promise<void> {
  const started = Date.now();
  while (!isSo() && Date.now() - started < TIMEOUT_MS) await act(() => vi.advanceTimersByTimeAsync(250));
  expect(isSo()).toBeTruthy();
}

const outages: [string, typeof fetch][] = [
  ['answers with errors', async () => new Response('{}', { status: 500 })],
  [
    'cannot be reached',
    async () => {
      throw new TypeError('Failed to fetch');
    },
  ],
  [
    'never answers',
    (input, init) =>
      new Promise((_, reject) => {
        const { signal } = new Request(input, init);
        signal.addEventListener('abort', () => reject(signal.reason));
      }),
  ],
];

test.each(outages)(
  'while the back end %s, changes fail with a message and the basket stays as it was; later they work',
  async (_, outage) => {
    await fill([standard, 2], [thousands, 1]);
    await openBasket();
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
    const notices = () => screen.queryAllByTestId('toast');
    const isTold = async (step: () => Promise<void>) => {
      for (const notice of notices()) fireEvent.click(notice);
      await until(() => notices().length === 0);
      await step();
      await until(() => notices().length > 0);
      expect(notices().map(({ textContent }) => textContent)).toEqual([
        expect.stringContaining('We couldn’t change your basket'),
      ]);
    };
    const quantity = () => within(rowOf(standard)).getByTestId('dpnQuantity').textContent;
    const takeThree = async () => {
      await press('dpnQuantity', rowOf(standard));
      await until(() => screen.queryByTestId('lbl+3'));
      await press('lbl+3');
    };

    sendThrough(outage);
    await isTold(takeThree);
    expect(quantity()).toMatch(/^2/);
    await isTold(async () => {
      await press(REMOVE, rowOf(thousands));
      await press('btnProceedToCheckoutButton');
    });
    expect(rowOf(thousands)).toBeTruthy();
    expect(screen.queryByText('sign-in')).toBeNull();

    sendThrough(async (input, init) => sandbox.fetch(new Request(input, init)));
    await takeThree();
    await until(() => quantity()?.startsWith('3'));
    // The last read waits before its second try.
    await act(() => vi.advanceTimersByTimeAsync(2000));
    vi.useRealTimers();
    expect(await linesOnServer()).toEqual([
      [standard.name.en, 3],
      [thousands.name.en, 1],
    ]);
  },
);

test.each<[string, meet?: () => unknown]>([
  ['by itself'],
  ['as soon as the app comes back', () => refreshOnReturn({ previous: 'background', next: 'active' })],
  ['as soon as the next change is refused', () => cartCodes.addCode('UNKNOWN').catch(() => {})],
])('a code whose answer was lost shows %s', async (_, meet) => {
  await fill([standard, 2]);
  await openBasket();
  const { faults } = sandbox.shared;
  const [change, read] = isHybris ? ['/vouchers', '/carts/'] : ['/offer-codes/', '/cart/'];
  faults.push({ path: change, times: 1, delay: 0, failure: 'lost' });
  if (meet) faults.push({ path: read, times: Infinity, delay: 0, failure: 'lost' });
  await act(() => cartCodes.addCode('WELCOME10').catch(() => {}));
  if (meet) {
    await screen.findByTestId('btnRetry');
    faults.length = 0;
    await act(async () => void (await meet()));
  }
  await screen.findByTestId('appliedCode_WELCOME10');
  await waitFor(() => expect(screen.queryByTestId('btnRetry')).toBeNull());
});

test('the basket does not render beneath another screen, and is up to date when the shopper comes back', async () => {
  await fill([standard, 1]);
  await openBasket();
  const title = () => screen.getByTestId('txtToolbarTitle').textContent;
  await press('btnProceedToCheckoutButton');
  await screen.findByText('sign-in');
  await act(() => fill([thousands, 2]));
  expect(title()).toBe('Basket (1)');
  act(goBack);
  await waitFor(() => expect(title()).toBe('Basket (3)'));
  expect(rowOf(thousands)).toBeTruthy();
});

test('a changed quantity renders only its own line again', async () => {
  await fill([standard, 1], [thousands, 1]);
  await openBasket();
  await act(allQuiet);
  const renders = vi.spyOn(CartLine.prototype, 'thumbnailImage', 'get');
  await act(() => CartService.setQuantity(phone.lineOf(standard), 2));
  await waitFor(() => expect(screen.getByTestId('txtToolbarTitle').textContent).toBe('Basket (3)'));
  await act(allQuiet);
  expect(new Set((renders.mock.contexts as CartLine[]).map(({ productName }) => productName))).toEqual(
    new Set([standard.name.en]),
  );
});

test('a shopper who needs help can write to the shop from the basket', async () => {
  await fill([standard, 1]);
  await openBasket();
  await press('btnHelpLinkButton');
  await act(async () => void fireEvent.click(screen.getByText('Write to us')));
  await screen.findByText('letter');
});

test('the reason why a later step sent the shopper back shows once', async () => {
  configuration.change({ apiErrorMessages: { late: { en: 'Too late for today' } } });
  await fill([standard, 1]);
  await openBasket();
  const leave = async () => {
    await press('btnProceedToCheckoutButton');
    await screen.findByText('sign-in');
  };
  await leave();
  act(() => returnWith<'basket'>({ errorMessageCode: 'late' }));
  expect(await screen.findAllByText('Too late for today')).toHaveLength(1);
  await leave();
  act(goBack);
  await waitFor(() => expect(screen.queryByText('sign-in')).toBeNull());
  expect(screen.getAllByText('Too late for today')).toHaveLength(1);
});
