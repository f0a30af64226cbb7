import type { Cart } from '@/features/cart/models/Cart.hybris';
import { courierTitle } from '@/features/cart/models/deliveryRows';
import { getRowsWithPayments } from '@/features/cart/models/getRowsWithPayments';
import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { type Shipment, shipmentsOf } from '@/features/orders/models/shipmentPlan';
import { deliveryEstimateText } from '../hybris/deliveryEstimateText';
import { promiseText } from '../texts/promiseText';

interface Days {
  /** Text for areas whose parcels may come sooner. */
  earlyText?: string;
  appointment?: string;
}

/** The day of a cart's only parcel. A vendor's doesn't depend on the hour of the order. */
function getParcelDay(cart: Cart, { kind, message }: Shipment): string {
  const deliveryEstimateMessage = deliveryEstimateText({ cart });
  return kind === 'vendor'
    ? message || deliveryEstimateMessage
    : promiseText({ ...cart.deliveryEstimateData, deliveryEstimateMessage });
}

/** The order's amounts, with each delivery day and the payments so far. */
export function buildAmountRows(cart: Cart, { earlyText, appointment = '' }: Days): OrderSubTotalSummary[] {
  const rows = getRowsWithPayments(cart, cart.rowsByDelivery);
  const [shipment, ...otherShipments] = shipmentsOf(cart.entries);
  // The cart's estimate is the courier's, so it is true only when everything comes in one parcel.
  const isOneParcel =
    shipment && otherShipments.length === 0 && !['fromStore', 'largeItems'].includes(shipment.kind);
  const promise = isOneParcel ? [earlyText, getParcelDay(cart, shipment)].filter(Boolean).join(' · ') : '';
  const getDay = ({ isForLargeItems, title }: OrderSubTotalSummary): string => {
    if (isForLargeItems) return appointment;
    return title === courierTitle() ? promise : '';
  };
  return rows.map((row) => ({ ...row, description: getDay(row) || row.description }));
}
