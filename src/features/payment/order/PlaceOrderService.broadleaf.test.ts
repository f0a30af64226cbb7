import { expect, onTestFinished, test, vi } from 'vitest';
import { wayCodes } from '@/features/orders/waysToPay';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { AuthService } from '@/features/session/services/AuthService';
import { pause } from '@/platform/pause';
import { cashOrder, guestOrder, ordersNow, pageOrder } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { recordTraffic } from '@/testing/traffic';
import { PlaceOrderService } from './PlaceOrderService';

vi.mock('@/platform/pause', () => ({ pause: vi.fn(() => Promise.resolve()) }));

test('a cart with an unknown status has been ordered if its order exists', async () => {
  const request = await cashOrder();
  const end = reword('"status":"IN_PROCESS"', '"status":"IN_PROCESS","orderNumber":"1"');
  expect((await PlaceOrderService.readSentCart(request, false)).state).toBe('open');
  end();
  await PlaceOrderService.place(request, {});
  // The order service needs a moment until it can read the order.
  expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({ state: 'unreadable' });
  expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({
    state: 'ordered',
    order: { orderNumber: ordersNow()[0].number },
  });
});

test.each([
  ['is found', '', 'ordered'],
  ['is paid at the door', 'AWAITING_PAYMENT', 'ordered'],
  ['was never paid', 'PAYMENT_FAILED', 'open'],
])('the order of a cart %s, also when the cart is gone', async (_, status, state) => {
  const request = await cashOrder();
  await PlaceOrderService.place(request, {});
  reword('"submitDate"', `"status":"${status}","submitDate"`);
  expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({ state: 'unreadable' });
  expect((await PlaceOrderService.readSentCart(request, false)).state).toBe(state);
  answerWith(`/cart/${request.cartId}`, { errors: [{ type: 'CartError' }] }, 400);
  const order = { orderNumber: ordersNow()[0].number };
  await vi.waitFor(async () =>
    expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({ state, order }),
  );
});

test('a refusal is no failed payment if the cart is ordered already, or a bank is checking its payment', async () => {
  const request = await cashOrder();
  const placeRefused = (answer: object = { type: 'CART_NOT_OPEN', title: 'The cart has been submitted' }) => {
    answerWith('/cash-order', answer, 409);
    return PlaceOrderService.place(request, {});
  };
  expect((await placeRefused()).kind).toBe('refused');
  // A phone may repeat the request on a bad line, while the first one is still being worked on.
  for (const status of ['AWAITING_PAYMENT_RESULT', 'SUBMISSION_IN_PROGRESS']) {
    const endStatus = reword('"IN_PROCESS"', `"${status}"`);
    expect((await placeRefused()).kind).toBe('stopped');
    endStatus();
  }
  const cart = phone.storedCart(shoppers.kuwaiti.email);
  cart.order = 'of another phone';
  expect((await placeRefused()).kind).toBe('stopped');
  expect((await placeRefused({ success: false, failureType: 'STALE_CART_ERROR' })).kind).toBe('stopped');
  // Some shops close the cart for its payment, and open it again only a while after that has failed.
  expect((await placeRefused({ success: false, failureType: 'DECLINED' })).kind).toBe('refused');
  vi.mocked(pause).mockImplementation(async (milliseconds) => {
    if (milliseconds > 0) cart.order = undefined;
  });
  expect((await placeRefused({ success: false })).kind).toBe('refused');
  cart.order = 'awaits its payment';
  expect((await placeRefused({ message: 'Declined' })).kind).toBe('stopped');
  expect(cart.order, 'the cart is open again by then').toBeUndefined();
});

test('an order passes on no security code and no more of a new card than its gateway has signed', async () => {
  const request = await pageOrder();
  const traffic = recordTraffic();
  const gatewayRecord = { token_name: 'T1', signature: 'S1', card_security_code: '737', owner: 'x' };
  await PlaceOrderService.place(request, { cvv: '737' });
  await PlaceOrderService.place({ ...request, paymentMode: wayCodes.CREDIT_CARD }, { gatewayRecord });
  const fields = traffic
    .filter((exchange) => exchange.request.includes('parseSubcriptionResponse'))
    .map((exchange) => [...new URL(exchange.request.split(' ')[1]).searchParams.keys()].sort());
  expect(fields).toEqual([
    ['language', 'merchant_extra2', 'merchant_extra3', 'paymentMode'],
    ['signature', 'token_name'],
  ]);
});

test.each([
  ['and has time to enter its code', 'none', 'OTP_SENT'],
  ['even if its cart gets no new token', 'lost', 'call us'],
] as const)('a guest whose cart is half an hour old can order, %s', async (_, failure, result) => {
  const passMinutes = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const request = await guestOrder(true);
  passMinutes(29);
  sandbox.shared.faults.push({ path: 'guest-token', times: 1, delay: 0, failure });
  await PlaceOrderService.place(request, {});
  passMinutes(5);
  const guestToken = await PlaceOrderService.getGuestToken(request.cartId);
  const order = { orderId: ordersNow()[0].number, guestToken };
  const sending = AuthService.sendCode({ mobileNumber: '', purpose: OtpOriginSource.OTHER, order });
  expect(await sending.then(({ status }) => status, String)).toContain(result);
});

test('a guest whose phone’s clock is ahead gets the number of a cash order, and is asked for its code', async () => {
  const request = await guestOrder(true);
  reword('"expirationTime":"20', '"expirationTime":"19');
  await PlaceOrderService.place(request, {});
  const { order } = await PlaceOrderService.readSentCart(request, true);
  expect(order).toMatchObject({ orderNumber: ordersNow()[0].number, isOtpRequiredForOrder: true });
});
