import { ConfigHelper } from '@/config/ConfigHelper';
import { askKit, tellKit } from '@/platform/OutsideKit';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { ATTTrackingManager } from '@/platform/Tracking';
import type { AnalyticsEvent } from '../EventType';
import { type Basket, idOf, priceOf } from './items';
import { kitTracker } from './kitTracker';

const KIT = 'Facebook';
const CONTENT_TYPE = { fb_content_type: 'product' };

interface FacebookEvent {
  name: string;
  /** The event's value; searches have none. */
  value?: number;
  parameters: Record<string, unknown>;
  /** True for events that iOS measures too. */
  isMeasured?: boolean;
}

const currency = () => ({ fb_currency: ConfigHelper.getISOCurrencyCode() });

const content = ({ lines }: Basket): string =>
  JSON.stringify(
    lines.map((line) => ({
      id: line.colourCode || line.code,
      quantity: line.quantity,
      item_price: line.unitPrice,
    })),
  );
const countLines = ({ lines }: Basket): string => String(lines.length || 1);

/** The six steps that advertising is measured by. */
function facebookEventOf({ type, payload }: AnalyticsEvent): FacebookEvent | undefined {
  switch (type) {
    case 'ProductSearch': {
      const { searchString = '', isSuccess } = payload;
      const parameters = { ...CONTENT_TYPE, fb_search_string: searchString, fb_success: isSuccess ? 1 : 0 };
      return { name: 'fb_mobile_search', parameters, isMeasured: searchString !== '' };
    }
    case 'ProductView': {
      const { product } = payload;
      if (!product) return undefined;
      const parameters = { ...CONTENT_TYPE, fb_content_id: idOf(product), ...currency() };
      return {
        name: 'fb_mobile_content_view',
        value: product.price,
        parameters,
        isMeasured: product.price > 0,
      };
    }
    case 'AddToWishlist': {
      const { product } = payload;
      if (!product) return undefined;
      const parameters = { ...CONTENT_TYPE, fb_content_id: idOf(product), ...currency() };
      return { name: 'fb_mobile_add_to_wishlist', value: priceOf(product), parameters };
    }
    case 'AddToCart': {
      const { product, quantity = 1 } = payload;
      if (!product) return undefined;
      const item = { id: product.code, quantity, item_price: priceOf(product) };
      const parameters = { ...CONTENT_TYPE, fb_content: JSON.stringify(item), ...currency() };
      return { name: 'fb_mobile_add_to_cart', value: priceOf(product), parameters };
    }
    case 'InitiateCheckout': {
      const { cart, hasPaymentInfo } = payload;
      if (!cart) return undefined;
      const parameters = {
        fb_payment_info_available: hasPaymentInfo ? '1' : '0',
        fb_num_items: countLines(cart),
        fb_content: content(cart),
        ...currency(),
      };
      return { name: 'fb_mobile_initiated_checkout', value: cart.total, parameters };
    }
    case 'Purchase': {
      const { order } = payload;
      if (!order) return undefined;
      const parameters = {
        ...CONTENT_TYPE,
        fb_content: content(order),
        ...currency(),
        fb_num_items: countLines(order),
      };
      return { name: 'fb_mobile_purchase', value: order.total, parameters };
    }
    default:
      return undefined;
  }
}

function report(_: object, event: AnalyticsEvent): void {
  const facebookEvent = facebookEventOf(event);
  if (!facebookEvent) return;
  const { name, value = 0, parameters, isMeasured = true } = facebookEvent;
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

export const facebook = kitTracker(
  {
    AdvertisingId: tellTracking,
    ProductSearch: report,
    ProductView: report,
    AddToWishlist: report,
    AddToCart: report,
    InitiateCheckout: report,
    Purchase: report,
  },
  {
    async start() {
      await tellTracking();
      return true;
    },
  },
);
