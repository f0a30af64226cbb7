import { isHybris } from '@/root';
import type { AnalyticsEvent, GivenFor } from '../EventType';
import { type BuyerRecord, buyerOf } from '../facts/buyerOf';
import { event, ga4Event } from './event';

interface Pictured {
  product?: {
    galleryImages?: readonly { images?: readonly { url?: string }[] }[];
    imageAsset?: { contentUrl?: string };
    primaryAsset?: { contentUrl?: string };
  } | null;
}

const view = event('ProductView');

/** Reports an opened product. Without promotions of its own, its list counts as one. */
function trackProductView(facts: GivenFor<'ProductView'> & Pictured) {
  const { listName, promotionDetails, product } = facts;
  const promoted = listName && !promotionDetails ? [listName] : undefined;
  return view({
    ...facts,
    previousScreenName: facts.previousScreenName ?? '',
    ...(isHybris && {
      promotion_id: promoted,
      promotion_name: promoted,
      url: product?.galleryImages?.[0]?.images?.[0]?.url,
    }),
  });
}

const addition = event('AddToCart');

/** Reports the article that was chosen: sizes may differ in price. */
function trackAddToCart(facts: GivenFor<'AddToCart'>): AnalyticsEvent<'AddToCart'> | undefined {
  const added = addition(facts);
  const { product, selectedVariantData: variant, selectedVariantOptions = [] } = added?.payload ?? {};
  if (!added || !product) return added;
  const colour = selectedVariantOptions.flat().find(({ name }) => name === 'Color');
  const price = variant?.priceInfo?.price?.amount ?? product.price;
  const article = {
    ...product,
    colourCode: colour?.value || variant?.optionValues?.Color || product.colourCode,
    colour: colour?.label || product.colour,
    size: variant?.optionValues?.Size || product.size,
    sku: variant?.sku || product.sku,
    price,
    wasPrice: Math.max(price, variant?.defaultPrice?.amount ?? product.wasPrice),
  };
  return { ...added, payload: { ...added.payload, product: article } };
}

const cartUpdate = event('CDP_CartUpdate');

/** The basket stores a line's picture apart from its product's. */
function trackCdpCartUpdate({
  isFromBasket,
  ...facts
}: GivenFor<'CDP_CartUpdate'> & Pictured & { isFromBasket?: boolean }) {
  if (!isFromBasket) return cartUpdate(facts);
  const { imageAsset, primaryAsset } = facts.product ?? {};
  const picture = facts.action === 'remove' ? imageAsset : primaryAsset;
  return cartUpdate({ ...facts, url: picture?.contentUrl });
}

type CheckoutKind = 'Guest_CDP_Consent' | 'Shipping' | 'Billing' | 'CDP_Checkout' | 'Payment' | 'Purchase';

/** An event of the checkout, with the buyer from the order or basket, and the basket's id. */
function ofBuyer<const Kind extends CheckoutKind>(kind: Kind) {
  const make = event(kind);
  return (
    facts: (GivenFor<Kind> & { cart?: BuyerRecord | null }) | null | undefined,
  ): AnalyticsEvent<Kind> | undefined => {
    const { order, cart }: { order?: BuyerRecord | null; cart?: (BuyerRecord & { code?: string }) | null } =
      facts ?? {};
    const checkoutEvent = make(facts);
    const buyer = buyerOf(order ?? {}) ?? buyerOf(cart ?? {});
    return checkoutEvent && { ...checkoutEvent, buyer, cartId: cart?.code };
  };
}

const removal = event('RemoveFromCart');
const shipping = ofBuyer('Shipping');
const wishlistChange = { add: event('CDP_AddToWishlist'), remove: event('CDP_RemoveFromWishList') };

/** Products, the basket and what follows from it. */
export const shoppingEvents = {
  trackProductView,
  trackProductClicked: event('TrackProductClick'),
  trackProductList: event('ProductList'),
  trackPLPPageView: event('plpPageView'),
  /** Tells the engine that recommended the product. */
  trackRecommendationClick: event('ProductRecommendationClick'),
  trackProductShare: event('socialShare'),
  trackProductOutOfStock: ({ productCode, eventName }: { productCode: string; eventName: string }) =>
    ga4Event(eventName, { productCode }),

  trackAddToCart,
  /** Several products at once, from a complete look. */
  trackCdpAddToCart: (location: string, facts: Omit<GivenFor<'AddToCartCTC'>, 'location'>) =>
    event('AddToCartCTC')({ ...facts, location }),
  trackRemoveFromCart: (facts: GivenFor<'RemoveFromCart'>) => (facts.cartItem ? removal(facts) : undefined),
  monetateVueProductQuantityUpdateEvent: event('ProductQauntityDidUpdate'),
  trackBasketViewed: (cart: GivenFor<'BasketViewed'>['cart']) => event('BasketViewed')({ cart }),
  trackMoengageBasketViewed: (cart: GivenFor<'BasketCRMViewed'>['cart']) =>
    event('BasketCRMViewed')({ cart }),
  trackAddToWishlist: event('AddToWishlist'),
  trackRemoveFromWishlist: event('RemoveFromWishList'),
  trackCouponApplied: event('TrackCouponApplyClick'),
  trackCouponUseHere: event('TrackCouponUseHereClick'),

  trackInitiateCheckout: event('InitiateCheckout'),
  trackInitiateSimplifiedCheckout: event('InitiateSimplifiedCheckout'),
  trackCheckoutFlow: event('CheckoutFlow'),
  trackCheckoutOption: event('CheckoutOption'),
  trackShipping: (cart: GivenFor<'Shipping'>['cart']) => shipping({ cart }),
  trackBilling: ofBuyer('Billing'),
  trackPayment: ofBuyer('Payment'),
  trackPurchase: ofBuyer('Purchase'),
  trackGuestCDPConsentEvent: ofBuyer('Guest_CDP_Consent'),
  trackCancelOrReturn: event('CancelOrReturn'),
  trackVuePlaceOrderEvent: event('VueBasketContinueEvent'),

  trackCdpProductView: event('CDP_ProductView'),
  trackCdpCartUpdate,
  trackCdpWishlistEvent: (change: GivenFor<'CDP_AddToWishlist'> & { action: keyof typeof wishlistChange }) =>
    wishlistChange[change.action](change),
  trackCdpCheckoutEvent: ofBuyer('CDP_Checkout'),
};
