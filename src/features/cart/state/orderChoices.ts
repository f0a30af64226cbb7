import { createAction, createReducer } from '@reduxjs/toolkit';
import type { WayChoice } from '@/features/payment/checkout/pickWay';
import type { DeliveryChoice } from '@/features/shipping/models/deliveryChoice';
import type { Collector } from '@/features/storeLocator/models/Collector';
import { rootSecrets } from '@/storage/rootSecrets';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { parseJson } from '@/utils/parseJson';
import { cartState } from './sharedCartSelector';

type Json = Record<string, unknown>;

/** What the shopper has chosen for the order of one cart. The cart itself may forget it before it is ordered. */
export interface OrderChoices {
  cartId: string;
  /** Address and collection point are plain JSON, as `writeModel` makes it. */
  delivery?: Omit<DeliveryChoice, 'address'> & { address?: Json; station?: Json };
  /** What stood in the delivery step's forms when it was left, complete or not. */
  forms?: { address?: Json; collector?: Collector };
  isWalletUsed?: boolean;
  /** Monthly plan of the bank whose cards begin with `bin`. An empty code pays in full. */
  plan?: { bin: string; code: string };
  /** Undefined when it was refused or has ended. */
  way?: WayChoice;
}

/** Purchases beside the basket have carts of their own, and may never be ordered. */
const MAX_CARTS = 5;

const choicesSaved = createAction<OrderChoices[]>('ORDER_CHOICES_SAVED');

export const orderChoicesReducer = createReducer<OrderChoices[]>([], (builder) => {
  builder.addCase(choicesSaved, (_, { payload }) => payload);
});

/** Stored among the secrets, because they name people and places. */
function save(choices: OrderChoices[]): Promise<unknown> {
  dispatch(choicesSaved(choices));
  return rootSecrets.orderChoices.write(JSON.stringify(choices));
}

/** True for the carts of the present shopper: basket, and purchases beside it. */
function isInUse(cartId: string): boolean {
  const { cart, separateCart, shippingDetails, billingDetails, buyNow } = cartState(getState());
  const checkouts = [shippingDetails, billingDetails, buyNow?.qrtBillingPageData];
  return [cart, separateCart, ...checkouts.map((checkout) => checkout?.cart as Json | undefined)].some(
    (known) => known && [known.id, known.code, known.guid].includes(cartId),
  );
}

const listOthers = (id: string) => getState().orderChoices.filter(({ cartId }) => cartId !== id);

/** The choices for each cart, from the checkout's first step until it is ordered or its shopper leaves. */
export const orderChoices = {
  of: (id: string): Partial<OrderChoices> =>
    getState().orderChoices.find(({ cartId }) => cartId === id) ?? {},
  /** Does nothing for a cart of a former shopper, whose pages may still answer late. */
  async change(cartId: string, changes: Omit<OrderChoices, 'cartId'>): Promise<void> {
    if (!isInUse(cartId)) return;
    await save([...listOthers(cartId), { ...orderChoices.of(cartId), ...changes, cartId }].slice(-MAX_CARTS));
  },
  /** Called when the goods go on in another cart. */
  move: (formerCartId: string, cartId: string): Promise<unknown> =>
    save(getState().orderChoices.map((one) => (one.cartId === formerCartId ? { ...one, cartId } : one))),
  forget: (cartId: string): Promise<unknown> => save(listOthers(cartId)),
  forgetAll: (): Promise<unknown> => save([]),
  /** Called when the app starts. */
  async restore(): Promise<void> {
    const choices = parseJson(await rootSecrets.orderChoices.read());
    if (Array.isArray(choices)) dispatch(choicesSaved(choices));
  },
};
