import { ConfigHelper } from '@/config/ConfigHelper';
import type { Entries } from '@/features/cart/models/Entries';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { CancelReturnUtils } from './CancelReturnUtils';
import type { Consignment } from './Consignment';
import { ConsignmentProgressStatus as Status } from './ConsignmentUtils';
import { numberedParcels } from './shipmentPlan';
import type { OrderShipment } from './shipmentsOfOrder';

/** How a part of an order stands, as the list of orders tells them apart. */
export type OrderState =
  | 'placed'
  | 'processing'
  | 'ready'
  | 'shipped'
  | 'delivered'
  | 'collected'
  | 'changing'
  | 'cancelled'
  | 'returned';

export const STATE_NAMES: Record<OrderState, TextKey> = {
  placed: 'myAccount:placed',
  processing: 'myAccount:processing',
  ready: 'myAccount:readyForCollection',
  shipped: 'myAccount:shipped',
  delivered: 'myAccount:delivered',
  collected: 'myAccount:collected',
  changing: 'myAccount:returning',
  cancelled: 'myAccount:cancelled',
  returned: 'myAccount:returned',
};

/** What stands on top: one root begins with what is on its way, the other with what has arrived. */
const ORDER: OrderState[] = isHybris
  ? [
      'shipped',
      'processing',
      'ready',
      'changing',
      'placed',
      'delivered',
      'collected',
      'cancelled',
      'returned',
    ]
  : [
      'delivered',
      'collected',
      'shipped',
      'ready',
      'processing',
      'changing',
      'placed',
      'cancelled',
      'returned',
    ];

const OF_PARCEL: Partial<Record<string, OrderState>> = {
  [Status.OrderStatusSubmitted]: 'placed',
  [Status.OrderStatusPlaced]: 'placed',
  [Status.OrderStatusProcessing]: 'processing',
  [Status.OrderStatusReadyToCollect]: 'ready',
  [Status.OrderStatusShipped]: 'shipped',
  [Status.OrderStatusDelivered]: 'delivered',
  [Status.OrderStatusCollected]: 'collected',
  [Status.OrderStatusCancelled]: 'cancelled',
  [Status.OrderStatusReturned]: 'returned',
  [Status.OrderStatusReturnRequested]: 'changing',
};
const { Cancelled, CancelInProgress, Returned, ReturnInProgress } = CancelReturnUtils.EntryCancelReturnStatus;
const OF_LINE: Partial<Record<string, OrderState>> = {
  [Cancelled]: 'cancelled',
  [CancelInProgress]: 'changing',
  [Returned]: 'returned',
  [ReturnInProgress]: 'changing',
};

export interface StatusGroup {
  state: OrderState;
  shipment: OrderShipment;
  entries: Entries[];
}

/** As the configuration counts them, from 1. */
const COUNTED: OrderState[] = [
  'placed',
  'processing',
  'ready',
  'collected',
  'shipped',
  'delivered',
  'changing',
  'cancelled',
  'returned',
];

/** One back end may get new words for where a parcel is, which the configuration then explains. */
const explained = (word: string): OrderState | undefined =>
  isHybris ? COUNTED[Number(ConfigHelper.getNPSOrderStatus()[word]?.value) - 1] : undefined;

export const stateOfParcel = ({ progressStatus, progress }: Consignment): OrderState =>
  explained(progressStatus) ?? OF_PARCEL[progress] ?? 'placed';

/** A line that was cancelled or sent back says so itself, wherever its parcel is. */
const stateOf = ({ status }: Entries, { consignment }: OrderShipment): OrderState =>
  OF_LINE[status] ?? (consignment ? stateOfParcel(consignment) : 'placed');

/** The parts of an order as its card lists them: parcel by parcel, and within one by how its lines stand. */
export function statusGroups(shipments: readonly OrderShipment[]): StatusGroup[] {
  const groups = shipments.flatMap((shipment) => {
    const byState = new Map<OrderState, Entries[]>();
    for (const entry of shipment.entries) {
      const state = stateOf(entry, shipment);
      byState.set(state, [...(byState.get(state) ?? []), entry]);
    }
    return [...byState].map(([state, entries]) => ({ state, shipment, entries }));
  });
  return groups.sort((one, other) => ORDER.indexOf(one.state) - ORDER.indexOf(other.state));
}

/** What still comes or has come, numbered anew, and what was cancelled of all parcels. */
export function partCancelled(shipments: readonly OrderShipment[]): {
  live: OrderShipment[];
  cancelled: Entries[];
} {
  const isGone = (shipment: OrderShipment) => (entry: Entries) => stateOf(entry, shipment) === 'cancelled';
  return {
    live: numberedParcels(
      shipments.map((shipment) => ({
        ...shipment,
        entries: shipment.entries.filter((entry) => !isGone(shipment)(entry)),
      })),
    ),
    cancelled: shipments.flatMap((shipment) => shipment.entries.filter(isGone(shipment))),
  };
}

export const hasArrived = ({ state }: StatusGroup): boolean => state === 'delivered' || state === 'collected';

/** Whatever became of its goods since. */
export const hasParcelArrived = ({ consignment }: OrderShipment): boolean =>
  ['delivered', 'collected', 'changing', 'returned'].includes(OF_PARCEL[consignment?.progress ?? ''] ?? '');
