import { isHybris } from '@/root';
import type { AnalyticsEvent } from '../EventType';
import { eventOf, eventWith, ga4Event } from './event';

interface GalleryProduct {
  galleryImages?: { images?: { url?: string }[] }[];
}

const hybrisView = eventWith(
  'ProductView',
  'previousScreenName',
  'product',
  'listID',
  'listName',
  'listType',
  'listQuery',
  'trackBloomreachEvent',
  'promotionDetails',
  'url',
);
const broadleafView = eventWith('ProductView', 'previousScreenName', 'product');

function trackProductView(facts: Parameters<typeof hybrisView>[0]): AnalyticsEvent {
  if (!isHybris) return broadleafView(facts);
  const { galleryImages } = (facts.product ?? {}) as GalleryProduct;
  return hybrisView({ ...facts, url: galleryImages?.[0]?.images?.[0]?.url });
}

interface ContentProduct {
  imageAsset?: { contentUrl?: string };
  primaryAsset?: { contentUrl?: string };
}

const cartUpdate = eventWith(
  'CDP_CartUpdate',
  'cart',
  'product',
  'listType',
  'listID',
  'listName',
  'listQuery',
  'productVariant',
  'basePrice',
  'displayPrice',
  'source',
  'total_quantity',
  'action',
  'size',
  'url',
);

/** The basket holds a line's picture apart from its product's. */
function trackCdpCartUpdate({
  isFromBasket,
  ...facts
}: Parameters<typeof cartUpdate>[0] & { isFromBasket?: boolean }): AnalyticsEvent {
  if (!isFromBasket) return cartUpdate(facts);
  const { imageAsset, primaryAsset } = (facts.product ?? {}) as ContentProduct;
  return cartUpdate({
    ...facts,
    url: (facts.action === 'remove' ? imageAsset : primaryAsset)?.contentUrl,
  });
}

const addedToCart = eventWith(
  'AddToCart',
  'product',
  'quantity',
  'page',
  'pageSource',
  'isFromRecommendation',
  'searchTerm',
  'category',
  ...(isHybris
    ? (['size', 'vueRecoInfo', 'promotionDetails'] as const)
    : (['selectedVariantData', 'discoverySource', 'selectedVariantOptions'] as const)),
);

const cdpProductView = eventWith(
  'CDP_ProductView',
  'product',
  'previousScreenName',
  'listType',
  'listID',
  'listName',
  'listQuery',
  'productVariant',
  'stockQuantity',
  'basePrice',
  'displayPrice',
  'url',
);

const WISHLIST_CHANGE = { add: 'CDP_AddToWishlist', remove: 'CDP_RemoveFromWishList' } as const;

const purchase = eventWith(
  'Purchase',
  'order',
  'appliedVouchers',
  'promotionDetails',
  'profile',
  'isCartTypeGiftCard',
);

/** Products, the basket and what follows from it. */
export const shoppingEvents = {
  trackProductView,
  trackProductClicked: eventWith(
    'TrackProductClick',
    'product',
    'position',
    'fromComponentID',
    'listId',
    'listName',
    'listType',
    'listQuery',
    'isFromRecommendation',
    ...(isHybris ? [] : (['discoverySource'] as const)),
  ),
  trackProductList: eventOf('ProductList'),
  trackPLPPageView: eventOf('plpPageView'),
  trackDepartmentRecommendationClick: eventWith('ProductRecommendationClick', 'product', 'componentId'),
  trackProductShare: eventOf('socialShare'),
  trackShareEventForCDP: eventOf('socialShare'),
  trackProductOutOfStock: ({ productCode, eventName }: { productCode: string; eventName: string }) =>
    ga4Event(eventName, { productCode }),

  trackAddToCart: addedToCart,
  /** Several products at once, from a complete look. */
  trackCdpAddToCart: (location: string, facts: object) => eventOf('AddToCartCTC')({ location, ...facts }),
  trackRemoveFromCart: eventWith('RemoveFromCart', 'cartItem', 'code'),
  monetateVueProductQauntityUpdateEvent: eventOf('ProductQauntityDidUpdate'),
  trackBasketViewed: (cart: object) => eventOf('BasketViewed')({ cart }),
  trackMoengageBasketViewed: (cart: object) => eventOf('BasketCRMViewed')({ cart }),
  trackAddToWishlist: eventOf('AddToWishlist'),
  trackRemoveFromWishlist: eventOf('RemoveFromWishList'),
  trackCouponApplied: eventOf('TrackCouponApplyClick'),
  trackCouponUseHere: (facts: object = {}) => eventOf('TrackCouponUseHereClick')(facts),

  trackInitiateCheckout: eventOf('InitiateCheckout'),
  trackInitiateSimplifiedCheckout: eventOf('InitiateSimplifiedCheckout'),
  trackCheckoutFlow: eventWith(
    'CheckoutFlow',
    'step',
    'entries',
    'isFromBasket',
    ...(isHybris ? (['promotion_id', 'promotion_name'] as const) : []),
  ),
  trackCheckoutOption: eventOf('CheckoutOption'),
  trackShipping: (cart: object, details?: object) => eventOf('Shipping')({ cart, details }),
  trackBilling: eventWith('Billing', 'cardPaymentInfo', 'cart', 'paymentMode', 'billingDetails'),
  trackPayment: eventOf('Payment'),
  /** One root hands over all facts at once, the other the order and its cart. */
  trackPurchase: (facts: object, cart?: object) =>
    cart ? eventOf('Purchase')({ order: facts, cart }) : purchase(facts),
  trackCancelOrReturn: eventWith('CancelOrReturn', 'orderId', 'products'),
  trackVuePlaceOrderEvent: eventOf('VueBasketContinueEvent'),

  trackCdpProductView: (facts: Parameters<typeof cdpProductView>[0]) =>
    cdpProductView({ ...facts, previousScreenName: '' }),
  trackCdpCartUpdate,
  trackCdpWishlistEvent: (change: { action: keyof typeof WISHLIST_CHANGE; [fact: string]: unknown }) =>
    eventWith(
      WISHLIST_CHANGE[change.action],
      'productId',
      'variantId',
      'categories',
      'action',
      'isFromBloomreach',
    )(change),
  trackCdpCheckoutEvent: eventOf('CDP_Checkout'),
};
