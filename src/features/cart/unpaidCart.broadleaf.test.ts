import { expect, onTestFinished, test, vi } from 'vitest';
import { rootGates } from '@/features/basket/checkout/rootSteps';
import { wayCodes } from '@/features/orders/waysToPay';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { AuthService } from '@/features/session/services/AuthService';
import { answerOn, chargedNow, guestOrder, leaveUnpaid, ordersNow, pageOrder } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { reword } from '@/testing/sandbox';
import { CartService } from './services/CartService';

const who = { member: pageOrder, guest: () => guestOrder(false) };
const presses = {
  'Pay now': CheckoutService.reloadAndRepriceCart,
  'another way to pay': () => CheckoutService.sendWayAndReprice({ wayCode: wayCodes.COD }, () => true, true),
  Checkout: rootGates.reopenUnpaidBasket,
};

test.each([
  ['member', 'was left', 'Pay now'],
  ['guest', 'was left', 'Pay now'],
  ['member', 'was left', 'another way to pay'],
  ['member', 'was closed with the app', 'Checkout'],
  ['guest', 'was closed with the app', 'Checkout'],
] as const)(
  'the payment of a %s whose bank’s page %s goes on until the press of “%s”',
  async (shopper, end, button) => {
    phone.switchTo('secondForms', 'on');
    const request = await who[shopper]();
    await phone.read();
    await leaveUnpaid(request);
    // A member's cart looks open for some seconds.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 10_000 });
    onTestFinished(() => void vi.useRealTimers());
    if (end === 'was left') {
      await CheckoutService.reopenCart({ wayCode: wayCodes.CREDIT_CARD });
      await CheckoutService.loadAndRepriceCheckout();
      await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.COD }, () => true);
    } else {
      phone.restart();
      await AuthService.restore();
      expect((await CartService.mergeOrOpen('FULL')).entries).not.toEqual([]);
    }
    expect(ordersNow()).toMatchObject([{ payments: [{ state: 'on hold' }] }]);
    await presses[button]();
    expect(ordersNow()).toMatchObject([{ payments: [] }]);
  },
);

test('“Pay now” also takes back a cart that says that it awaits the payment', async () => {
  phone.switchTo('secondForms', 'on');
  reword('"ORDERED"', '"AWAITING_PAYMENT_RESULT"');
  await leaveUnpaid(await pageOrder());
  await presses['Pay now']();
  expect(ordersNow()).toMatchObject([{ payments: [] }]);
});

test.each(Object.entries(presses))(
  '“%s” goes on with the goods of an unpaid order that has ended, in their new cart and with their delivery',
  async (_, press) => {
    phone.switchTo('secondForms', 'on');
    const request = await pageOrder();
    const page = await leaveUnpaid(request);
    await CheckoutService.loadAndRepriceCheckout();
    await answerOn(page, 'refuse');
    await press();
    expect(phone.basket().code).not.toBe(request.cartId);
    expect(CheckoutService.read(phone.store.getState())).toMatchObject({
      orderValue: request.total,
      isPlaceMissing: false,
    });
  },
);

test('the wallet pays again in the new cart, but only once the payment has ended', async () => {
  phone.switchTo('secondForms', 'on');
  const request = await pageOrder();
  await CheckoutService.setWalletUsed(true);
  const { total, wallet } = CheckoutService.read(phone.store.getState())!;
  const page = await leaveUnpaid({ ...request, total });
  await CheckoutService.loadAndRepriceCheckout();
  expect(chargedNow()).toBe(total);
  await answerOn(page, 'refuse');
  await CheckoutService.reloadAndRepriceCart();
  await CheckoutService.loadAndRepriceCheckout();
  const checkout = CheckoutService.read(phone.store.getState());
  expect(checkout).toMatchObject({ total, wallet: { used: wallet!.used } });
});
