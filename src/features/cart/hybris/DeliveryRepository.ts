import { callNames } from '@/api/callNames';
import { QrtDeliveryData } from '@/models/delivery/QrtDeliveryData';
import { readModel } from '@/models/model';
import { Price } from '@/models/Price';
import type { Billing } from './BillingRepository';
import { CART_OR_REFUSAL, type CartCall, getFromCart, postToCart } from './CartRepository';

type Json = Record<string, unknown>;

/** The answer to a change of the delivery: the changed part of the cart, all of it, or nothing. */
export interface DeliveryAnswer {
  cart?: Json;
  /** Lines that the store of the area sends. */
  entries?: { entryNumber: number; isFulfillFromStore: boolean }[];
  deliveryEstimateData?: Json;
  deliveryEstimateMessage?: string;
}

const { carts: names } = callNames;

export const DeliveryRepository = {
  changeDelivery: (call: CartCall) =>
    postToCart<DeliveryAnswer>(call, '/deliverymode', names.changeDeliveryMode, 'nothing'),
  setPickUpPoint: (call: CartCall) =>
    postToCart<DeliveryAnswer>(call, '/pickuppoint', names.setPickUpPoint, 'nothing'),
  setDeliveryArea: (call: CartCall) =>
    postToCart<DeliveryAnswer>(call, '/ffslocation', names.saveLocationAndUpdateFFSDetails, 'nothing'),

  getSlots: async (call: CartCall): Promise<QrtDeliveryData> =>
    readModel(QrtDeliveryData, await getFromCart(call, '/slots', names.getSlots)),
  /** Retried at once after a failure: without an answer, this delivery isn't offered. */
  getSameDayCost: async (call: CartCall): Promise<Price> =>
    readModel(
      Price,
      await getFromCart(call, '/samedaycost', names.getSlots, ['value'], { isRepeatable: true }),
    ),
  /** The answer is empty when there is no estimate. */
  getDeliveryEstimate: (call: CartCall, area: string) =>
    getFromCart<Json>(
      call,
      `/deliveryestimate/${encodeURIComponent(area)}`,
      names.getDeliveryEstimate,
      'nothing',
    ),
  requestTabbyPreScore: (call: CartCall) => postToCart(call, '/tabbyprescore', names.getTabbyPreScoring),

  sendAddressAndGetCheckout: (call: CartCall) =>
    postToCart<Billing>(call, '/billingdetails', names.getBillingDetails, CART_OR_REFUSAL),
  sendPickUpAndGetCheckout: (call: CartCall) =>
    postToCart<Billing>(call, '/clickcollect', names.addClickCollect, CART_OR_REFUSAL),
};
