import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';

interface Priced {
  cartId: string;
  bin: string;
  /** The cart's own card digits at that time. */
  told: string;
}
let last: Priced | undefined;

const toldOf = ({ internalAttributes }: BroadleafCart): string =>
  String(internalAttributes?.paymentCardBins ?? '');

/** Remembers the card that priced the cart: the cart only names one with a discount. */
export const notePriced = (cart: BroadleafCart, bin: string): void => {
  last = { cartId: cart.id, bin, told: toldOf(cart) };
};

/** First digits of the card that the cart is priced for; those in the cart after a change by another phone. */
export const pricedBinOf = (cart: BroadleafCart): string =>
  last?.cartId === cart.id && last.told === toldOf(cart) ? last.bin : toldOf(cart);
