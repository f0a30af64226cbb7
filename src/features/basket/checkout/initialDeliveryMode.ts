import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';

/** Delivery modes of carts that are collected. */
const COLLECTED = ['pickup', 'collection'];

/** The delivery mode selected first: that of the basket's prices, of the last order, or the shop's default. */
export function initialDeliveryMode({ deliveryMode }: Cart, isAsBefore: boolean): string | undefined {
  if (ConfigHelper.isFreeShippingChargesHiddenInBasket()) {
    return COLLECTED.includes(deliveryMode?.code ?? '') ? 'cnc' : 'hd';
  }
  if (isAsBefore) return 'prev_order';
  if (!ConfigHelper.isDeliveryModeViaConfig()) return undefined;
  return ConfigHelper.getDeliveryMode() === 'home' ? 'hd' : 'cnc';
}
