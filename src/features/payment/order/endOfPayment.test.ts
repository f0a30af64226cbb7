import { expect, test } from 'vitest';
import type { CartState, SentOrder, Stage } from '@/features/cart/services/ordersAwaitingOutcome';
import { wayCodes } from '@/features/orders/waysToPay';
import { decideEnding, type Ending } from './endOfPayment';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const sent = (stage: Stage, age: number, more: Partial<SentOrder> = {}): SentOrder => ({
  request: { cartId: '1', guid: '1', total: 1, paymentMode: wayCodes.CREDIT_CARD },
  shopper: 'sara@shop.example',
  country: 'ae',
  sentAt: 0,
  stage,
  stageAt: Date.now() - age,
  followedUntil: 0,
  ...more,
});

const guest = { shopper: '' };
const paidBy = (paymentMode: string, total = 1) => ({
  request: { cartId: '1', guid: '1', total, paymentMode },
});
const cash = paidBy(wayCodes.COD);
const tabby = paidBy(wayCodes.TABBY);

type Case = [string, SentOrder, CartState, Ending | undefined];

test.each<Case>([
  ['whose response was lost', sent('unanswered', 0), 'ordered', 'placed'],
  ['once “no order yet” was told', sent('unanswered', 0, { told: 'notOrdered' }), 'ordered', 'placed'],
  ['once “it will come” was told', sent('authorized', 0, { told: 'expected' }), 'ordered', 'placed'],
  [
    'that no longer awaits its payment',
    sent('stopped', 0, { cartAtBank: 'awaitsPayment' }),
    'ordered',
    'placed',
  ],
  [
    'whose return page was lost after the payment',
    sent('unanswered', 0, { ...tabby, cartAtBank: 'open' }),
    'ordered',
    'placed',
  ],
  ['that the bank has paid, but nobody can read', sent('authorized', 0, guest), 'unreadable', 'placed'],
  [
    'that was there before the bank said yes',
    sent('authorized', 0, { cartAtBank: 'ordered' }),
    'ordered',
    'placed',
  ],
])('an order %s is placed', (_, order, state, ending) => {
  expect(decideEnding(order, state)).toBe(ending);
});

test.each<Case>([
  ['an open cart', sent('unanswered', MINUTE), 'open', undefined],
  ['an open cart after two minutes', sent('unanswered', 2 * MINUTE), 'open', 'noOrder'],
  ['the same once that was told', sent('unanswered', 3 * MINUTE, { told: 'notOrdered' }), 'open', undefined],
  [
    'an open cart just after the bank’s page was left',
    sent('stopped', 0, { cartAtBank: 'open' }),
    'open',
    undefined,
  ],
  ['the same seconds later', sent('stopped', 3 * SECOND, { cartAtBank: 'open' }), 'open', 'unconfirmed'],
  ['an open cart after “Cancel”', sent('cancelled', 0, { cartAtBank: 'open' }), 'open', 'cancelled'],
  [
    'an order that awaits its payment',
    sent('stopped', 3 * SECOND, { cartAtBank: 'open' }),
    'awaitsPayment',
    'unconfirmed',
  ],
  [
    'an order that was there before',
    sent('stopped', 3 * SECOND, { cartAtBank: 'ordered' }),
    'ordered',
    'unconfirmed',
  ],
  [
    'a guest’s order that was there before',
    sent('stopped', 3 * SECOND, { ...guest, cartAtBank: 'unreadable' }),
    'unreadable',
    'unconfirmed',
  ],
  ['an order whose page never opened', sent('unanswered', 2 * MINUTE, tabby), 'ordered', 'unconfirmed'],
  [
    'an open cart ten minutes after the bank’s yes',
    sent('authorized', 10 * MINUTE, { told: 'expected' }),
    'open',
    'unconfirmed',
  ],
])('nobody has paid %s', (_, order, state, ending) => {
  expect(decideEnding(order, state)).toBe(ending);
});

test.each<Case>([
  ['an order that can’t be read yet', sent('unanswered', MINUTE, cash), 'unreadable', undefined],
  ['the same after two minutes', sent('unanswered', 2 * MINUTE), 'unreadable', 'pending'],
  ['the same if it is paid at the door', sent('unanswered', 2 * MINUTE, cash), 'unreadable', 'placed'],
  [
    'the same if nothing was left to pay',
    sent('unanswered', 2 * MINUTE, paidBy(wayCodes.CREDIT_CARD, 0)),
    'unreadable',
    'placed',
  ],
  [
    'a missing cart after “no order”: it may have been merged',
    sent('stopped', 9 * MINUTE, { told: 'notOrdered' }),
    'unreadable',
    undefined,
  ],
  ['a guest’s order, which can never be read', sent('unanswered', 0, guest), 'unreadable', 'pending'],
  [
    'a guest’s order whose page never opened',
    sent('unanswered', 0, { ...guest, ...tabby }),
    'unreadable',
    undefined,
  ],
  ['an order in the making', sent('stopped', MINUTE), 'submitting', undefined],
  ['the same after two minutes', sent('stopped', 2 * MINUTE), 'submitting', 'expected'],
  ['an open cart after the bank’s yes', sent('authorized', 0), 'open', 'expected'],
  ['the same once that was told', sent('authorized', MINUTE, { told: 'expected' }), 'open', undefined],
  ['a payment that the shop is checking', sent('pending', 0), 'awaitsPayment', 'pending'],
  ['a cart that nobody can read, however late', sent('unanswered', 60 * MINUTE), 'unknown', undefined],
])('%s waits, or is told as such', (_, order, state, ending) => {
  expect(decideEnding(order, state)).toBe(ending);
});
