import type { ReturnWish } from '@/features/orders/returns/ReturnRepositoryTypes';

/** What is to be returned, all but where the money goes. */
export interface RefundParams {
  wish: ReturnWish;
}
