import type { ReturnWish } from '@/features/orders/returns/ReturnRepositoryTypes';

/** The return without the destination of its refund. */
export interface RefundParams {
  wish: ReturnWish;
}
