import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';

interface Priced {
  cartId: string;
  bin: string;
  /** The cart's own card digits at that time. */
  cardBins: string;
}
let last: Priced | undefined;

const cardBinsOf = ({ internalAttributes }: BroadleafCart): string =>
  String(internalAttributes?.paymentCardBins ?? '');

/** Remembers the card that priced the cart: the cart only names one with a discount. */
export const notePriced = (cart: BroadleafCart, bin: string): void => {
  last = { cartId: cart.id, bin, cardBins: cardBinsOf(cart) };
};

/** First digits of the card that the cart is priced for; those in the cart after a change by another phone. */
export const pricedBinOf = (cart: BroadleafCart): string =>
  last?.cartId === cart.id && last.cardBins === cardBinsOf(cart) ? last.bin : cardBinsOf(cart);
