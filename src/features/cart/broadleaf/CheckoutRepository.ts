import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import type { BroadleafCart, Money } from './BroadleafCart';
import { createCartCaller } from './createCartCaller';
import { logIfFails } from './logIfFails';
import { paymentCalls } from './paymentCalls';

const CHECKOUT = 'api/checkout-operations';

const { carts: names } = callNames;
const { call } = createCartCaller(BLCheckoutClient, `${CHECKOUT}/cart`);

const encodePathPart = (value: string | number): string => encodeURIComponent(value);

export interface StartCheckout {
  cartId: string;
  /** Id of the first fulfilment group. */
  referenceID: string | number;
}

export interface DayRecord {
  /** Written as "2025-12-31". */
  date: string;
  /** "E" for an express day, "N" for any other. */
  deliveryPriority: string;
  deliveryCharges?: Money;
  slots: { id: string; startTime: string; endTime: string }[];
}

export interface SlotAnswer {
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

  /** Prepares the cart with the shopper's usual choices. */
  startCheckout: ({ cartId, referenceID }: StartCheckout): Promise<BroadleafCart> =>
    call(
      cartId,
      { method: 'post', url: `/start/${encodePathPart(referenceID)}` },
      { headers: blHeaders.context() },
      names.startCheckout,
    ),

  getLargeItemSlots: (request: { cartId: string; areaCode: string; deliveryZoneCode?: string }) =>
    logIfFails(
      'get GDMS Slots failed',
      call<SlotAnswer>(
        request.cartId,
        {
          method: 'get',
          url: `/delivery-slots/${encodePathPart(request.areaCode)}/${encodePathPart(request.deliveryZoneCode || 'any')}`,
          expects: 'record',
        },
        undefined,
        names.getSlots,
      ),
    ),
};
