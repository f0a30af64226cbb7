import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { deductionRow } from '@/features/cart/models/summaryRows';
import { costOf, isCostExplained, paidAmount } from '@/features/orders/models/paymentsOf';
import { useTranslation } from '@/i18n/useTranslation';
import { roundAmount } from '@/utils/money';
import type { Confirmation } from '../Confirmation';

/** The order's cost, without what was cancelled before it was paid. When nobody can tell, the page only shows its payments. */
export function OrderTotal({ order }: Pick<Confirmation, 'order'>) {
  const { t } = useTranslation();
  const cost = costOf(order);
  if (cost === undefined) return null;
  const total = paidAmount(order) ?? cost;
  const cancelledRows =
    total < cost ? [deductionRow(t('myAccount:cancelledItems'), roundAmount(cost - total))] : [];
  return (
    <OrderSummary
      rows={isCostExplained(order) ? [...order.costRows, ...cancelledRows] : []}
      total={total}
      isChanging={false}
    />
  );
}
