import { ConfigHelper } from '@/config/ConfigHelper';
import { askKit, tellKit } from '@/platform/OutsideKit';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { ATTTrackingManager } from '@/platform/Tracking';
import { type Basket, idOf, type Product, priceOf } from './items';
import { kitTracker } from './kitTracker';

const KIT = 'Facebook';
const CONTENT_TYPE = { fb_content_type: 'product' };

const currency = () => ({ fb_currency: ConfigHelper.getISOCurrencyCode() });

const content = ({ lines }: Basket): string =>
  JSON.stringify(
    lines.map((line) => ({
      id: idOf(line),
      quantity: line.quantity,
      item_price: line.unitPrice,
    })),
  );
const countLines = ({ lines }: Basket): string => String(lines.length || 1);

const aboutProduct = (product: Product) => ({
  ...CONTENT_TYPE,
  fb_content_id: idOf(product),
  ...currency(),
});

/** Searches have the value 0. `isMeasured` is true for events that iOS measures too. */
function report(name: string, value: number, parameters: object, isMeasured = true): void {
  if (PlatformUtils.isIOS() && isMeasured && !ConfigHelper.shouldDisableFacebookAEMEventTracking()) {
    tellKit(KIT, 'recordAEMEvents', name, {
      ...(name !== 'fb_mobile_search' && { currency: ConfigHelper.getISOCurrencyCode(), priceValue: value }),
      parameters,
    });
  }
  if (ConfigHelper.shouldDisableFacebookEventTracking()) return;
  if (name === 'fb_mobile_purchase') {
    tellKit(KIT, 'logPurchase', value, ConfigHelper.getISOCurrencyCode(), parameters);
  } else tellKit(KIT, 'logEvent', name, value, parameters);
}

/** Tells the kit at each start, and as soon as the shopper has answered the iPhone's question. */
async function tellTracking(): Promise<void> {
  if (!PlatformUtils.isIOS()) return;
  const isAllowed = (await ATTTrackingManager.getATTTrackingStatus()) === 'authorized';
  const isEnabled = isAllowed && ConfigHelper.shouldEnableAdvertiserTrackingFb();
  await askKit(KIT, 'setAdvertiserTrackingEnabled', isEnabled);
}

/** Reports the six steps that advertising is measured by. */
export const facebook = kitTracker(
  {
    AdvertisingId: tellTracking,
    ProductSearch({ searchString = '', isSuccess }) {
      const parameters = { ...CONTENT_TYPE, fb_search_string: searchString, fb_success: isSuccess ? 1 : 0 };
      report('fb_mobile_search', 0, parameters, searchString !== '');
    },
    ProductView: ({ product }) =>
      product && report('fb_mobile_content_view', product.price, aboutProduct(product), product.price > 0),
    AddToWishlist: ({ product }) =>
      product && report('fb_mobile_add_to_wishlist', priceOf(product), aboutProduct(product)),
    AddToCart({ product, quantity = 1 }) {
      if (!product) return;
      const item = { id: product.code, quantity, item_price: priceOf(product) };
      const parameters = { ...CONTENT_TYPE, fb_content: JSON.stringify(item), ...currency() };
      report('fb_mobile_add_to_cart', priceOf(product), parameters);
    },
    InitiateCheckout: ({ cart, hasPaymentInfo }) =>
      cart &&
      report('fb_mobile_initiated_checkout', cart.total, {
        fb_payment_info_available: hasPaymentInfo ? '1' : '0',
        fb_num_items: countLines(cart),
        fb_content: content(cart),
        ...currency(),
      }),
    Purchase: ({ order }) =>
      order &&
      report('fb_mobile_purchase', order.total, {
        ...CONTENT_TYPE,
        fb_content: content(order),
        ...currency(),
        fb_num_items: countLines(order),
      }),
  },
  {
    async start() {
      await tellTracking();
      return true;
    },
  },
);
