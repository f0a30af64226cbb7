import { ConfigHelper } from '@/config/ConfigHelper';
import { CartDeliveryModeMethod } from '@/features/cart/cartConstants';
import type { Cart } from '@/features/cart/models/Cart';

/** What a cart's delivery is called when the shopper fetches it. */
const COLLECTED = ['pickup', 'collection'];

/** How the delivery step is to open: as the basket was priced, as the last order came, or as the shop prefers. */
export function deliveryHint({ deliveryMode }: Cart, isAsBefore: boolean): string | undefined {
  const { cnc, hd, prev_order } = CartDeliveryModeMethod;
  if (ConfigHelper.isFreeShippingChargesHiddenInBasket()) {
    return COLLECTED.includes(deliveryMode?.code ?? '') ? cnc : hd;
  }
  if (isAsBefore) return prev_order;
  if (!ConfigHelper.getDelievryModeViaConfig()) return undefined;
  return ConfigHelper.getDeliveryMode() === 'home' ? hd : cnc;
}
