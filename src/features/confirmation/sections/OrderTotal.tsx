import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { costOf, isCostExplained } from '@/features/orders/models/paymentsOf';
import type { Confirmation } from '../Confirmation';

/** The order's full cost. When nobody can tell, the page only shows its payments. */
export function OrderTotal({ order }: Pick<Confirmation, 'order'>) {
  const total = costOf(order);
  if (total === undefined) return null;
  return (
    <OrderSummary rows={isCostExplained(order) ? order.costRows : []} total={total} isChanging={false} />
  );
}
