import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';

/** State of an order, a parcel or an article. */
export type OrderState =
  | 'placed'
  | 'processing'
  | 'ready'
  | 'shipped'
  | 'delivered'
  | 'collected'
  /** A return is under way. */
  | 'returning'
  /** A cancellation is under way. */
  | 'changing'
  | 'cancelled'
  | 'returned'
  /** Nobody was at home, or nobody collected it. */
  | 'failed';

export const STATE_NAMES: Record<OrderState, TextKey> = {
  placed: 'myAccount:placed',
  processing: 'myAccount:processing',
  ready: 'myAccount:readyForCollection',
  shipped: 'myAccount:shipped',
  delivered: 'myAccount:delivered',
  collected: 'myAccount:collected',
  returning: 'myAccount:RI',
  changing: 'myAccount:CI',
  cancelled: 'myAccount:cancelled',
  returned: 'myAccount:returned',
  failed: 'myAccount:notHandedOver',
};

/**
 * Status words of all back ends, without capitals and blanks. A longer status has the meaning of the first word here
 * that it contains.
 */
const MEANINGS: [word: string, state: OrderState][] = [
  ['partiallyreturned', 'delivered'],
  ['partial', 'processing'],
  ['returned', 'returned'],
  ['returncomplete', 'returned'],
  ['refunded', 'returned'],
  ['returnrequested', 'returning'],
  ['return', 'returning'],
  ['refund', 'returning'],
  ['cancelled', 'cancelled'],
  ['canceled', 'cancelled'],
  ['cancellation', 'processing'],
  ['cancel', 'cancelled'],
  ['outfordelivery', 'shipped'],
  ['readyforcollection', 'ready'],
  ['readyforpickup', 'ready'],
  ['deliveredtostore', 'ready'],
  ['delivered', 'delivered'],
  ['pickupcomplete', 'collected'],
  ['completed', 'delivered'],
  ['complete', 'delivered'],
  ['collected', 'collected'],
  ['shipped', 'shipped'],
  ['despatched', 'shipped'],
  ['dispatched', 'shipped'],
  ['intransit', 'shipped'],
  ['processing', 'processing'],
  ['pending', 'placed'],
  ['placed', 'placed'],
  ['submitted', 'placed'],
  ['new', 'placed'],
];

/** Some services only send the text for shoppers. */
const ARABIC_MEANINGS: Partial<Record<string, OrderState>> = {
  'تم التوصيل': 'delivered',
  'تم الاستلام': 'collected',
  'تم الإلغاء': 'cancelled',
  'تم الإرجاع': 'returned',
};

/** Phrases of several words, without capitals. The first row that matches counts. Those without a name keep their words. */
const PHRASES: [phrase: RegExp, state: OrderState, name?: TextKey][] = [
  // "PAYMENT_FAILED", "Payment refused", or "DECLINED" alone.
  [
    /^declined$|(fail|declin|reject|refus).*payment|payment.*(fail|declin|reject|refus|cancel|expire|unsuccess)/,
    'cancelled',
    'myAccount:paymentFailed',
  ],
  // "Awaiting payment", "PAYMENT_NOT_AUTHORIZED".
  [
    /unpaid|(wait|pending|missing).*payment|payment.*(\bnot\b|wait|pending|missing|being|processing|hold|due)/,
    'placed',
    'myAccount:paymentPending',
  ],
  // "RETURN_CANCELLED", "Return request refused", "RETURN_PICKUP_FAILED", "RETURNABLE": the shopper has the goods.
  [
    /^return .*(cancel|refus|reject|declin|fail|eligible|\bnot\b(?! yet))|returnable|eligible.*return/,
    'delivered',
  ],
  // "CANCELLABLE", "CANCEL_REJECTED": the order goes on.
  [/cancell?able|cancel.*(eligible|fail|refus|reject|declin|denied)/, 'processing'],
  // "CANCELLATION_REQUESTED", "Cancelling": it goes on meanwhile.
  [/cancell?ing|cancel(lation)? (in progress|request|pending|initiated)/, 'processing', 'myAccount:CI'],
  // "NDR", "NOT_PICKED", "Could not be delivered", "Delivery refused": nobody got it.
  [/^ndr$|\b(not|cannot)\b(?! yet).*(deliver|pick|collect)|fail|deliver.*(refus|reject)/, 'failed'],
];

