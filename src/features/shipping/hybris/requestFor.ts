import { addressPayload } from '@/features/address/form/saveAddress.hybris';
import type { Address } from '@/models/Address';
import { type DeliveryChoice, isCollected } from '../models/deliveryChoice';

/** Who collects the order, and where. */
export interface ClickCollectStore {
  storeCode: string;
  customerName: string;
  email: string;
  mobileNumber: string;
  /** The shopper wants to collect there next time too. */
  defaultPOS: boolean;
  /** At a partner's station instead of in one of our stores. */
  collectionSelected: boolean;
}

/** What ends the delivery step, and what payment may send once more. */
export type BillingPayload = { code: string } & (
  | { isClickCollect: true; clickCollectStore: ClickCollectStore }
  | { isClickCollect: false; address: Record<string, unknown>; chosenAddress: Address }
);

/** The choice as the commerce back end is told of it at the end of the step. */
export function requestFor(
  choice: DeliveryChoice,
  cartCode: string,
  isDefaultStore: boolean,
): BillingPayload {
  const { mode, address, storeCode, pointId, collector } = choice;
  if (!isCollected(choice)) {
    const chosenAddress = address!;
    return {
      code: cartCode,
      isClickCollect: false,
      address: { id: chosenAddress.id, ...addressPayload(chosenAddress) },
      chosenAddress,
    };
  }
  return {
    code: cartCode,
    isClickCollect: true,
    clickCollectStore: {
      ...collector!,
      storeCode: (mode === 'store' ? storeCode : pointId) ?? '',
      defaultPOS: mode === 'store' && isDefaultStore,
      collectionSelected: mode === 'point',
    },
  };
}
