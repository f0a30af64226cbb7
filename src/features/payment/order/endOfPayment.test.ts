import { expect, test } from 'vitest';
import type { SentOrder } from '@/features/cart/services/ordersAwaitingOutcome';
import { wayCodes } from '@/features/orders/waysToPay';
import { isHybris } from '@/root';
import { type CartState, decideEnding, type Stage } from './endOfPayment';

const MINUTE = 60_000;

const request = { cartId: '1', guid: '1', total: 1, paymentMode: wayCodes.CREDIT_CARD };

const sent = (stage: Stage, age: number, more: Partial<SentOrder> = {}): SentOrder => ({
  request,
  shopper: '',
  country: 'ae',
  sentAt: 0,
  revision: 0,
  stage,
  stageAt: Date.now() - age,
  followedUntil: 0,
  ...more,
});

test.each<[string, SentOrder, CartState, string | undefined]>([
  ['an open cart while the response may still come', sent('unanswered', MINUTE), 'open', undefined],
  ['an open cart two minutes later', sent('unanswered', 2 * MINUTE), 'open', 'open'],
  [
    'an open cart after the bank’s page was left: the shop may hear late that it is paid',
    sent('stopped', MINUTE, { cartAtBank: 'open' }),
    'open',
    'unconfirmed',
  ],
  ['an ordered cart whose response was lost', sent('unanswered', 0), 'ordered', 'placed'],
  ['an order without a response that may await its payment', sent('unanswered', 0), 'listed', 'pending'],
  [
    'the same when it is paid at the door',
    sent('unanswered', 0, { request: { ...request, paymentMode: wayCodes.COD } }),
    'listed',
    'placed',
  ],
  [
    'the same when nothing was left to pay',
    sent('unanswered', 0, { request: { ...request, total: 0 } }),
    'listed',
    'placed',
  ],
  [
    'the same when a card pays month by month, which doesn’t always need a page',
    sent('unanswered', 0, { request: { ...request, paymentMode: wayCodes.EMI } }),
    'listed',
    'pending',
  ],
  [
    'the same when the page that takes the payment never opened',
    sent('unanswered', 2 * MINUTE, { request: { ...request, paymentMode: wayCodes.TABBY } }),
    'used',
    'unconfirmed',
  ],
  [
    'an order that looks placed, although the page that takes the payment never opened',
    sent('unanswered', 2 * MINUTE, { request: { ...request, paymentMode: wayCodes.TABBY } }),
    'ordered',
    'unconfirmed',
  ],
  [
    'an order that awaits its payment by card, whose bank’s page never opened',
    sent('unanswered', 2 * MINUTE),
    'awaitsPayment',
    'unconfirmed',
  ],
  [
    'the same when the shop has said that the payment is being checked',
    sent('unanswered', 2 * MINUTE, { request: { ...request, orderCode: '7' } }),
    'awaitsPayment',
    'pending',
  ],
  [
    'an accepted cash order once it is listed, although a bank was asked at an earlier try',
    sent('accepted', 0, { request: { ...request, paymentMode: wayCodes.COD }, cartAtBank: 'listed' }),
    'listed',
    'placed',
  ],
  ['an unread cart, however late', sent('unanswered', 60 * MINUTE), 'unread', undefined],
  [
    'an order that is being made, after the page was closed',
    sent('stopped', MINUTE),
    'submitting',
    undefined,
  ],
  ['an open cart whose payment was authorized', sent('authorized', 0), 'open', 'expected'],
  [
    'the same when the shopper has seen that',
    sent('authorized', 0, { shownEnding: 'expected' }),
    'open',
    undefined,
  ],
  ['its order, when that comes', sent('authorized', 0, { shownEnding: 'expected' }), 'ordered', 'placed'],
  [
    'the same after ten minutes: the goods may have sold out',
    sent('authorized', 10 * MINUTE, { shownEnding: 'expected' }),
    'open',
    'unconfirmed',
  ],
  [
    'an order that has been in the making for ten minutes: its cart won’t come back',
    sent('authorized', 10 * MINUTE, { shownEnding: 'expected' }),
    'submitting',
    'pending',
  ],
  [
    'a cart that is open again after its payment seemed to be checked, though nobody has found the order',
    sent('unanswered', 2 * MINUTE, { shownEnding: 'pending' }),
    'open',
    isHybris ? 'open' : undefined,
  ],
  [
    'the same when the order was known: its shopper may have cancelled it',
    sent('unanswered', 2 * MINUTE, { shownEnding: 'pending', request: { ...request, orderCode: '7' } }),
    'open',
    undefined,
  ],
  [
    'an order after “no order yet” was shown',
    sent('unanswered', 0, { shownEnding: 'open' }),
    'ordered',
    'placed',
  ],
  [
    'an order that is no longer unpaid after the bank’s page was left',
    sent('stopped', 0, { cartAtBank: 'awaitsPayment', shownEnding: 'open' }),
    'listed',
    'placed',
  ],
  [
    'a cart that has gone instead, as after a refusal',
    sent('stopped', MINUTE, { cartAtBank: 'awaitsPayment' }),
    'used',
    'unconfirmed',
  ],
  [
    'an order that was there before the bank’s page opened',
    sent('stopped', MINUTE, { cartAtBank: 'listed' }),
    'listed',
    'unconfirmed',
  ],
  [
    'the same order when its goods are sent',
    sent('stopped', MINUTE, { cartAtBank: 'listed', shownEnding: 'open' }),
    'underway',
    'placed',
  ],
  [
    'goods that are sent, although the cart was never read at the bank',
    sent('stopped', MINUTE, { cartAtBank: 'unread', shownEnding: 'open' }),
    'underway',
    'placed',
  ],
])('what follows from %s', (_, order, state, ending) => {
  expect(decideEnding(order, { state })).toBe(ending);
});

test('an order that can’t be loaded yet is shown without its number only when its time is over', () => {
  const decide = (age: number) =>
    decideEnding(sent('unanswered', age), { state: 'ordered', isOrderLate: true });
  expect([decide(MINUTE), decide(2 * MINUTE)]).toEqual([undefined, 'placed']);
});

test('after a failure, an order that exists has two minutes to load, as it may not be paid', () => {
  const decide = (age: number) => decideEnding(sent('stopped', age), { state: 'ordered', isOrderLate: true });
  expect([decide(MINUTE), decide(2 * MINUTE)]).toEqual([undefined, 'placed']);
});

test('an ordered cart proves no payment if the page that takes it never opened, and its order can’t be read yet', () => {
  const order = sent('unanswered', 2 * MINUTE, { request: { ...request, paymentMode: wayCodes.TABBY } });
  expect(decideEnding(order, { state: 'ordered', isOrderLate: true })).toBe('unconfirmed');
});

test('nor does it if the order awaited its payment when that page opened', () => {
  const order = sent('stopped', MINUTE, { cartAtBank: 'awaitsPayment' });
  expect(decideEnding(order, { state: 'ordered', isOrderLate: true })).toBe('unconfirmed');
});

test('a cart that has gone at the bank was ordered, unless no order shows within ten minutes: a merge removes carts, too', () => {
  const decide = (age: number, shownEnding?: 'expected') =>
    decideEnding(sent('stopped', age, { cartAtBank: 'open', shownEnding }), {
      state: 'used',
      isOrderLate: true,
    });
  expect([decide(0), decide(9 * MINUTE, 'expected'), decide(10 * MINUTE, 'expected')]).toEqual([
    'expected',
    undefined,
    'unconfirmed',
  ]);
});
