import { expect, test } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { cartCodes } from '@/features/cart/codes/cartCodes';
import { getEnteredCodes } from '@/features/cart/codes/getEnteredCodes';
import { withCodeReports } from '@/features/cart/codes/withCodeReports';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { special } from '@/testing/catalogue';
import { sendCartHome } from '@/testing/checkout';
import { waitForKitEvents } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { cast, shoppers } from '@/testing/shoppers';
import type { BroadleafCart } from './BroadleafCart';
import { convertBLCartToCart } from './convertBLCartToCart';

const { email, password, country } = shoppers.kuwaiti;

test('a refused code shows its reason, which for free delivery depends on where the code is entered', async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  await expect(cartCodes.addCode('NOSUCHCODE')).rejects.toThrow(/code is invalid/);
  const refusal = { title: 'cart.addCode.freeDeliveryNotApplied' };
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    const isCode = request.method !== 'GET' && /offer/i.test(request.url);
    return isCode ? Response.json(refusal, { status: 400 }) : sandbox.fetch(request);
  });
  await expect(cartCodes.addCode('FREESHIP')).rejects.toThrow(/enter it when you pay/);
  await expect(CheckoutService.addCode('FREESHIP')).rejects.toThrow(/does not cover the delivery/);
});

test('credit and vouchers are listed, and removing them restores the total', async () => {
  const { email: member, password: secret, country: home } = cast.kw.unlinked;
  await LocaleService.setLocale({ country: home });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(member, secret));
  await phone.settled(phone.add(phone.skuOf(special.thousands)));
  await sendCartHome(member);
  await CheckoutService.loadAndRepriceCheckout();
  const { value: whole } = phone.basket().totalPrice;
  await CheckoutService.setWalletUsed(true);
  for (const code of ['KIOSK15', 'CREDIT3']) await cartCodes.addCode(code);
  await expect(cartCodes.addCode('CREDITGONE')).rejects.toThrow();

  const enteredCodes = () => getEnteredCodes(phone.basket(), true);
  expect(enteredCodes().map(({ kind }) => kind)).toEqual(['credit', 'creditVoucher', 'voucher']);
  for (const { id = '' } of enteredCodes()) await cartCodes.removeCode(id);
  expect(enteredCodes()).toEqual([]);
  expect(phone.basket().totalPrice.value).toBe(whole);
});

test('each code is listed once, also one that takes nothing off, so that it can be removed', async () => {
  const adjustment = (amount: number) => ({ amount: { amount, currency: 'KWD' }, codeUsed: 'SPRING' });
  const cart = convertBLCartToCart({
    id: 'c1',
    version: 1,
    offerCodes: ['SPRING', 'KIDSROOM', 'CREDIT3'],
    dcnVoucherList: [{ voucherCode: 'CREDIT3', amountUsed: { amount: 3 } }],
    adjustments: [adjustment(3)],
    fulfillmentGroups: [{ type: 'SHIP', adjustments: [adjustment(2)] }],
  } as BroadleafCart);
  expect(getEnteredCodes(cart, true).map(({ id, amount }) => [id, amount])).toEqual([
    ['CREDIT3', 3],
    ['SPRING', 5],
    ['KIDSROOM', 0],
  ]);
});

test('analytics never gets a code that is worth money, nor a gift card’s number typed as a code', async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await phone.read();
  const codes = withCodeReports(cartCodes, 'basket');
  for (const code of ['WELCOME10', 'credit3']) await codes.addCode(code);
  await codes.removeCode('CREDIT3');
  await expect(codes.addCode('6299480012345678')).rejects.toThrow();
  const events = JSON.stringify([
    await waitForKitEvents('TagManager'),
    await waitForKitEvents('GoogleAnalytics'),
  ]);
  expect(events).toContain('WELCOME10');
  expect(events).not.toMatch(/CREDIT3|62994/i);
});
