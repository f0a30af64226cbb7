import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { costOf } from '@/features/orders/models/paymentsOf';
import { readAmount, roundAmount } from '@/utils/money';
import type { Confirmation } from '../Confirmation';

/** The order's full cost, however it was paid. Rows that don't add up to it are left out: one must be missing. */
export function OrderTotal({ order }: Pick<Confirmation, 'order'>) {
  const total = costOf(order);
  const sum = order.costRows.reduce((amount, { value }) => amount + (readAmount(value) ?? 0), 0);
  return (
    <OrderSummary
      rows={total > 0 && roundAmount(sum) === total ? order.costRows : []}
      total={total}
      isChanging={false}
    />
  );
}
