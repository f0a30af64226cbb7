import { createAction } from '@reduxjs/toolkit';
import type { RequestResult } from '@/store/request';
import { requestAction } from '@/store/requestAction';
import type { OrderRefundDestinationDetails } from './RefundDestination';
import type { ReturnRequest } from './ReturnServiceTypes';
import type { ReturnOutcome } from './sendInTurn';

type Json = Record<string, unknown>;

export interface WithCallback {
  callback?: (answer: RequestResult) => void;
}

export type RefundOptionsResult = RequestResult & { options?: OrderRefundDestinationDetails };

export type ReturnResult = RequestResult & { outcome?: ReturnOutcome };

interface OrderPayload {
  orderId: string;
}

/** Result of withdrawing a return: accepted, refused, failed, or not known yet. */
export type Withdrawal = 'done' | 'refused' | 'failed' | 'unknown';

/** Data of an order. It names the order, so that a late answer isn't shown for another one. */
export interface OrderRecord extends OrderPayload {
  json: Json | null;
}

export const returnActions = {
  /** Cancels or returns. The callback gets the result of each line. */
  createCancelReturnForOrder: createAction<ReturnRequest & { callback?: (answer: ReturnResult) => void }>(
    'Order/CREATE_CANCEL_RETURN',
  ),
  getRefundOptions: createAction<ReturnRequest & { callback?: (answer: RefundOptionsResult) => void }>(
    'Order/REFUND_OPTIONS',
  ),
  getOrderReturnDetails: requestAction<OrderPayload & WithCallback, OrderRecord>('Order/RETURN_DETAILS'),
  getCashbackData: requestAction<OrderPayload, OrderRecord>('Order/CASHBACK'),
  /** Sends gift cards again whose e-mail never arrived. */
  resendGiftCardActivationEmail: createAction<{ cartEntryNumber: number; orderCode: string } & WithCallback>(
    'Order/RESEND_GIFTCARD_EMAIL',
  ),
  withdrawReturn: createAction<
    OrderPayload & { rma: string; callback?: (answer: RequestResult & { outcome?: Withdrawal }) => void }
  >('Order/WITHDRAW_RETURN'),
};
