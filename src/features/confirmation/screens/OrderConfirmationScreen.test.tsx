/*
 * Renders the confirmation page on sandbox orders and checks which sections appear, what the
 * analytics kits are told, and what happens when the page is left, reopened or given another
 * order. `beforeEach` sets the country and then fills `orders`, from which the tests pick by
 * carrier. Most of them pass an order's raw JSON through `show`, which puts it into a fresh store,
 * mounts the page and returns the test ids it finds. Tests that look at reported purchases give
 * their orders numbers of their own, as a purchase is reported once per number. The later tests
 * mount real navigators, because leaving and coming back depend on them.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { initialOrderState } from '@/features/orders/state/orderReducer';
import { WalletService } from '@/features/ovantiPay/services/WalletService';
import { OvantiPayActions } from '@/features/ovantiPay/state/OvantiPayActions';
import { OvantiPaySelector } from '@/features/ovantiPay/state/OvantiPaySelector';
import { sentOrders } from '@/features/payment/order/sentOrders';
import { showOutcomeAndUpdateCart } from '@/features/payment/order/showOutcomeAndUpdateCart';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { CredentialStore } from '@/platform/CredentialStore';
import { isHybris } from '@/root';
import { rootSecrets } from '@/storage/rootSecrets';
import { special } from '@/testing/catalogue';
import { cashOrder } from '@/testing/checkout';
import { getKitCalls, refusedByKits, waitForSales } from '@/testing/kits';
import { orderToCollect, pastOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen, startStore, useTestParams } from '@/testing/render';
import { need, reword, sandbox } from '@/testing/sandbox';
import { cast, shoppers } from '@/testing/shoppers';
import { confirmationSections } from '../confirmationSections';
import { OrderCodeReminder } from '../OrderCodeReminder';
import { ordersAwaitingCode } from '../services/ordersAwaitingCode';
import { OrderConfirmationScreen } from './OrderConfirmationScreen';

/**
 * Has to fit the country that `beforeEach` chooses, since the orders are read by this shopper's
 * e-mail address.
 */
const shopper = isHybris ? shoppers.regular : cast.kw.regular;

/**
 * `placed` is the raw JSON that goes into the store, `order` holds the number, e-mail address and
 * parcels to compare with.
 */
type PastOrder = Awaited<ReturnType<typeof pastOrders>>[number];

/**
 * Filled anew before each test, so it can be read inside a test but not in the table of a
 * `test.each`.
 */
let orders: PastOrder[];

beforeEach(async () => {
  await I18nService.init();
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw' });
  orders = await pastOrders(shopper.email);
  // Overwrites what an earlier test stored, or the reminder could lead to an order of that test.
  await rootSecrets.ordersAwaitingCode.write('');
});

/**
 * One entry for each parcel. Joined, they equal "courier" just for an order with a single parcel
 * sent by courier; two such parcels give "courier,courier".
 */
const carriers = ({ order }: PastOrder): string[] => order.parcels.map(({ by }) => by);

/**
 * Mounts the page with `placed` as the order in the store, or with none for null, and returns the
 * ids of the sections that are there right after rendering. What loads later has to be awaited by
 * the test itself.
 */
async function show(placed: object | null, params: object = {}): Promise<string[]> {
  // The other fields of the order state keep their initial values, so nothing but `placed` differs
  // between tests.
  const store = startStore({ order: { ...initialOrderState, placed: placed as never } } as never);
  await renderScreen(OrderConfirmationScreen, { store, params });
  const ids = [
    'thankYou',
    'cashCode',
    'pickUp',
    'shipments',
    'deliveryNotes',
    'orderSummary',
    'guestAccount',
  ];
  // The result follows the list above, not the position on the page, so `toEqual` proves which
  // sections exist but not their sequence.
  return ids.filter((id) => screen.queryByTestId(id));
}

/**
 * The two back ends mark a guest in different fields. The JSON is copied, so the order in `orders`
 * stays that of a signed-in shopper.
 */
const asGuest = (json: object): object =>
  isHybris ? { ...json, guestCustomer: true } : { ...json, internalAttributes: { isRegisteredEmail: false } };

