import { useEffect } from 'react';
import { type CashbackData, readCashback } from '@/features/orders/cashback/readCashback';
import type { Order } from '@/features/orders/models/Order';
import { ReturnService } from '@/features/orders/returns/ReturnService';
import { isHybris } from '@/root';
import { useRequest } from '@/store/useRequest';

/** Cashback for an order. Hybris sends it with the order, Broadleaf on request. */
export function useCashback(order: Order): CashbackData | undefined {
  const isLoadedSeparately = !isHybris && !order.source;
  const { data, reload } = useRequest(ReturnService.getCashback, order.code);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the cashback may change with the order
  useEffect(() => {
    if (isLoadedSeparately) reload();
  }, [isLoadedSeparately, order, reload]);
  return readCashback(isLoadedSeparately ? data?.cashbackInfo : order.cashbackInfo);
}
