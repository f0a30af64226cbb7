import { addressPayload } from '@/features/address/services/bookCalls.hybris';
import { type DeliveryChoice, isPickupChosen } from '../models/deliveryChoice';

/** The choice in the commerce back end's form, at the end of the step. */
export function buildDeliveryPayload(choice: DeliveryChoice, isDefaultStore: boolean) {
  const { mode, address, storeCode, pointId, collector } = choice;
  if (!isPickupChosen(choice)) {
    return { isClickCollect: false as const, address: { id: address!.id, ...addressPayload(address!) } };
  }
  return {
    isClickCollect: true as const,
    clickCollectStore: {
      ...collector!,
      storeCode: (mode === 'store' ? storeCode : pointId) ?? '',
      defaultPOS: mode === 'store' && isDefaultStore,
      // A partner's station, not one of the group's own stores.
      collectionSelected: mode === 'point',
    },
  };
}
