import { HybrisApiNames } from '@/api/HybrisApiNames';
import { QrtDeliveryData } from '@/models/delivery/QrtDeliveryData';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Price } from '@/models/Price';
import { type CartCall, getOfCart, postToCart } from './CartRepository';

type Json = Record<string, unknown>;

/** What a change of the delivery answers: of the cart no more than it concerns, or all of it. */
export interface DeliveryAnswer {
  status?: string;
  message?: string;
  cart?: Json;
  /** Which lines the store of the area sends. */
  entries?: { entryNumber: number; isFulfillFromStore: boolean }[];
  deliveryEstimateData?: Json;
  deliveryEstimateMessage?: string;
}

const { carts: names } = HybrisApiNames;

/** How a cart travels, as the commerce back end is told and tells it. */
export const DeliveryRepository = {
  changeDeliveryMode: (call: CartCall) =>
    postToCart(call, '/deliverymode', names.changeDeliveryMode) as Promise<DeliveryAnswer>,
  setPickUpPoint: (call: CartCall) =>
    postToCart(call, '/pickuppoint', names.setPickUpPoint) as Promise<DeliveryAnswer>,
  saveLocationAndUpdateFFSDetails: (call: CartCall) =>
    postToCart(call, '/ffslocation', names.saveLocationAndUpdateFFSDetails) as Promise<DeliveryAnswer>,

  getSlots: async (call: CartCall): Promise<QrtDeliveryData> =>
    ObjectMapper.deserialize(QrtDeliveryData, await getOfCart(call, '/slots', names.getSlots)),
  sameDayDeliveryCost: async (call: CartCall): Promise<Price> =>
    ObjectMapper.deserialize(Price, await getOfCart(call, '/samedaycost', names.getSlots)),
  getDeliveryEstimate: (call: CartCall, area: string) =>
    getOfCart(
      call,
      `/deliveryestimate/${encodeURIComponent(area)}`,
      names.getDeliveryEstimate,
    ) as Promise<Json>,
  getTabbyPreScoring: (call: CartCall) => postToCart(call, '/tabbyprescore', names.getTabbyPreScoring),

  getBillingDetails: (call: CartCall) =>
    postToCart(call, '/billingdetails', names.getBillingDetails) as Promise<Json>,
  addClickCollect: (call: CartCall) =>
    postToCart(call, '/clickcollect', names.addClickCollect) as Promise<Json>,
};
