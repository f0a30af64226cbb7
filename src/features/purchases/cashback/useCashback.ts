import { useEffect } from 'react';
import { type CashbackData, readCashback } from '@/features/orders/cashback/readCashback';
import type { Order } from '@/features/orders/models/Order';
import { ReturnService } from '@/features/orders/returns/ReturnService';
import { useRequest } from '@/store/useRequest';

/** Cashback for an order. Hybris sends it with the order, Broadleaf on request. */
export function useCashback(order: Order): CashbackData | undefined {
  const { data, reload } = useRequest(ReturnService.getCashback, order.code);
  useEffect(() => {
    if (!order.source) reload();
  }, [order, reload]);
  return readCashback(data?.cashbackInfo ?? order.cashbackInfo);
}
