import { periodBegin } from '../../../../src/utils/periodBegin';
import { rounder } from '../../../catalogue/countries';
import { cartOfOrder } from '../../../orders/cartOfOrder';
import type { Order } from '../../../orders/Order';
import { inSecondForm } from '../../../secondForms';
import { priceIn } from '../carts/cartRecord';
import { orderRecord, pick, singleLines } from './placeAnswer';

type Place = Parameters<typeof orderRecord>[0];

/** The number of months that means all orders. */
const EVER = 240;

export const isWithin =
  (months: number) =>
  ({ placedAt }: Order): boolean =>
    months >= EVER || placedAt >= periodBegin(months);

const sumOf = ({ payments, country }: Order): number =>
  rounder(country)(payments.reduce((sum, { amount }) => sum + amount, 0));

/** An order as a list shows it: in short, or as a whole with its parcels. */
export function historyRecord(place: Place, order: Order) {
  const cart = cartOfOrder(place.world, order);
  const fullOrder = { ...orderRecord(place, cart, order), code: cart.code };
  const { code, clickCollect, statusDisplay } = fullOrder;
  const entries = singleLines(fullOrder.entries);
  const shortOrder = {
    code,
    clickCollect,
    statusDisplay,
    estimatedDeliveryDate: fullOrder.consignments[0]?.estimatedDeliveryDate,
    entries: entries.map(({ product, ...line }) => ({
      ...pick(line, 'quantity', 'status', 'estimatedDelivery', 'totalPrice'),
      product: pick(product, 'code', 'name', 'url', 'images'),
    })),
  };
  return {
    code: order.number,
    placed: fullOrder.created,
    status: fullOrder.progressStatus,
    statusDisplay,
    total: priceIn(order.country)(sumOf(order)),
    // Its code is that of the cart, or the order's own.
    orderData: inSecondForm(place.world) ? { ...fullOrder, code: order.number } : shortOrder,
  };
}
