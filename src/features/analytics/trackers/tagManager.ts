import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { askKit, tellKit } from '@/platform/OutsideKit';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { roundAmount } from '@/utils/money';
import type { AnalyticsEvent } from '../EventType';
import {
  brandWithConcept,
  itemIdOf,
  type Line,
  type PlacedOrder,
  type Product,
  priceOf,
  promotionsOf,
} from './items';
import { type EventHandlers, type FactsOf, kitTracker } from './kitTracker';

const KIT = 'TagManager';

const push = (event: string, data: object): void => tellKit(KIT, 'pushEvent', { event, ...data });

/** Events without a special form are passed on unchanged. */
const pushUnchanged = (facts: object, { type, category }: AnalyticsEvent): void =>
  push(type, { ...facts, ...(category && { category }) });

/** The Broadleaf shops' container uses a single brand for all products. */
const brand = (product: Product): string => (isHybris ? brandWithConcept(product) : 'voltari');

/** Broadleaf's pages and baskets know a product by different articles, but by one id. */
const productId = (product: Product): string =>
  isHybris ? itemIdOf(product) : product.baseCode || product.code;

const productRecord = (product: Product | Line, more: object = {}) => ({
  id: productId(product),
  name: product.name,
  price: priceOf(product),
  brand: brand(product),
  category: '',
  variant: '',
  position: 0,
  ...more,
});

const seller = ({ seller: vendor, concept }: Product) => {
  const sellerName = vendor || concept;
  return isHybris && { dimension28: sellerName, sellerName };
};

function pushAddToCart({ product, quantity = 1, promotionDetails = [] }: FactsOf<'AddToCart'>): void {
  if (!product) return;
  const promotions = isHybris && promotionsOf(promotionDetails);
  const products = [productRecord(product, { dimension1: '', quantity, ...seller(product), ...promotions })];
  push('addToCart', { ecommerce: { currencyCode: product.currency, add: { products } } });
}

function pushRemoveFromCart({ cartItem }: FactsOf<'RemoveFromCart'>): void {
  if (!cartItem) return;
  // A removed line counts as one piece at the price of all.
  const price = roundAmount(cartItem.unitPrice * cartItem.quantity);
  const shop = isHybris && { brand: cartItem.concept };
  const products = [productRecord(cartItem, { price, dimension1: '', quantity: 1, ...shop })];
  push('removeFromCart', { ecommerce: { currencyCode: cartItem.currency, remove: { products } } });
}

function pushProductView({ product, previousScreenName: list = '' }: FactsOf<'ProductView'>): void {
  if (!product) return;
  const detail = { actionField: { list }, products: [productRecord(product)] };
  push('openScreen', { screenName: 'Product', ecommerce: { detail } });
}

function pushProductClick({
  product,
  position = 0,
  fromComponentID,
  listName = '',
}: FactsOf<'TrackProductClick'>): void {
  if (!product) return;
  const list = fromComponentID || listName;
  push('productClick', {
    ecommerce: { click: { actionField: { list }, products: [productRecord(product, { position })] } },
  });
}

function totals(order: PlacedOrder, { appliedVouchers = [], promotionDetails = [] }: FactsOf<'Purchase'>) {
  const { number: id, total: revenue, tax, deliveryCost: shipping, currency } = order;
  // Hybris reports include the cash fee.
  const fees = shipping + (isHybris ? order.paymentCost : 0);
  return {
    customerPurchase: isHybris ? order.isFirstHere : 'false',
    customerPurchaseG: isHybris ? order.isFirstOfAll : 'false',
    id,
    affiliation: 'Online Store',
    revenue,
    tax,
    shipping,
    coupon: appliedVouchers.length > 0 ? appliedVouchers : '',
    Absolutevalue: `${currency}${Math.max(0, roundAmount(revenue - fees))}`,
    ...(isHybris && promotionsOf(promotionDetails)),
  };
}

function pushPurchase(facts: FactsOf<'Purchase'>): void {
  const { order } = facts;
  if (!order) return;
  const products = order.lines.map((line) =>
    productRecord(line, { quantity: line.quantity, ...seller(line) }),
  );
  push(PlatformUtils.isIOS() ? 'transactionCompleted' : 'transaction', {
    screenName: 'Thank You',
    dimension6: order.paymentMode,
    ecommerce: { purchase: { actionField: totals(order, facts), products } },
  });
}

const handlers: EventHandlers = {
  AddToCart: pushAddToCart,
  RemoveFromCart: pushRemoveFromCart,
  ProductView: pushProductView,
  TrackProductClick: pushProductClick,
  Purchase: pushPurchase,
  OpenScreen: ({ ga, cs }) => push('openScreen', { screenName: ga || cs }),
  TrackPerformance: (facts, event) => {
    if (ConfigHelper.getPerformanceTrackingConfig().ga360Enabled) pushUnchanged(facts, event);
  },
  bannerClicked: pushUnchanged,
  search: pushUnchanged,
  ProductList: pushUnchanged,
  AddToWishlist: pushUnchanged,
  RemoveFromWishList: pushUnchanged,
  CancelOrReturn: pushUnchanged,
  SignIn: ({ type = '' }) => push('SignIn', { type }),
  SignUp: ({ type = '' }) => push('SignUp', { type }),
  SignOut: pushUnchanged,
  CheckoutOption: pushUnchanged,
  CheckoutFlow: pushUnchanged,
  TrackUserLanguage: pushUnchanged,
  TrackLoyaltyID: pushUnchanged,
  TrackUserCountry: pushUnchanged,
  TrackUserID: pushUnchanged,
  BannerViewed: pushUnchanged,
  TrackEvent: pushUnchanged,
  TrackCampaigns: pushUnchanged,
  SetCustomDimension: pushUnchanged,
  TrackAppStore: pushUnchanged,
  ...(isHybris && { TrackPLPCarouselSwipe: pushUnchanged }),
};

/** Events that a shop's settings can keep from the container. */
const SWITCHABLE_EVENTS = ['ProductList', 'BannerViewed', 'TrackEvent'];

/** The container of tags that the shop's marketing fills. */
export const tagManager = kitTracker(handlers, {
  async start() {
    const container = ConfigHelper.getGtmContainerId();
    if (!container) return false;
    await askKit(KIT, 'initialize', container);
    push('countryLanguage', {
      country: ConfigHelper.getCountryCode(),
      language: LocaleService.current().language,
    });
    return true;
  },
  isOn: (event) => !SWITCHABLE_EVENTS.includes(event.type) || !ConfigHelper.isEventDisallowed(event),
});