test('an order sent by courier shows its number, shipments and summary', async () => {
  // If no order matched, the test would stop with a TypeError at the next line rather than pass.
  const courierOrder = orders.find((one) => carriers(one).join() === 'courier')!;
  expect(await show(courierOrder.placed)).toEqual(['thankYou', 'shipments', 'orderSummary']);
  expect(screen.getByTestId('lblOrderNumber').textContent).toContain(courierOrder.order.number);
});

test('an order of which only number and total are known shows its total', async () => {
  // Each back end names the total and its amount differently. No articles, address or parcels are
  // given, so the summary has to manage without them.
  const total = isHybris ? { totalPrice: { value: 12 } } : { actualCartTotal: { amount: 12 } };
  expect(await show({ code: '7', orderNumber: '7', ownMoney: 0, ...total })).toContain('orderSummary');
});

test('a guest is offered an account and told about referrals', async () => {
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  expect(await show(asGuest(placed))).toContain('guestAccount');
  // Awaited, as this button may appear later than the section that `show` has already found.
  await screen.findByTestId('btnAboutReferrals');
});

test('a guest’s order that needs a code asks for it; only the Broadleaf app offers an account before', async () => {
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  // No `guestToken` is passed, so the page shows the code section without storing the order for
  // the reminder.
  const sections = await show(asGuest({ ...placed, isOtpRequiredForOrder: true }));
  // Broadleaf expects [true, true] and Hybris [true, false]: there the account has to wait for the
  // code.
  expect([sections.includes('cashCode'), sections.includes('guestAccount')]).toEqual([true, !isHybris]);
});

test('only the engagement services are told who a guest is when the order is placed', async () => {
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  // Found in the text of a kit's calls, this number proves that the kit has heard of this very
  // order.
  const number = '81234567';
  await show(asGuest({ ...placed, code: number, orderNumber: number }));
  for (const kit of ['Engagement', 'MoEngage', 'TagManager', 'Branch']) {
    // The number is awaited first. Without that, the check below that an e-mail address is absent
    // would also hold for a kit that has not been called yet.
    await vi.waitFor(() => expect(JSON.stringify(getKitCalls(kit))).toContain(number), 5000);
    const knows = ['Engagement', 'MoEngage'].includes(kit);
    // The name of the kit is the message, so a failure tells which of the four knows too much or
    // too little.
    expect(JSON.stringify(getKitCalls(kit)).includes(shopper.email), kit).toBe(knows);
  }
  // With the country code, as two countries may have the same number.
  const phone_id = isHybris ? expect.stringMatching(/^9715\d{8}$/) : expect.stringMatching(/^965\d{8}$/);
  // The customer has to be identified with the full number: 971, a 5 and eight more digits for
  // Hybris, or 965 and eight digits for Broadleaf.
  const identifyCalls = getKitCalls('Engagement').filter(({ operation }) => operation === 'identifyCustomer');
  expect(identifyCalls.map(({ facts }) => facts[0])).toContainEqual(expect.objectContaining({ phone_id }));
  // The first fact is the name of the event and the second its attributes. If the event was never
  // sent, `purchase` is undefined and the match below fails.
  const purchase = getKitCalls('MoEngage').find(({ facts }) => facts[0] === 'EVENT_PURCHASE');
  expect(purchase?.facts[1]).toMatchObject({
    'Phone Number': phone_id,
    'First Name': expect.stringMatching(/./),
  });
  // A call that a kit refused would still be among the recorded calls, so this is checked
  // separately.
  expect(refusedByKits()).toEqual([]);
});

test('a purchase is reported with the tax that it includes', async () => {
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  await show({ ...placed, code: '81234568', orderNumber: '81234568' });
  const [{ tax, revenue }] = await waitForSales();
  // At 5 %, a price of 105 includes 5 of tax, and 5 / 105 is about 0.048. Two digits of precision
  // accept a difference below 0.005.
  expect(tax / revenue).toBeCloseTo(0.05 / 1.05, 2);
});

test('a purchase is reported with the codes that were sent, although its order names none', async () => {
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  // The page hands the raw JSON to `confirmationEvents.bought` beside the order, and this is where
  // the code is added.
  await show({ ...placed, code: '81234569', orderNumber: '81234569', appliedVouchers: ['WELCOME10'] });
  // Takes the latest sale, as the list may hold more than one.
  expect((await waitForSales()).at(-1)?.coupon).toContain('WELCOME10');
});

