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
    postToCart<DeliveryAnswer>(call, '/deliverymode', names.changeDeliveryMode, ['status']),
  setPickUpPoint: (call: CartCall) => postToCart<DeliveryAnswer>(call, '/pickuppoint', names.setPickUpPoint),
  saveLocationAndUpdateFFSDetails: (call: CartCall) =>
    postToCart<DeliveryAnswer>(call, '/ffslocation', names.saveLocationAndUpdateFFSDetails),

  getSlots: async (call: CartCall): Promise<QrtDeliveryData> =>
    ObjectMapper.deserialize(QrtDeliveryData, await getOfCart(call, '/slots', names.getSlots)),
  sameDayDeliveryCost: async (call: CartCall): Promise<Price> =>
    ObjectMapper.deserialize(Price, await getOfCart(call, '/samedaycost', names.getSlots, ['value'])),
  /** Without an estimate the answer is empty. */
  getDeliveryEstimate: (call: CartCall, area: string) =>
    getOfCart<Json>(
      call,
      `/deliveryestimate/${encodeURIComponent(area)}`,
      names.getDeliveryEstimate,
      'nothing',
    ),
  getTabbyPreScoring: (call: CartCall) => postToCart(call, '/tabbyprescore', names.getTabbyPreScoring),

  getBillingDetails: (call: CartCall) =>
    postToCart<Json>(call, '/billingdetails', names.getBillingDetails, ['cart']),
  addClickCollect: (call: CartCall) =>
    postToCart<Json>(call, '/clickcollect', names.addClickCollect, ['cart']),
};
