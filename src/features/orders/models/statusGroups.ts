import type { CartLine } from '@/features/cart/models/CartLine';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { lineStatus } from './lineStatus';
import type { Order } from './Order';
import { type OrderState, STATE_NAMES } from './orderState';
import { createShipments } from './shipmentPlan';
import { type OrderShipment, parcelsOf, shipmentsOfOrder } from './shipmentsOfOrder';

const ARRIVED: readonly OrderState[] = ['delivered', 'collected'];

const LATER: readonly OrderState[] = ['returning', 'changing', 'placed', ...ARRIVED, 'cancelled', 'returned'];
/** Order of the groups: Hybris begins with shipped goods, Broadleaf with delivered ones. */
const GROUP_ORDER: readonly OrderState[] = isHybris
  ? ['shipped', 'processing', 'failed', 'ready', ...LATER]
  : [...ARRIVED, 'shipped', 'ready', 'processing', 'failed', ...LATER];

/** What was done with pieces, or is being done. */
export const STATE_OF_STATUS: Partial<Record<string, OrderState>> = {
  [lineStatus.Cancelled]: 'cancelled',
  [lineStatus.CancelInProgress]: 'changing',
  [lineStatus.Returned]: 'returned',
  [lineStatus.ReturnInProgress]: 'returning',
};

export interface StatusGroup {
  state: OrderState;
  /** In words: those of the parcel, if it has the same state. */
  stateName: string;
  shipment: OrderShipment;
  entries: CartLine[];
}

/** A cancelled or returned line has its own status, whatever its parcel's. */
const stateOf = ({ status }: CartLine, { consignment }: OrderShipment): OrderState =>
  STATE_OF_STATUS[status] ?? consignment.state;

/** Shipments with only their cancelled goods, or with all others. */
const filterByCancelled = (shipments: readonly OrderShipment[], isCancelled: boolean): OrderShipment[] =>
  shipments.map((shipment) => ({
    ...shipment,
    entries: shipment.entries.filter((entry) => (stateOf(entry, shipment) === 'cancelled') === isCancelled),
  }));

/** Separates cancelled goods of all parcels from the rest, which is numbered anew. */
export const separateCancelled = (
  shipments: readonly OrderShipment[],
): { live: OrderShipment[]; cancelled: CartLine[] } => ({
  live: createShipments(filterByCancelled(shipments, false)),
  cancelled: filterByCancelled(shipments, true).flatMap(({ entries }) => entries),
});

/** Groups the lines of an order by parcel, and within a parcel by state. Cancelled goods have no parcel's number. */
export function statusGroups(shipments: readonly OrderShipment[]): StatusGroup[] {
  const cancelledParts = filterByCancelled(shipments, true).map((part) => ({ ...part, title: '' }));
  const groups = [...separateCancelled(shipments).live, ...cancelledParts].flatMap((shipment) => {
    const byState = new Map<OrderState, CartLine[]>();
    for (const entry of shipment.entries) {
      const state = stateOf(entry, shipment);
      byState.set(state, [...(byState.get(state) ?? []), entry]);
    }
    const { consignment } = shipment;
    return [...byState].map(([state, entries]) => ({
      state,
      stateName: consignment.state === state ? consignment.stateName : I18nService.t(STATE_NAMES[state]),
      shipment,
      entries,
    }));
  });
  return groups.sort((one, other) => GROUP_ORDER.indexOf(one.state) - GROUP_ORDER.indexOf(other.state));
}

/** The groups of an order. Lists may leave out its articles, but tell its parcels or its state. */
export function partsOf(order: Order): StatusGroup[] {
  const groups = statusGroups(shipmentsOfOrder(order));
  if (groups.length > 0) return groups;
  return parcelsOf(order).map((consignment, at) => {
    const { state, stateName } = consignment;
    const shipment = { kind: 'ordinary' as const, key: `${at}`, title: '', entries: [], consignment };
    return { state, stateName, shipment, entries: [] };
  });
}

export function isWhollyCancelled(shipments: readonly OrderShipment[]): boolean {
  const { live, cancelled } = separateCancelled(shipments);
  return live.length === 0 && cancelled.length > 0;
}

export const hasArrived = ({ state }: Pick<StatusGroup, 'state'>): boolean => ARRIVED.includes(state);

/** True even when its goods were returned later. */
export const hasParcelArrived = ({ consignment }: OrderShipment): boolean =>
  ['delivered', 'collected', 'returning', 'returned'].includes(consignment.state);
