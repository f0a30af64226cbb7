import type { Cart } from '@/features/cart/models/Cart.hybris';
import { courierTitles } from '@/features/cart/models/deliveryRows';
import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { tenderRows } from '@/features/cart/models/tenderRows';
import { shipmentsOf } from '@/features/orders/models/shipmentPlan';
import { I18nService } from '@/i18n/I18nService';
import { promiseText } from '../promiseText';

/** The cart's rows, with the day beside the delivery where all of it comes together, and what is paid already. */
export function summaryRows(cart: Cart, early = ''): OrderSubTotalSummary[] {
  const description = [early, promiseText(cart.deliveryEstimateData ?? {})].filter(Boolean).join(' · ');
  const rows = [...cart.orderSubTotalSummaryShipping, ...tenderRows(cart)];
  const [shipment, ...others] = shipmentsOf(cart.entries);
  // The cart's estimate is the courier's: what a store nearby sends has its own, and large items their appointment.
  const isDated = shipment && others.length === 0 && !['fromStore', 'largeItems'].includes(shipment.kind);
  if (!description || !isDated) return rows;
  const titles = Object.values(courierTitles).map((title) => I18nService.t(title));
  return rows.map((row) => (titles.includes(row.title) ? Object.assign(row, { description }) : row));
}