/** "NOT_SHIPPED" is no shipped parcel, nor is "To be shipped", and "PAYMENT_COMPLETE" is no complete order. */
const NOT_YET = /\b(not|cannot|be|being|payment)\b/;

/** States by their number in the configuration, from 1. */
const STATES_BY_NUMBER: OrderState[] = [
  'placed',
  'processing',
  'ready',
  'collected',
  'shipped',
  'delivered',
  'returning',
  'cancelled',
  'returned',
];

/** The configuration can explain new status words of Hybris. */
const stateFromConfig = (word: string): OrderState | undefined =>
  isHybris ? STATES_BY_NUMBER[Number(ConfigHelper.getNPSOrderStatus()[word]?.value) - 1] : undefined;

/**
 * Reads a back end's status word. `isNamed` says whether the app has its own name for exactly that: `name`, or that of
 * the state.
 */
export function readStatus(word: string): { state: OrderState; isNamed: boolean; name?: TextKey } {
  const namedState = word === '' ? 'placed' : (ARABIC_MEANINGS[word] ?? stateFromConfig(word));
  if (namedState) return { state: namedState, isNamed: true };
  const spacedWord = word
    .toLowerCase()
    .replaceAll('_', ' ')
    // "Undelivered", "Incomplete", "Non-collected"
    .replace(/\b(un|in|non[ -]?)(?=deliver|collect|ship|complete)/, 'not ');
  const [, phraseState, name] = PHRASES.find(([one]) => one.test(spacedWord)) ?? [];
  if (phraseState) return { state: phraseState, isNamed: name !== undefined, name };
  const letters = spacedWord.replaceAll(' ', '');
  const row = NOT_YET.test(spacedWord) ? undefined : MEANINGS.find(([part]) => letters.includes(part));
  const [meaning, state] = row ?? ['', 'placed' as const];
  return { state, isNamed: meaning === letters };
}

/** "ON_HOLD" and "on hold" read "On hold". */
export function codeToWords(code: string): string {
  const words = code.replaceAll('_', ' ');
  const isCode = /^[A-Z ]+$/.test(words);
  return words.charAt(0).toUpperCase() + (isCode ? words.toLowerCase() : words).slice(1);
}

/** Position of each state in the delivery. States that end it early have none. */
const STEP_OF_STATE: Partial<Record<OrderState, number>> = {
  placed: 0,
  processing: 1,
  shipped: 2,
  ready: 2,
  delivered: 3,
  collected: 3,
  returning: 3,
};

/** The steps that a shopper sees. */
function stepsFor(isCollected: boolean, isVirtual: boolean): OrderState[] {
  const isShort = !isHybris && ConfigHelper.isConceptVoltari();
  if (isCollected) return isShort ? ['placed', 'delivered'] : ['placed', 'processing', 'ready', 'collected'];
  if (isVirtual) return ['placed', 'delivered'];
  return isShort ? ['placed', 'shipped', 'delivered'] : ['placed', 'processing', 'shipped', 'delivered'];
}

/** Progress of a delivery. Cancelled, returned and undelivered goods have no steps. */
export function listSteps(
  state: OrderState,
  { isCollected = false, isVirtual = false },
): { name: OrderState; isDone: boolean }[] {
  // A parcel that is still on its way to the shop can't be collected yet.
  const currentStep = STEP_OF_STATE[isCollected && state === 'shipped' ? 'processing' : state];
  if (currentStep === undefined) return [];
  return stepsFor(isCollected, isVirtual).map((name) => ({
    name,
    isDone: STEP_OF_STATE[name]! <= currentStep,
  }));
}

/** True once no delivery is expected: the goods have arrived, or won't come. */
export const isDeliveryOver = (state: OrderState): boolean =>
  !['placed', 'processing', 'shipped', 'ready'].includes(state);
