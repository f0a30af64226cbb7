import { ConfigHelper } from '@/config/ConfigHelper';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import { getRowsWithPayments } from '@/features/cart/models/getRowsWithPayments';
import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { I18nService } from '@/i18n/I18nService';

/** True when some of the goods have their own delivery day. */
const hasSeparateDeliveryDays = ({ fulfillmentGroups = [] }: BroadleafCart): boolean =>
  fulfillmentGroups.length > 1 &&
  fulfillmentGroups.some(({ type }) => type === 'CONCEPT_DELIVERY' || type.includes('DROPSHIP-'));

/** Adds the day to the row of the delivery or collection, with a note when pre-ordered goods come later. */
export function addDeliveryDay(
  rows: readonly OrderSubTotalSummary[],
  cart: Cart,
  blCart: BroadleafCart,
  promise: string,
): OrderSubTotalSummary[] {
  const [preOrders] = cart.preOrderAndNormalEntries();
  const hasPreOrders = preOrders.length > 0 && !ConfigHelper.isConceptVoltari();
  const note = [promise, hasPreOrders && I18nService.t('checkOut:preOrderDeliveryMsg')]
    .filter(Boolean)
    .join('\n\n');
  if (!note || hasSeparateDeliveryDays(blCart)) return [...rows];
  const titles = [I18nService.t('checkOut:standardDelivery'), I18nService.t('checkOut:clickAndCollect')];
  return rows.map((row) => (titles.includes(row.title) ? { ...row, description: note } : row));
}

/** The order's amounts, with the delivery day and the payments so far. */
export const buildAmountRows = (cart: Cart, blCart: BroadleafCart, promise = ''): OrderSubTotalSummary[] =>
  addDeliveryDay(getRowsWithPayments(cart), cart, blCart, promise);