test('while a payment is being checked, no purchase is reported and no account offered', async () => {
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  // The JSON is that of a guest, yet `guestAccount` is missing from the exact list: the pending
  // payment decides.
  expect(await show(asGuest(placed), { isPendingPayment: true })).toEqual([
    'thankYou',
    'shipments',
    'orderSummary',
  ]);
  expect(screen.getByTestId('lblOrderState').textContent).toMatch(/don’t pay again/);
  // While `isPending` is true, the page skips `confirmationEvents.bought` altogether.
  expect(await waitForSales()).toEqual([]);
});

test('the engine hears of a purchase once it is paid, and only then, and recommends products', async () => {
  need('experiments', 'recommendations');
  const { fetch } = sandbox;
  // One entry for each request about the thank-you page, true if it also carried the purchase.
  const purchases: boolean[] = [];
  // Listens to the requests and passes them on unchanged.
  sandbox.fetch = async (request) => {
    // A body can be read only once, so a clone is read and the request itself stays usable for the
    // real `fetch`.
    const body = await request.clone().text();
    if (body.includes('THANK_YOU')) purchases.push(body.includes('context:Purchase'));
    return fetch(request);
  };
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  // First the payment is pending, then it is paid, then the same order is opened again. In the
  // first and third round `isNewPurchase` stays false, so the page asks for recommendations only.
  for (const isPendingPayment of [true, false, false]) {
    await show({ ...placed, code: '81234570', orderNumber: '81234570' }, { isPendingPayment });
    // The rail shows that the request has been answered. Unmounting earlier could end the round
    // before anything was recorded.
    await screen.findByTestId('rail_YOU_MAY_ALSO_LIKE');
    cleanup();
  }
  // The third round has a new store and a new page, so what prevents a second report must be
  // remembered outside both.
  expect(purchases).toEqual([false, true, false]);
});

test.runIf(isHybris)('an order of articles that an offer joins has recommendations, too', async () => {
  need('experiments', 'recommendations');
  const totalPrice = { value: 50, currencyIso: 'AED' };
  // One ordinary article and one from a promotion. The code of the product is the id of its first
  // colour, while the article's own id becomes `baseProduct`.
  const articles = [special.standard, special.promotion].map(({ id, colours: [{ id: code }] }) => ({
    quantity: 1,
    totalPrice,
    product: { code, baseProduct: id },
  }));
  // The articles sit one level deeper than usual lines: a single outer entry joins both and has a
  // total of its own.
  await show({ code: '81', entries: [{ entries: articles, totalPrice }] });
  await screen.findByTestId('rail_YOU_MAY_ALSO_LIKE');
});

/**
 * Written by `SignIn` while it renders, so that the test can read the parameters outside the
 * component.
 */
let signInParams: { params?: object } = {};
/**
 * Takes the place of the sign-in pages and keeps only what they were opened with.
 */
function SignIn() {
  signInParams = useTestParams();
  return null;
}

test('a guest who joins the loyalty programme for an order’s points opens a new account with its data', async () => {
  const { placed, order: placedOrder } = orders.find((one) => carriers(one).join() === 'courier')!;
  const order = { ...initialOrderState, placed: asGuest(placed) as never };
  await renderScreen(OrderConfirmationScreen, {
    store: startStore({ order } as never),
    others: { authStack: SignIn },
  });
  // The button belongs to a part that may load after the page, so it is awaited before the press.
  fireEvent.click(await screen.findByTestId('btn1TestId'));
  // Navigation and rendering take a moment, hence the wait. The pattern for the name accepts any
  // that isn't empty.
  await vi.waitFor(() =>
    expect(signInParams.params).toMatchObject({
      orderCode: placedOrder.number,
      emailId: placedOrder.email,
      fullName: expect.stringMatching(/./),
    }),
  );
});

