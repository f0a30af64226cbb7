import { ConfigHelper } from '@/config/ConfigHelper';
import type { DeliveryPromises } from '@/features/session/state/UserActions';
import { CNC_KEY, PICKUP_KEY } from '@/utils/constants/orders';

export const isPromiseForStoresOn = (): boolean =>
  ConfigHelper.isEnableSLDPDeliveryPromise() && ConfigHelper.isEnableSLDPforCNC();

/** Time until an order is ready at a partner's; empty until it is known. */
export const readyAtPointText = (promises: DeliveryPromises | null): string =>
  promises?.[PICKUP_KEY]?.deliveryEstimateMessage ?? '';

/** Time until an order is ready in a store: the one for the chosen store, else the general one. */
export function readyText(isChosen: boolean, promises: DeliveryPromises | null): string {
  const storeMessage = isChosen && isPromiseForStoresOn() && promises?.[CNC_KEY]?.deliveryEstimateMessage;
  return storeMessage || ConfigHelper.getGlobalMessage('delivery_proposition_message_for_cnc_store');
}
