import { addressPayload } from '@/features/address/services/bookCalls.hybris';
import { type DeliveryChoice, isCollected } from '../models/deliveryChoice';

/** The store, and the person who collects the order. */
interface ClickCollectStore {
  storeCode: string;
  customerName: string;
  email: string;
  mobileNumber: string;
  /** The shopper wants to collect there next time too. */
  defaultPOS: boolean;
  /** True for a partner's station, false for the group's own stores. */
  collectionSelected: boolean;
}

/** The request that ends the delivery step. */
export type BillingPayload =
  | { isClickCollect: true; clickCollectStore: ClickCollectStore }
  | { isClickCollect: false; address: Record<string, unknown> };

/** The choice in the commerce back end's form, at the end of the step. */
export function requestFor(choice: DeliveryChoice, isDefaultStore: boolean): BillingPayload {
  const { mode, address, storeCode, pointId, collector } = choice;
  if (!isCollected(choice)) {
    return { isClickCollect: false, address: { id: address!.id, ...addressPayload(address!) } };
  }
  return {
    isClickCollect: true,
    clickCollectStore: {
      ...collector!,
      storeCode: (mode === 'store' ? storeCode : pointId) ?? '',
      defaultPOS: mode === 'store' && isDefaultStore,
      collectionSelected: mode === 'point',
    },
  };
}
