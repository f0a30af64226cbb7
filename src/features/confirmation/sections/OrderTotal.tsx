import { OrderSummary } from '@/features/cart/components/OrderSummary';
import type { Confirmation } from '../Confirmation';

/** What was paid, as the back end reckoned it. */
export const OrderTotal = ({ order }: Pick<Confirmation, 'order'>) => (
  <OrderSummary rows={order.orderSubTotalSummaryBasket} total={order.totalPrice.value} isChanging={false} />
);
