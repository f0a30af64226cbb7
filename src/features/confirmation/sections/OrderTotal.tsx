import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { summaryOf } from '@/features/orders/models/paymentsOf';
import type { Confirmation } from '../Confirmation';

/** What the order costs. When nobody can tell, the page only shows its payments. */
export function OrderTotal({ order }: Pick<Confirmation, 'order'>) {
  const summary = summaryOf(order);
  return summary?.total ? <OrderSummary {...summary} isChanging={false} /> : null;
}
