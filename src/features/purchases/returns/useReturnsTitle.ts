import { useSelector } from 'react-redux';
import type { Order } from '@/features/orders/models/Order';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';

type State = Parameters<typeof OrderSelector.orderReturns>[0];

/** Number of returns of an order in Hybris, of returned articles in Broadleaf. Empty without a return. */
export function useReturnsTitle({ code: orderId, countOfReturnRequests }: Order): string {
  const { t } = useTranslation();
  const returns = useSelector((state: State) => OrderSelector.orderReturns(state, orderId));
  // The order may count a new return only later.
  const returnCount = Math.max(countOfReturnRequests, returns.length);
  if (isHybris) return returnCount > 0 ? t('orderReturnRefund:returnedItem', { count: returnCount }) : '';
  // Withdrawn returns don't count.
  const activeReturns = returns.filter(({ isStopped }) => !isStopped);
  // Nothing was returned by a failed one, but its page says why.
  const items = activeReturns.flatMap(({ hasFailed, items }) => (hasFailed ? [] : items));
  const count = new Set(items.map(({ key }) => key)).size;
  if (count > 0) return t('orderReturnRefund:itemsReturned', { count });
  return activeReturns.length > 0 ? t('orderReturnRefund:orderReturn') : '';
}