// The columns are the title, the phone number in the address, whether the e-mail address has an
// account, the expected words, and whether the guest is invited. The third row has a member's
// number like the first, but the registered address alone changes both the words and the outcome.
test.runIf(!isHybris).each([
  ['who is a member', cast.kw.member.mobile.number, false, /earned you/, false],
  ['who is none', '51987654', false, /leave your points/, true],
  ['whose e-mail address has an account', cast.kw.member.mobile.number, true, /leave your points/, false],
])(
  'a guest %s is told so by the number of the order, and only invited to join as a non-member',
  async (_, phoneNumber, isRegisteredEmail, words, isInvited) => {
    // Built by hand, because the phone number in the shipping address is what tells a member from
    // others here.
    await show({
      code: '7',
      orderNumber: '7',
      loyaltyPoints: 50,
      internalAttributes: { isRegisteredEmail },
      fulfillmentGroups: [{ type: 'SHIP', address: { phoneNumber } }],
    });
    expect((await screen.findByTestId('lblTitleTxt')).textContent).toMatch(words);
    // Queried only after the title has appeared. Before that, a missing invitation would prove
    // nothing.
    const invitation = screen.queryByText(/this order earns you/);
    expect(invitation !== null).toBe(isInvited);
  },
);

test('the session recording, which only the Broadleaf app has, stops when the page is left', async () => {
  // A function, not a list, as the calls are counted both before and after the page is left.
  const stops = () => getKitCalls('ProductAnalytics').filter(({ operation }) => operation.startsWith('stop'));
  // Switches the module on regardless of the configuration; restored at the end, since the helper
  // is shared.
  const isOn = vi.spyOn(ConfigHelper, 'isPostHogModuleEnabled').mockReturnValue(true);
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  await show(placed);
  expect(stops()).toEqual([]);
  // Unmounting runs the clean-up of the page's focus effect, the same code as when the shopper
  // leaves.
  cleanup();
  const expected = isHybris ? [] : [{ operation: 'stopSessionRecording' }];
  await vi.waitFor(() => expect(stops()).toMatchObject(expected));
  expect(refusedByKits()).toEqual([]);
  isOn.mockRestore();
});

test('the balance of the wallet is loaded again when the page is left', async () => {
  const { email, password } = shoppers.fullWallet;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { store } = phone;
  // Counts as 0 until the balance has been loaded.
  const balance = () => OvantiPaySelector.getOvantiPayBalance(store.getState())?.walletBalance ?? 0;
  // The action reports its end through a callback, so the promise makes sure that the first
  // balance is in the store before it is noted.
  await new Promise((callback) => store.dispatch(OvantiPayActions.getOvantiPayBalance({ callback })));
  const previousBalance = balance();
  await renderScreen(OrderConfirmationScreen, { store });
  // Goes straight to the service, without an action, so the store has to load the balance again to
  // learn of the voucher.
  await WalletService.addVoucher('DCN1001');
  cleanup();
  // The voucher is worth 50. Leaving dispatches `loyaltyChanged`, and the new balance arrives some
  // time after that.
  await vi.waitFor(() => expect(balance()).toBe(previousBalance + 50));
});

const Stack = createNativeStackNavigator<{ basket: undefined; orderConfirmation: undefined }>();
/**
 * Has the confirmation as its only page, for tests that navigate to it from outside.
 */
const basketStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="orderConfirmation" component={OrderConfirmationScreen} />
  </Stack.Navigator>
);

test('guests are led back to their orders until the codes are entered, even after a failed read', async () => {
  const numbers = orders.slice(0, 2).map(({ order }) => order.number);
  // Not paid yet, so that they are not reported as purchases.
  const params = { guestToken: 'of the order', isPendingPayment: true };
  for (const { placed } of orders.slice(0, 2)) {
    // The token together with the required code makes the page store the order for the reminder.
    await show(asGuest({ ...placed, isOtpRequiredForOrder: true }), params);
    cleanup();
  }
  // The page doesn't wait for the storage, so the test does. The second number is there only once
  // both pages have done their part.
  await vi.waitFor(async () => expect(await rootSecrets.ordersAwaitingCode.read()).toContain(numbers[1]));
  const readEntry = vi.spyOn(CredentialStore, 'get').mockRejectedValue(new Error('The phone is locked'));
  // A locked store has to look like "nothing found" instead of throwing, and the failed read must
  // not cost the stored orders, which the loop below still needs.
  expect(await ordersAwaitingCode.findFirst()).toBeUndefined();
  readEntry.mockRestore();
  // The reminder leads to the order stored first. Only when that is removed does the second one
  // get its turn.
  for (const number of numbers) {
    await renderScreen(OrderCodeReminder, { others: { basketStack } });
    fireEvent.click(await screen.findByTestId('btnEnterOrderCode'));
    await screen.findByTestId('cashCode');
    expect(screen.getByTestId('lblOrderNumber').textContent).toContain(number);
    cleanup();
    // Does what `CashCode` does once a code has been accepted.
    await ordersAwaitingCode.remove(number);
  }
  expect(await ordersAwaitingCode.findFirst()).toBeUndefined();
  // Coming back to an order must not count as buying it.
  expect(await waitForSales()).toEqual([]);
});

