import { buildCartCall } from '../currentCart';
import type { CartIds } from '../state/CartRequests';
import { throwIfCartRefused } from '../state/cartValidation';
import type { Billing } from './BillingRepository';
import { DeliveryRepository } from './DeliveryRepository';

type Fields = Record<string, unknown>;

/** The request that ends the delivery step: the address, or the store with its collector. */
export interface DestinationRequest {
  isCollected: boolean;
  params: Fields;
  data: Fields;
}

/** Sends the order's destination. Only the answer has the payment's data, so the request is kept, to be repeated. */
export async function sendDestinationAndGetCheckout(
  ids: CartIds,
  destination: DestinationRequest,
): Promise<Billing> {
  const { sendAddressAndGetCheckout, sendPickUpAndGetCheckout } = DeliveryRepository;
  const send = destination.isCollected ? sendPickUpAndGetCheckout : sendAddressAndGetCheckout;
  return {
    ...throwIfCartRefused(await send(await buildCartCall(ids, destination.params, destination.data))),
    destination,
  };
}
