import { beforeEach, expect, test } from 'vitest';
import { cartCodes } from '@/features/cart/codes/cartCodes';
import { getRowsWithPayments } from '@/features/cart/models/getRowsWithPayments';
import { CartService } from '@/features/cart/services/CartService';
import { wayCodes } from '@/features/orders/waysToPay';
import { charity } from '@/features/payment/charity/charity';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { giftCardsOf, sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';

const { dropShipSecondVendor, largeItem, promotion, standard } = special;
const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;
const { country } = shopper;

const checkout = () => CheckoutService.read(phone.store.getState())!;
/** Removes the furniture first: with it, the basket is too expensive for cash. */
async function payInCash() {
  await CartService.remove([phone.lineOf(largeItem)]);
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.COD }, () => true);
  expect(checkout().wayCode).toBe(wayCodes.COD);
}
/** Leaves only goods that vendors send. */
async function keepOnlyVendors() {
  await phone.settled(phone.add(phone.skuOf(dropShipSecondVendor)));
  const { entries } = phone.basket();
  await CartService.remove(entries.filter((line) => line !== phone.lineOf(dropShipSecondVendor)));
  expect(phone.pieces()).toEqual([[dropShipSecondVendor.name.en, 1]]);
}
const storeVouchers: [string, ...(() => Promise<unknown>)[]] = [
  'with vouchers from a store',
  () => cartCodes.addCode('KIOSK15'),
  () => cartCodes.addCode('CREDIT3'),
];
const addGiftCard = () => {
  const { number, pin } = giftCardsOf(country)[0];
  return CheckoutService.addGiftCard(number, pin);
};

beforeEach(async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
});

/** Steps taken before the basket is shown, some of them on the payment page. */
test.each<[string, ...steps: (() => Promise<unknown>)[]]>([
  ['without codes or credit'],
  ['with codes', () => cartCodes.addCode('WELCOME10'), () => cartCodes.addCode('FREESHIP')],
  ['with free delivery of furniture', () => cartCodes.addCode('FREEFURNITURE')],
  ['with credit', () => CheckoutService.setWalletUsed(true)],
  ['with points', () => CheckoutService.payWithPoints(100)],
  ['with a gift card', addGiftCard],
  [
    'with a code, points, a gift card and credit',
    () => cartCodes.addCode('ZENTO5'),
    () => CheckoutService.payWithPoints(13),
    addGiftCard,
    () => CheckoutService.setWalletUsed(true),
  ],
  ['to be paid in cash', payInCash],
  ['priced for a card', () => CheckoutService.priceForCard('555555')],
  // Only Broadleaf has vouchers from stores.
  ...(isHybris ? [] : [storeVouchers]),
  ['with vendors’ goods only', keepOnlyVendors],
  ['with a donation', async () => charity?.setDonation(await charity.loadPartner(), 5)],
])('the summary rows of a basket %s add up to the back end’s total', async (_, ...steps) => {
  const codes = [phone.skuOf(promotion, 0, 1), phone.skuOf(standard), phone.skuOf(largeItem)];
  for (const code of codes) await phone.settled(phone.add(code, { quantity: 2 }));
  await phone.settled(phone.add(phone.skuOf(promotion, 1, 1), { quantity: 2 }));
  await sendCartHome(shopper.email);
  await CheckoutService.loadAndRepriceCheckout();
  for (const step of steps) await step();
  await phone.read();
  const { totalPrice } = phone.basket();
  const rows = getRowsWithPayments(phone.basket());
  expect(rows.reduce((sum, { amount = 0 }) => sum + amount, 0)).toBeCloseTo(totalPrice.value, 3);
});