const Tabs = createBottomTabNavigator();
const Page = () => <Text>Page</Text>;
/**
 * The basket comes first, so it lies at the bottom of the stack, where `popToTop` leads.
 */
const Basket = () => (
  <Stack.Navigator>
    <Stack.Screen name="basket" component={Page} />
    <Stack.Screen name="orderConfirmation" component={OrderConfirmationScreen} />
  </Stack.Navigator>
);
/**
 * The home tab is the first and therefore open at the start. The test ids let a test press the
 * real tab buttons, which emit `tabPress`.
 */
const Shop = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="homeStack" component={Page} options={{ tabBarButtonTestID: 'tabHome' }} />
    <Tabs.Screen name="basketStack" component={Basket} options={{ tabBarButtonTestID: 'tabBasket' }} />
  </Tabs.Navigator>
);

test('who has left by another tab comes back to the next basket', async () => {
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  const order = { ...initialOrderState, placed: placed as never };
  await renderScreen(Shop, { store: startStore({ order } as never) });
  // `initial: false` puts the basket beneath the confirmation. Otherwise the confirmation would be
  // the bottom page itself and `popToTop` would have nowhere to go.
  act(() =>
    NavigationService.navigationToScreen('basketStack', { screen: 'orderConfirmation', initial: false }),
  );
  await screen.findByTestId('thankYou');
  // The first press leaves the page mounted in its tab. The second triggers the listener that the
  // page has added to the tab navigator, which takes it off the stack.
  for (const tab of ['tabHome', 'tabBasket'])
    await act(async () => void fireEvent.click(screen.getByTestId(tab)));
  expect(screen.queryByTestId('thankYou')).toBeNull();
});

test('the confirmation of another order replaces the shown one', async () => {
  const request = { guid: '', total: 0, paymentMode: '' };
  // Starts on an empty page, so the confirmation can only come from the outcome.
  await renderScreen(() => null, { others: { basketStack } });
  // In the second round a confirmation is already open. It keeps its first order in state, so only
  // the new `cartId` in its key makes it show the other number.
  for (const { placed, order } of orders.slice(0, 2)) {
    await act(() =>
      showOutcomeAndUpdateCart(
        { ...request, cartId: order.number },
        { kind: 'placed', order: placed as never },
      ),
    );
    expect(screen.getByTestId('lblOrderNumber').textContent).toContain(order.number);
  }
  // A pending outcome brings no order, so the number of the previous one has to disappear.
  await act(() => showOutcomeAndUpdateCart({ ...request, cartId: 'unknown' }, { kind: 'pending' }));
  expect(screen.queryByTestId('lblOrderNumber')).toBeNull();
});

test('the page soon says when each parcel arrives, and asks for no code that the order doesn’t need', async () => {
  const request = await cashOrder();
  await renderScreen(() => null, { store: phone.store, others: { basketStack } });
  const field = '"isOtpRequiredForOrder":';
  // Turns `"isOtpRequiredForOrder":true` into `"isOtpRequiredForOrder":false,"former":true`. The
  // JSON stays valid whatever the value was, as that moves to a key of its own.
  reword(field, `${field}false,"former":`);
  await act(() => sentOrders.send(request, {}));
  // The day of arrival comes with the details of the order, so once it is shown, the missing code
  // section below is a result and not just a matter of time.
  await screen.findByText(/^Arriving on/);
  expect(screen.getByText(/^Booked for/)).toBeTruthy();
  expect(screen.queryByTestId('cashCode')).toBeNull();
});

