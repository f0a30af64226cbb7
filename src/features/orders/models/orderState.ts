import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';

/** How an order stands, a parcel, or an article of one. */
export type OrderState =
  | 'placed'
  | 'processing'
  | 'ready'
  | 'shipped'
  | 'delivered'
  | 'collected'
  | 'changing'
  | 'cancelled'
  | 'returned'
  /** Nobody was there to take it, or nobody came for it. */
  | 'failed';

export const STATE_NAMES: Record<OrderState, TextKey> = {
  placed: 'myAccount:placed',
  processing: 'myAccount:processing',
  ready: 'myAccount:readyForCollection',
  shipped: 'myAccount:shipped',
  delivered: 'myAccount:delivered',
  collected: 'myAccount:collected',
  changing: 'myAccount:returning',
  cancelled: 'myAccount:cancelled',
  returned: 'myAccount:returned',
  failed: 'myAccount:notHandedOver',
};

/** The words of all back ends, without capitals and blanks. A longer word means what the first one inside it does. */
const MEANINGS: [word: string, state: OrderState][] = [
  ['returnrequested', 'changing'],
  ['returned', 'returned'],
  ['refunded', 'returned'],
  ['return', 'returned'],
  ['cancelled', 'cancelled'],
  ['canceled', 'cancelled'],
  // As long as it is only asked for, the order goes on.
  ['cancellation', 'processing'],
  ['cancel', 'cancelled'],
  ['outfordelivery', 'shipped'],
  ['readyforcollection', 'ready'],
  ['readyforpickup', 'ready'],
  ['delivered', 'delivered'],
  ['completed', 'delivered'],
  ['complete', 'delivered'],
  ['collected', 'collected'],
  ['shipped', 'shipped'],
  ['despatched', 'shipped'],
  ['processing', 'processing'],
  ['pending', 'placed'],
  ['placed', 'placed'],
  ['submitted', 'placed'],
];

/** "NDR", "NOT_PICKED", "Delivery failed": what such a word names has not happened. */
const FAILURE = /^ndr$|^not\b|undelivered|fail/;

/** As the configuration counts them, from 1. */
const COUNTED: OrderState[] = [
  'placed',
  'processing',
  'ready',
  'collected',
  'shipped',
  'delivered',
  'changing',
  'cancelled',
  'returned',
];

/** One back end may get new words, which the configuration then explains. */
const explained = (word: string): OrderState | undefined =>
  isHybris ? COUNTED[Number(ConfigHelper.getNPSOrderStatus()[word]?.value) - 1] : undefined;

/** What a back end's word stands for, and whether the app has a name of its own for exactly that. */
export function readStatus(word: string): { state: OrderState; isNamed: boolean } {
  const known = word === '' ? 'placed' : explained(word);
  if (known) return { state: known, isNamed: true };
  const small = word.toLowerCase().replaceAll('_', ' ');
  if (FAILURE.test(small)) return { state: 'failed', isNamed: false };
  const plain = small.replaceAll(' ', '');
  const [meant, state] = MEANINGS.find(([part]) => plain.includes(part)) ?? ['', 'processing' as const];
  return { state, isNamed: meant === plain };
}

/** On the way from the order to its shopper. What has left that way has no place. */
const PLACES: Partial<Record<OrderState, number>> = {
  placed: 0,
  processing: 1,
  shipped: 2,
  ready: 2,
  delivered: 3,
  collected: 3,
};

/** The steps that a shopper sees. */
function stepsFor(isCollected: boolean, isVirtual: boolean): OrderState[] {
  const isShort = !isHybris && ConfigHelper.isConceptVoltari();
  if (isCollected) return isShort ? ['placed', 'delivered'] : ['placed', 'processing', 'ready', 'collected'];
  if (isVirtual) return ['placed', 'delivered'];
  return isShort ? ['placed', 'shipped', 'delivered'] : ['placed', 'processing', 'shipped', 'delivered'];
}

type StepState = 'done' | 'next' | 'later';

/** How far something has come. What was cancelled, sent back or never handed over has no steps. */
export function progressOf(
  state: OrderState,
  { isCollected = false, isVirtual = false },
): { name: OrderState; state: StepState }[] {
  const reached = PLACES[state];
  if (reached === undefined) return [];
  const steps = stepsFor(isCollected, isVirtual);
  const current = steps.filter((step) => PLACES[step]! <= reached).length - 1;
  return steps.map((name, at) => ({
    name,
    state: at <= current ? 'done' : at === current + 1 ? 'next' : 'later',
  }));
}

/** It has arrived, or no longer comes: no day is promised any more. */
export const isOver = (state: OrderState): boolean =>
  !['placed', 'processing', 'shipped', 'ready'].includes(state);
