import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { getMainFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { findLastSentFulfillment } from '@/features/cart/broadleaf/lastSentFulfillment';
import { wayCodes } from '@/features/orders/waysToPay';

interface DeliveryGroup {
  attributes?: { paymentMode?: string; COD_STATUS?: string };
}

/** The way to pay that a cart's delivery names, else the one that this phone has sent with it. */
export function readPaymentWayCode(cart: BroadleafCart): string | undefined {
  const group: DeliveryGroup | undefined = getMainFulfillmentGroup(cart);
  const { paymentMode, COD_STATUS } = group?.attributes ?? {};
  if (paymentMode) return paymentMode;
  if (COD_STATUS === 'SELECTED') return wayCodes.COD;
  const sentWay = (findLastSentFulfillment(cart) as DeliveryGroup | undefined)?.attributes?.paymentMode;
  // Another phone has chosen something else since.
  return COD_STATUS && sentWay === wayCodes.COD ? undefined : sentWay;
}
