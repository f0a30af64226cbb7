import {
  cartFacts,
  type LineRecord,
  lineFacts,
  orderFacts,
  type ProductRecord,
  productFacts,
} from '../facts/commerceFacts';
import { code, factsOf, flagFact, listOf, numberFact, scrubbedText } from '../facts/factTable';
import { vueRecord } from './vueRecord';

/** The list that led to a product. Its name may be the shopper's search, its query has only the chosen filters. */
const list = { listID: code, listName: scrubbedText, listType: code, listQuery: code };
const promotion = factsOf({ code, title: code });
const promotions = { promotion_id: listOf(code), promotion_name: listOf(code) };
const price = factsOf({ amount: numberFact, currency: code });

/** An article of a Broadleaf product. */
const variant = factsOf({
  id: code,
  sku: code,
  name: code,
  optionValues: factsOf({ Color: code, Size: code, Theme: code, Amount: code }),
  priceInfo: factsOf({ price }),
  defaultPrice: price,
});
/** Chosen options by attribute name. */
const choice = (chosen: Record<string, { value?: string; label?: string; sku?: string }>) =>
  Object.entries(chosen).map(([name, { value, label, sku }]) => ({ name, value, label, sku }));

const productOrLine = (given: ProductRecord | LineRecord) =>
  'quantity' in given && 'product' in given ? lineFacts(given) : productFacts(given as ProductRecord);

const added = {
  product: productOrLine,
  quantity: numberFact,
  size: code,
  page: code,
  pageSource: code,
  vueRecoInfo: vueRecord,
};
const wished = {
  product: productOrLine,
  productCode: code,
  page: code,
  item_id: code,
  item_name: code,
  item_variant: code,
  price: numberFact,
};
const wishlistChange = {
  productId: code,
  variantId: code,
  categories: listOf(code),
  isFromBloomreach: flagFact,
};
const coupon = { cart: cartFacts, from: code, code, status: code };

/** Events about products and baskets, with the facts that may be sent. */
export const shoppingKinds = {
  ProductView: {
    ...list,
    ...promotions,
    product: productFacts,
    previousScreenName: code,
    productVariant: code,
    trackBloomreachEvent: flagFact,
    promotionDetails: listOf(promotion),
    url: code,
  },
  TrackProductClick: {
    product: productOrLine,
    /** Place in the list, counted from 1. */
    position: numberFact,
    fromComponentID: code,
    listId: code,
    listName: scrubbedText,
    listType: code,
    listQuery: code,
    isFromRecommendation: flagFact,
  },
  ProductList: { products: listOf(productFacts), currentIndex: numberFact, listName: scrubbedText },
  ProductRecommendationClick: { product: productFacts, componentId: code, template: code },
  plpPageView: list,
  socialShare: {
    product: productFacts,
    fromScreen: code,
    reason: code,
    reasonDetail: scrubbedText,
    productCode: code,
    url: code,
  },

  AddToCart: {
    ...added,
    isFromRecommendation: flagFact,
    searchTerm: scrubbedText,
    category: code,
    promotionDetails: listOf(promotion),
    selectedVariantData: variant,
    selectedVariantOptions: listOf(choice),
  },
  AddToCartCTC: {
    location: code,
    product_ids: listOf(code),
    local_currency: code,
    domain: code,
    total_quantity: numberFact,
  },
  RemoveFromCart: { cartItem: lineFacts, code },
  BasketViewed: { cart: cartFacts },
  BasketCRMViewed: { cart: cartFacts },
  ProductQauntityDidUpdate: { ...added, isReducedQuantity: flagFact },
  AddToWishlist: wished,
  RemoveFromWishList: wished,
  TrackCouponApplyClick: coupon,
  TrackCouponUseHereClick: coupon,

  InitiateCheckout: { cart: cartFacts, hasPaymentInfo: flagFact },
  InitiateSimplifiedCheckout: { cart: cartFacts, skipShipping: flagFact },
  CheckoutFlow: { ...promotions, step: numberFact, entries: listOf(lineFacts), isFromBasket: flagFact },
  CheckoutOption: { step: numberFact, option: code },
  Shipping: { cart: cartFacts },
  Billing: { cart: cartFacts, paymentMode: code },
  VueBasketContinueEvent: { cart: cartFacts },
  Payment: { order: orderFacts, error: code },
  Purchase: { order: orderFacts, appliedVouchers: listOf(code), promotionDetails: listOf(promotion) },
  CancelOrReturn: { orderId: code, products: listOf(productOrLine) },

  CDP_ProductView: {
    ...list,
    product: productFacts,
    productVariant: code,
    stockQuantity: numberFact,
    basePrice: numberFact,
    displayPrice: numberFact,
    url: code,
  },
  CDP_CartUpdate: {
    ...list,
    cart: cartFacts,
    product: productOrLine,
    productVariant: code,
    basePrice: numberFact,
    displayPrice: numberFact,
    source: code,
    total_quantity: numberFact,
    action: code,
    size: code,
    url: code,
  },
  CDP_AddToWishlist: wishlistChange,
  CDP_RemoveFromWishList: wishlistChange,
  CDP_Checkout: {
    cart: cartFacts,
    action: code,
    isClickCollect: flagFact,
    paymentMode: code,
  },
};
