import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';

interface Pricing {
  cartId: string;
  bin: string;
  /** The cart's own card digits at that time. */
  cardBins: string;
}
let lastPricing: Pricing | undefined;

const readCardBins = ({ internalAttributes }: BroadleafCart): string =>
  String(internalAttributes?.paymentCardBins ?? '');

/** Remembers the card that priced the cart: the cart only names one with a discount. */
export const rememberPricedBin = (cart: BroadleafCart, bin: string): void => {
  lastPricing = { cartId: cart.id, bin, cardBins: readCardBins(cart) };
};

/** First digits of the card that the cart is priced for; those in the cart after a change by another phone. */
export const getPricedBin = (cart: BroadleafCart): string =>
  lastPricing?.cartId === cart.id && lastPricing.cardBins === readCardBins(cart)
    ? lastPricing.bin
    : readCardBins(cart);
