import type { CartLine } from '@/features/cart/models/CartLine';
import { articlesOf } from '@/features/cart/models/entrySections';
import { changed, readModel } from '@/models/model';
import { roundAmount } from '@/utils/money';
import { pieceState } from '../returns/pieceState';
import { arrivalText } from './arrivalText';
import { Consignment, type ConsignmentItem } from './Consignment';
import type { Order } from './Order';
import { isOver, progressOf } from './orderState';
import { kindOf, numberedParcels, type Shipment, type ShipmentKind, shipmentsOf } from './shipmentPlan';

export interface OrderShipment extends Shipment {
  /** Missing while the way of delivery is unknown. */
  consignment?: Consignment;
}

export const isNamedBy =
  ({ entryNumber, cartItemId }: ConsignmentItem) =>
  (entry: CartLine): boolean =>
    cartItemId ? entry.cartItemID === cartItemId : entry.entryNumber === entryNumber;

/** Some pieces of a line with their share of its price. */
export function partOf(entry: CartLine, quantity: number): CartLine {
  const { totalPrice, quantity: all } = entry;
  if (quantity === all || !totalPrice) return entry;
  const value = roundAmount((totalPrice.value * quantity) / all);
  return changed(entry, { quantity, totalPrice: changed(totalPrice, { value }) });
}

const withStatus = (entry: CartLine, status = ''): CartLine => (status ? changed(entry, { status }) : entry);

function kindIn(
  { isCartTypeGiftCard }: Order,
  { clickCollect, fromStore }: Consignment,
  [first]: CartLine[],
): ShipmentKind {
  // Not every back end tells of a line that it comes by e-mail.
  if (isCartTypeGiftCard) return 'virtual';
  if (clickCollect) return 'collected';
  if (fromStore) return 'fromStore';
  return first ? kindOf(first) : 'ordinary';
}

/** Articles outside any parcel: all of them, or those still to be packed. */
export const unpackedOf = ({ entries, consignments }: Order): CartLine[] =>
  articlesOf(entries).filter(
    (entry) => !consignments.some((parcel) => parcel.entries.some((item) => isNamedBy(item)(entry))),
  );

/** Parcels of an order. An order without any counts as one, with its own status. */
export function parcelsOf({
  consignments,
  progressStatus,
  statusDisplay,
  clickCollect,
}: Order): Consignment[] {
  if (consignments.length > 0 || progressStatus === '') return consignments;
  return [readModel(Consignment, { progressStatus, statusDisplay, clickCollect })];
}

/** Unpacked articles travel as the order says. */
function unpackedShipments(order: Order): OrderShipment[] {
  const { isCollected, isCartTypeGiftCard, deliveryEstimateMessage } = order;
  // Parcels that don't name their content contain all of it.
  const [whole] = order.consignments.some(({ entries }) => entries.length > 0) ? [] : parcelsOf(order);
  const entries = unpackedOf(order);
  const shipments =
    isCartTypeGiftCard || isCollected
      ? numberedParcels([{ kind: isCartTypeGiftCard ? 'virtual' : 'collected', entries }])
      : shipmentsOf(entries);
  return shipments.map((shipment) => {
    const isPromised = shipment.kind === 'ordinary' || shipment.kind === 'collected';
    const message = shipment.message || (isPromised ? deliveryEstimateMessage : '');
    return { ...shipment, consignment: whole, message: whole && isOver(whole.state) ? '' : message };
  });
}

/** Shipments of an order: its parcels, and the lines that aren't packed yet. */
export function shipmentsOfOrder(order: Order): OrderShipment[] {
  const { entries: lines, consignments, created } = order;
  const articles = articlesOf(lines);
  const packed = consignments.map((consignment) => {
    const entries = consignment.entries.flatMap((item) => {
      const entry = articles.find(isNamedBy(item));
      return entry ? [withStatus(partOf(entry, item.quantity), pieceState(item, consignment).code)] : [];
    });
    const kind = kindIn(order, consignment, entries);
    const message = arrivalText(consignment, { kind, created });
    // A parcel without a day comes when its articles say.
    const isTold = message !== '' || consignment.estimatedDeliveryDate !== '' || isOver(consignment.state);
    const estimate = entries[0]?.estimatedDelivery || consignment.deliveryEstimateMessage;
    return { kind, entries, id: consignment.code, message: isTold ? message : estimate, consignment };
  });
  return numberedParcels([...packed, ...unpackedShipments(order)]);
}

/** The steps of a shipment; none once it has left its way. */
export const stepsOf = ({ kind, consignment }: OrderShipment) =>
  consignment
    ? progressOf(consignment.state, {
        isCollected: consignment.clickCollect,
        isVirtual: kind === 'virtual',
      })
    : [];
