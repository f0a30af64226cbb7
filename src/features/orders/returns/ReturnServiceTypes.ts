import type { Address } from '@/models/Address';
import type { Order } from '../models/Order';
import type { RefundOption } from './RefundDestination';
import type { ChosenLine } from './returnSelection';
import type { ReturnOutcome } from './sendInTurn';

type Json = Record<string, unknown>;

export interface ReturnRequest {
  /** As it was when its lines were chosen. */
  order: Order;
  isReturn: boolean;
  lines: ChosenLine[];
  /** Pickup address of a return, if the back end doesn't know it. */
  address?: Address;
  /** Destination of the refund; the shop decides when it is missing. */
  option?: RefundOption;
  shopperEmail?: string;
}

/** Cancellations, returns and refunds at either back end. */
export interface ReturnService {
  /** Never rejects: refusals and open results are part of the outcome. */
  send(request: ReturnRequest): Promise<ReturnOutcome>;
  getRefundOptions(request: ReturnRequest): Promise<Json>;
  /** All returns of an order, as the back end tells them. */
  getReturns(orderId: string): Promise<Json>;
  getCashback(orderId: string): Promise<Json>;
  /** Sends the gift cards of a line once more. */
  sendCardsAgain(orderId: string, lineId: string): Promise<unknown>;
  withdraw(rma: string): Promise<unknown>;
}
