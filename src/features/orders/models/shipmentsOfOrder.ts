import type { Entries } from '@/features/cart/models/Entries';
import { articlesOf } from '@/features/cart/models/entrySections';
import { changed } from '@/models/model';
import { roundAmount } from '@/utils/money';
import { pieceState } from '../returns/pieceState';
import { arrivalText } from './arrivalText';
import type { Consignment, ConsignmentItem } from './Consignment';
import { ConsignmentUtils } from './ConsignmentUtils';
import type { Order } from './Order';
import { kindOf, numberedParcels, type Shipment, type ShipmentKind, shipmentsOf } from './shipmentPlan';

export interface OrderShipment extends Shipment {
  /** None where the order's parcels are not known yet. */
  consignment?: Consignment;
}

const isIn =
  ({ entryNumber, cartItemId }: ConsignmentItem) =>
  (entry: Entries): boolean =>
    cartItemId ? entry.cartItemID === cartItemId : entry.entryNumber === entryNumber;

/** Some pieces of a line, with their share of what it came to. */
export function partOf(entry: Entries, quantity: number): Entries {
  const { totalPrice, quantity: all } = entry;
  if (quantity === all || !totalPrice) return entry;
  const value = roundAmount((totalPrice.value * quantity) / all);
  return changed(entry, { quantity, totalPrice: changed(totalPrice, { value }) });
}

const withStatus = (entry: Entries, status = ''): Entries => (status ? changed(entry, { status }) : entry);

function kindIn(
  { isCartTypeGiftCard }: Order,
  { clickCollect, fromStore }: Consignment,
  [first]: Entries[],
): ShipmentKind {
  // Not every back end tells of a line that it comes by e-mail.
  if (isCartTypeGiftCard) return 'virtual';
  if (clickCollect) return 'collected';
  if (fromStore) return 'fromStore';
  return first ? kindOf(first) : 'ordinary';
}

/** Before anything is packed, only the order knows how it is to travel, and when. */
function plannedShipments(order: Order): OrderShipment[] {
  const { entries, isCollected, isCartTypeGiftCard, deliveryEstimateMessage } = order;
  const kind = isCartTypeGiftCard ? 'virtual' : 'collected';
  const shipments =
    isCartTypeGiftCard || isCollected
      ? numberedParcels([{ kind, entries: articlesOf(entries) }])
      : shipmentsOf(entries);
  return shipments.map((shipment) => {
    const isPromised = shipment.kind === 'ordinary' || shipment.kind === 'collected';
    return shipment.message || !isPromised ? shipment : { ...shipment, message: deliveryEstimateMessage };
  });
}

/** How an order travels: by its parcels, as soon as there are any. */
export function shipmentsOfOrder(order: Order): OrderShipment[] {
  const { entries: lines, consignments, created } = order;
  if (consignments.length === 0) return plannedShipments(order);
  const articles = articlesOf(lines);
  return numberedParcels(
    consignments.map((consignment) => {
      const entries = consignment.entries.flatMap((item) => {
        const entry = articles.find(isIn(item));
        return entry ? [withStatus(partOf(entry, item.quantity), pieceState(item, consignment).code)] : [];
      });
      const kind = kindIn(order, consignment, entries);
      const message = arrivalText(consignment, { kind, created });
      return { kind, entries, id: consignment.code, message, consignment };
    }),
  );
}

/** The steps of a shipment; none once it has left its way. */
export const stepsOf = ({ kind, consignment }: OrderShipment) =>
  consignment
    ? ConsignmentUtils.statesOf(
        ConsignmentUtils.totalStatusesForOrderType(consignment.clickCollect, kind === 'virtual'),
        consignment.progress,
      )
    : [];
