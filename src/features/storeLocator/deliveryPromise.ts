import { ConfigHelper } from '@/config/ConfigHelper';
import { CNC_KEY, PICKUP_KEY } from '@/utils/constants/orders';

interface Promised {
  deliveryEstimateMessage?: string;
}

/** By kind of delivery, as it was last fetched. */
type DeliveryPromises = Partial<Record<string, Promised>>;

export const isPromiseForStoresOn = (): boolean =>
  ConfigHelper.isEnableSLDPDeliveryPromise() && ConfigHelper.isEnableSLDPforCNC();

/** When an order is ready at a partner's shop; empty while nobody has said. */
export const readyAtPointText = (promises?: unknown): string =>
  ((promises ?? {}) as DeliveryPromises)[PICKUP_KEY]?.deliveryEstimateMessage ?? '';

/** When an order is ready in a store: what was promised for the chosen one, else what holds for all. */
export function readyText(isChosen: boolean, promises?: unknown): string {
  const { [CNC_KEY]: promise } = (promises ?? {}) as DeliveryPromises;
  const own = isChosen && isPromiseForStoresOn() ? promise?.deliveryEstimateMessage : '';
  return own || ConfigHelper.getGlobalMessage('delivery_proposition_message_for_cnc_store');
}
