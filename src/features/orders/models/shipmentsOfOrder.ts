import type { CartLine } from '@/features/cart/models/CartLine';
import { articlesOf } from '@/features/cart/models/entrySections';
import { copyWith, readModel } from '@/models/model';
import { roundAmount } from '@/utils/money';
import { pieceState } from '../returns/pieceState';
import { appointmentText, arrivalText } from './arrivalText';
import { Consignment, type ConsignmentItem } from './Consignment';
import type { Order } from './Order';
import { isDeliveryOver, progressOf } from './orderState';
import {
  kindOf,
  numberedParcels,
  type Parcel,
  type Shipment,
  type ShipmentKind,
  shipmentsOf,
} from './shipmentPlan';

export interface OrderShipment extends Shipment {
  /** Missing while no parcel is known. */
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
  return copyWith(entry, { quantity, totalPrice: copyWith(totalPrice, { value }) });
}

const withStatus = (entry: CartLine, status = ''): CartLine => (status ? copyWith(entry, { status }) : entry);

function kindIn({ isOfGiftCards }: Order, { clickCollect }: Consignment, [first]: CartLine[]): ShipmentKind {
  // Not every back end marks lines that come by e-mail.
  if (isOfGiftCards) return 'virtual';
  if (clickCollect) return 'collected';
  return first ? kindOf(first) : 'ordinary';
}

/** Articles outside any parcel: all of them, or those still to be packed. */
export const unpackedOf = ({ entries, consignments }: Order): CartLine[] =>
  articlesOf(entries).filter(
    (entry) => !consignments.some((parcel) => parcel.entries.some((item) => isNamedBy(item)(entry))),
  );

/** Parcels of an order. An order without any counts as one, with its own status and day. */
export function parcelsOf(order: Order): Consignment[] {
  const { consignments, progressStatus, statusDisplay, clickCollect, estimatedDeliveryDate } = order;
  if (consignments.length > 0 || progressStatus === '') return consignments;
  return [readModel(Consignment, { progressStatus, statusDisplay, clickCollect, estimatedDeliveryDate })];
}

/** The chosen time for collecting an order; empty without one, or once all is collected. */
export function chosenPickUp(order: Order): string {
  const { appointment } = order;
  const parcels = parcelsOf(order);
  const isFetched = parcels.length > 0 && parcels.every(({ state }) => isDeliveryOver(state));
  return appointment && !isFetched ? appointmentText(appointment.day, appointment.time) : '';
}

/** Delivery date of a shipment in words. A parcel without a date has that of its articles. */
function messageOf(order: Order, { kind, entries: [first] }: Parcel, parcel: Consignment, estimate: string) {
  const { created, appointment } = order;
  const due = parcel.estimatedDeliveryDate;
  const dated = due ? parcel : copyWith(parcel, { estimatedDeliveryDate: first?.estimatedDeliveryDate });
  const message = arrivalText(dated, { kind, created, appointment });
  const hasOwnMessage = message !== '' || due !== '' || isDeliveryOver(parcel.state);
  return hasOwnMessage ? message : first?.estimatedDelivery || estimate;
}

/** Shipments of articles that are in no parcel yet. */
function unpackedShipments(order: Order): OrderShipment[] {
  const { isCollected, isOfGiftCards, deliveryEstimateMessage } = order;
  // Parcels that don't name their content contain all of it.
  const [whole] = order.consignments.some(({ entries }) => entries.length > 0) ? [] : parcelsOf(order);
  const entries = unpackedOf(order);
  const shipments =
    isOfGiftCards || isCollected
      ? numberedParcels([{ kind: isOfGiftCards ? 'virtual' : 'collected', entries }])
      : shipmentsOf(entries);
  const parcel = whole ?? readModel(Consignment, {});
  return shipments.map((shipment) => {
    const isPromised = shipment.kind === 'ordinary' || shipment.kind === 'collected';
    const message = messageOf(order, shipment, parcel, isPromised ? deliveryEstimateMessage : '');
    return { ...shipment, consignment: whole, message };
  });
}

/** Shipments of an order: its parcels, and the lines that aren't packed yet. */
export function shipmentsOfOrder(order: Order): OrderShipment[] {
  const { entries: lines, consignments } = order;
  const articles = articlesOf(lines);
  const packed = consignments.map((consignment) => {
    const entries = consignment.entries.flatMap((item) => {
      const entry = articles.find(isNamedBy(item));
      return entry ? [withStatus(partOf(entry, item.quantity), pieceState(item, consignment).code)] : [];
    });
    const parcel = { kind: kindIn(order, consignment, entries), entries, id: consignment.code, consignment };
    return { ...parcel, message: messageOf(order, parcel, consignment, consignment.deliveryEstimateMessage) };
  });
  return numberedParcels([...packed, ...unpackedShipments(order)]);
}

/** Delivery steps of a shipment; none if it was cancelled, returned or not delivered. */
export const stepsOf = ({ kind, consignment }: OrderShipment) =>
  consignment
    ? progressOf(consignment.state, {
        isCollected: consignment.clickCollect,
        isVirtual: kind === 'virtual',
      })
    : [];
