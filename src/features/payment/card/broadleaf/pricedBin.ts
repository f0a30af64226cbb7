import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';

interface Priced {
  cartId: string;
  bin: string;
  /** What the cart then said of it. */
  told: string;
}
let last: Priced | undefined;

const toldOf = ({ internalAttributes }: BroadleafCart): string =>
  String(internalAttributes?.paymentCardBins ?? '');

/** A cart names the card that has brought its discount, and no other. */
export const notePriced = (cart: BroadleafCart, bin: string): void => {
  last = { cartId: cart.id, bin, told: toldOf(cart) };
};

/** First digits of the card that the cart is priced for, unless another phone has changed that since. */
export const pricedBinOf = (cart: BroadleafCart): string =>
  last?.cartId === cart.id && last.told === toldOf(cart) ? last.bin : toldOf(cart);
