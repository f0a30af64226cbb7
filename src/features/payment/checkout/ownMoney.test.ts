import { beforeEach, expect, test } from 'vitest';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { wayOf } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { chargedNow, giftCardsOf, giveTo, ledgerOf, sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { reword } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { PlaceOrderService } from '../order/PlaceOrderService';
import type { Checkout } from './Checkout';
import { CheckoutService } from './CheckoutService';

/** A shopper with points and a wallet. */
const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;

const now = (): Checkout => CheckoutService.read(StoreProviderService.getStore().getState())!;
const pointsLeft = () => ledgerOf(shopper.email, 'points');
const money = () => ledgerOf(shopper.email, 'refunds', 'promotional', 'credit');

beforeEach(async () => {
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
  await sendCartHome(shopper.email);
  await CheckoutService.loadAndRepriceCheckout();
});

test.each([
  { points: 1, wallet: false },
  { points: 7, wallet: false },
  { points: 13, wallet: true },
  { points: 101, wallet: false },
  { points: Infinity, wallet: false },
  { points: 0, wallet: true },
])('the order costs what the payment step shows: $points points, wallet $wallet', async (ownMoney) => {
  const points = Math.min(ownMoney.points, now().points?.maximum ?? 0);
  const before = { points: pointsLeft(), money: money() };
  // Two presses spend no more than one.
  if (points > 0)
    await Promise.all([CheckoutService.payWithPoints(points), CheckoutService.payWithPoints(points)]);
  if (ownMoney.wallet)
    await Promise.all([CheckoutService.setWalletUsed(true), CheckoutService.setWalletUsed(true)]);
  await CheckoutService.loadAndRepriceCheckout();
  const { total, ids, cards, wallet, points: used } = now();
  expect([pointsLeft(), money()]).toEqual([before.points, before.money]);
  expect(used?.used ?? 0).toBeCloseTo(points * (used?.pointValue ?? 0), 1);

  const card = total > 0 ? cards.find(({ isExpired }) => !isExpired) : undefined;
  const covering = isHybris ? 'ZERO_COST' : 'STORE_CREDIT';
  const order = {
    ...ids,
    total,
    paymentMode: card ? 'CREDIT_CARD' : covering,
    subscribeNewsLetter: false,
    appliedVouchers: [],
  };
  if (card) await CheckoutService.sendWayAndReprice({ wayCode: 'CREDIT_CARD', card }, () => true);
  const press = () => PlaceOrderService.place(order, card ? { cvv: '120', card } : {});
  expect((await Promise.all([press(), press()])).map(({ kind }) => kind)).toContain('placed');
  expect(before.points - pointsLeft()).toBe(points);
  expect(before.money - money()).toBeCloseTo(wallet?.used ?? 0, 3);
  expect(chargedNow()).toBeCloseTo(total, 3);
});

const NAME = isHybris ? '"isWalletRedeemEligible":' : '"paymentMethodType":"STORE_CREDIT","active":';

test.each([
  ['is', 'says so', NAME, true],
  ['is', 'says nothing about it', '"other":', true],
  ['isn’t', 'says that it can’t be used', `${NAME}false,"other":`, false],
  ['isn’t', 'says in a text that it can’t be used', `${NAME}"false","other":`, false],
])('the wallet %s offered when the service %s', async (_is, _says, field, isOffered) => {
  reword(NAME, field);
  await sendCartHome(shopper.email);
  await CheckoutService.loadAndRepriceCheckout();
  expect(now().wallet !== undefined).toBe(isOffered);
});

test('a wallet that pays can be taken back when the service offers it no longer', async () => {
  await CheckoutService.setWalletUsed(true);
  const { used } = now().wallet!;
  expect(used).toBeGreaterThan(0);
  if (isHybris) reword('"availableWalletFundAmount":', '"other":');
  else reword(NAME, `${NAME}false,"other":`);
  await CheckoutService.loadAndRepriceCheckout();
  expect(now().wallet).toMatchObject({ used });
});

test('providers of instalments are offered only while the wallet leaves enough to split', async () => {
  // Then only the limits tell.
  if (!isHybris) reword('"eligible":', '"other":');
  const countProviders = () =>
    now().ways.filter(({ code, enabled }) => enabled && wayOf(code)?.kind === 'instalments').length;
  expect(countProviders()).toBeGreaterThan(0);
  giveTo(shopper.email, 'refunds', now().total - money() - 1);
  await CheckoutService.setWalletUsed(true);
  expect([now().total, countProviders()]).toEqual([1, 0]);
});

test('two gift cards have one row, as on the confirmation', async () => {
  const { rows } = now();
  for (const { number, pin } of giftCardsOf(shopper.country).slice(0, 2))
    await CheckoutService.addGiftCard(number, pin);
  expect(getTendersAndCodes(now().cart)).toHaveLength(2);
  const added = now().rows.filter(({ title }) => !rows.some((row) => row.title === title));
  expect(added.map(({ title }) => title)).toEqual(['Gift card']);
});
