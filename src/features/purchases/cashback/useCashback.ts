import { type CashbackData, readCashback } from '@/features/orders/cashback/readCashback';
import type { Order } from '@/features/orders/models/Order';
import { ReturnService } from '@/features/orders/returns/ReturnService';
import { usePageData } from '@/store/usePageData';

/** Cashback for an order. Hybris sends it with the order, Broadleaf on request. */
export function useCashback({ code, source, cashbackInfo }: Order): CashbackData | undefined {
  const { data } = usePageData(
    async (orderId) => (source ? undefined : ReturnService.getCashback(orderId)),
    code,
  );
  return readCashback(data?.cashbackInfo ?? cashbackInfo);
}
