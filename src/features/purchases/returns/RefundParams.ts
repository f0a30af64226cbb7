import type { OrderRefundDestinationDetails } from '@/features/orders/returns/RefundDestination';
import type { ReturnWish } from '@/features/orders/returns/ReturnServiceTypes';

/** The return without the destination of its refund. */
export interface RefundParams {
  wish: ReturnWish;
  /** The possible destinations. */
  options: OrderRefundDestinationDetails;
}
