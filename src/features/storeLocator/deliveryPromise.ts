import { ConfigHelper } from '@/config/ConfigHelper';
import { CNC_KEY, PICKUP_KEY } from '@/utils/constants/orders';

/** The last fetched dates by kind of delivery. */
type DeliveryPromises = Partial<Record<string, { deliveryEstimateMessage?: string }>>;

export const isPromiseForStoresOn = (): boolean =>
  ConfigHelper.isEnableSLDPDeliveryPromise() && ConfigHelper.isEnableSLDPforCNC();

/** Time until an order is ready at a partner's; empty until it is known. */
export const readyAtPointText = (promises?: unknown): string =>
  ((promises ?? {}) as DeliveryPromises)[PICKUP_KEY]?.deliveryEstimateMessage ?? '';

/** Time until an order is ready in a store: the one for the chosen store, else the general one. */
export function readyText(isChosen: boolean, promises?: unknown): string {
  const { [CNC_KEY]: promise } = (promises ?? {}) as DeliveryPromises;
  const storeMessage = isChosen && isPromiseForStoresOn() ? promise?.deliveryEstimateMessage : '';
  return storeMessage || ConfigHelper.getGlobalMessage('delivery_proposition_message_for_cnc_store');
}
