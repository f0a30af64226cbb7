import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { tellKit } from '@/platform/OutsideKit';
import { idOf, isLine, type Line, type Product, priceOf } from './items';
import { type FactsOf, kitTracker } from './kitTracker';

const KIT = 'Vue';

/** The personalisation engine's request that has decided on Vue's rails. */
let engineRequest = '';

const send = (name: string, properties: object, correlationId = ''): void =>
  tellKit(
    KIT,
    'trackEvent',
    name,
    {
      ...properties,
      currency: ConfigHelper.getISOCurrencyCode(),
      language: LocaleService.current().language,
      medium: 'varnel',
      ...(engineRequest && { monetate_request_id: engineRequest }),
    },
    correlationId,
  );

const sendVueEvent = ({ event_name: name, correlationId, ...facts }: FactsOf<'VueEvent'>): void => {
  if (name) send(name, facts, correlationId);
};

const setUser = (id = ''): void => tellKit(KIT, 'setUser', id);

const productOf = (product: Product | Line) => ({
  source_prodid: idOf(product),
  product_price: String(priceOf(product)),
  ...(isLine(product) && { quantity: product.quantity }),
});

const sendProductEvent =
  (name: string, more: object = {}) =>
  ({ product, vueRecoInfo }: FactsOf<'AddToCart'>): void => {
    if (product) send(name, { ...productOf(product), ...vueRecoInfo, ...more }, vueRecoInfo?.correlationId);
  };

const sendQuantityEvent =
  (name: string) =>
  ({ product, vueRecoInfo, ...facts }: FactsOf<'ProductQauntityDidUpdate'>): void => {
    const { quantity, isReducedQuantity, size, pageSource } = facts;
    sendProductEvent(name, { quantity, isReducedQuantity, size, pageSource })({ product, vueRecoInfo });
  };

/** Tells the recommendation service which of its rails are viewed, pressed and bought from. */
export const vue = kitTracker(
  {
    VueEvent: sendVueEvent,
    pageViewed: sendVueEvent,
    TrackUserID: ({ value }) => value && setUser(value),
    SignIn: ({ type }) => send('signIn', { type }),
    SignOut: () => setUser(),
    AddToCart: sendQuantityEvent('addToCart'),
    ProductQauntityDidUpdate: sendQuantityEvent('updateQuantity'),
    AddToWishlist: sendProductEvent('wishlist', { added: true }),
    RemoveFromWishList: sendProductEvent('wishlist', { added: false }),
    RemoveFromCart: ({ cartItem }) => cartItem && send('removeFromCart', productOf(cartItem)),
    VueBasketContinueEvent: ({ cart }) =>
      cart && send('basketContinue', { products: cart.lines.map(productOf) }),
    Purchase({ order }) {
      if (!order) return;
      send('buy', { order_id: order.number, total: order.total, products: order.lines.map(productOf) });
    },
    VueEnableChanged({ monetateRequestId = '' }) {
      engineRequest = monetateRequestId;
    },
  },
  { isOn: () => ConfigHelper.isVueEnabled() },
);
