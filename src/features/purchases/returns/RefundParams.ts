import type { OrderRefundDestinationDetails } from '@/features/orders/returns/RefundDestination';
import type { ReturnRequest } from '@/features/orders/returns/ReturnServiceTypes';

/** The return without the destination of its refund. */
export interface RefundParams {
  request: ReturnRequest;
  /** The possible destinations. */
  options: OrderRefundDestinationDetails;
}
