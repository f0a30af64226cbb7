import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import type { Money } from './BroadleafCart';
import { createCartCaller } from './createCartCaller';
import { logAndRethrow } from './logAndRethrow';
import { paymentCalls } from './paymentCalls';

const CHECKOUT = 'api/checkout-operations';

const { carts: names } = callNames;
const { call } = createCartCaller(BLCheckoutClient, `${CHECKOUT}/cart`);

export interface DayRecord {
  /** Written as "2025-12-31". */
  date: string;
  /** "E" for an express day, "N" for any other. */
  deliveryPriority: string;
  deliveryCharges?: Money;
  slots: { id: string; startTime: string; endTime: string }[];
}

export interface DeliveryAvailability {
  deliverySlots?: { deliverySlots?: DayRecord[] }[];
  /** Goods of vendors: whether each article can be sent to the area. */
  dropshipSkuServiceability?: Record<string, boolean>;
  /** The day is agreed later. */
  reschedule?: boolean;
  courierDelivery?: boolean;
}

/** Checkout calls outside the cart service. Those about one cart go through `call`. */
export const CheckoutRepository = {
  ...paymentCalls,

  /** Starts the checkout with the shopper's default address. `referenceID` is that of its first fulfilment group. */
  startWithDefaultAddress: ({ cartId, referenceID }: { cartId: string; referenceID: string | number }) =>
    call(
      cartId,
      { method: 'post', url: `/start/${encodeURIComponent(referenceID)}` },
      { headers: blHeaders.context() },
      names.startCheckout,
    ),

  getDeliveryAvailability: ({ cartId, areaCode, zone }: { cartId: string; areaCode: string; zone: string }) =>
    logAndRethrow(
      'get GDMS Slots failed',
      call<DeliveryAvailability>(
        cartId,
        {
          method: 'get',
          url: `/delivery-slots/${encodeURIComponent(areaCode)}/${encodeURIComponent(zone || 'any')}`,
          expects: 'record',
        },
        undefined,
        names.getSlots,
      ),
    ),
};
