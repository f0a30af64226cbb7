import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { costRows } from '@/features/orders/models/costRows';
import { costOf } from '@/features/orders/models/paymentsOf';
import type { Confirmation } from '../Confirmation';

/** What the order cost, whoever paid which part of it. */
export const OrderTotal = ({ order }: Pick<Confirmation, 'order'>) => (
  <OrderSummary rows={costRows(order)} total={costOf(order)} isChanging={false} />
);