// With no order in the store, the parameters alone choose the words. A guest who pays in cash is
// asked to call, and the pattern requires a digit, so the text has to contain a number.
test.each([
  ['is being paid', { isPendingPayment: true }, /still being checked/],
  ['will be paid at the door, and is still unread,', { isPendingPayment: true, isCash: true }, /is placed/],
  ['has to be confirmed', { guestToken: 'of the order', isCash: true }, /call us on .*\d.* to confirm/],
  ['is placed, if a guest has paid it', { guestToken: 'of the order' }, /^Your order is placed.$/],
])('an order whose details are not known yet has a page that says that it %s', async (_, params, words) => {
  expect(await show(null, params)).toEqual(['thankYou']);
  expect(screen.getByTestId('lblOrderState').textContent).toMatch(words);
});

test.runIf(isHybris)('an order sent from another country says so beside its points', async () => {
  // Not each kind of order has this field, so its presence is checked before its value.
  const isFromAbroad = ({ placed }: PastOrder) =>
    'isCrossBorderTransaction' in placed && placed.isCrossBorderTransaction;
  // One order from abroad and one that isn't, so that a text shown for both, or for neither, would
  // fail.
  for (const one of [orders.find(isFromAbroad)!, orders.find((other) => !isFromAbroad(other))!]) {
    await show(one.placed);
    const widget = await screen.findByTestId('viewContainer');
    expect(/another country/.test(widget.textContent!)).toBe(isFromAbroad(one));
    cleanup();
  }
});

test('an order to be collected says where, how to get there, and that it needs assembly', async () => {
  const number = orderToCollect(shopper.email);
  // Read again, because `orders` was filled before the order to be collected was asked for.
  const orderToPickUp = (await pastOrders(shopper.email)).find(({ order }) => order.number === number)!;
  const sections = await show(orderToPickUp.placed, { isSelfAssembly: true });
  expect(sections).toEqual(['thankYou', 'pickUp', 'shipments', 'orderSummary']);
  expect(screen.getByText(/need assembly/)).toBeTruthy();
  expect(screen.getByTestId('btnDirections')).toBeTruthy();
  expect(screen.getByTestId('shipment-collected')).toBeTruthy();
});

// The last row is a next-day order placed two days ago. "Tomorrow" would be wrong by then, so the
// text names no day.
test.runIf(isHybris).each([
  ['samedayDeliveryOrder', 0, /arrives today/],
  ['isNextDay', 0, /arrives tomorrow/],
  ['isNextDay', 2, /once you have entered the code/],
])(
  'an order with "%s" that still needs its code says when it arrives, %i days after it was placed',
  async (speed, days, words) => {
    const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
    // For 2 days this is 172,800,000 ms before now; for 0 it is the present moment.
    const created = new Date(Date.now() - days * 24 * 3_600_000).toISOString();
    await show({ ...placed, created, [speed]: true, isOtpRequiredForOrder: true });
    await screen.findByText(words);
  },
);

test('a section that fails does not affect the others', async () => {
  // React logs errors thrown while rendering, which would clutter the output of a test that causes
  // them on purpose.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const rows = confirmationSections as unknown as { Section: unknown; isDue?: unknown }[];
  // Picks the second and fourth section by position, so this line has to change whenever the
  // sequence of `confirmationSections` does.
  const [, code, , shipments] = rows;
  // A copy, since the row itself is changed below.
  const originalShipments = { ...shipments };
  const isDue = code.isDue;
  // One section fails while it is drawn, the other while it is decided whether it is due; both
  // kinds have to stay contained.
  shipments.Section = () => {
    throw new Error('broken');
  };
  code.isDue = () => {
    throw new Error('broken too');
  };
  const { placed } = orders.find((one) => carriers(one).join() === 'courier')!;
  expect(await show(placed)).toEqual(['thankYou', 'orderSummary']);
  // The rows belong to the module and are shared with the page, so they are put back for whatever
  // runs next.
  Object.assign(shipments, originalShipments);
  code.isDue = isDue;
});
