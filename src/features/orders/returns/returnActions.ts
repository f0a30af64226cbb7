import { createAction } from '@reduxjs/toolkit';
import type { RequestResult } from '@/store/request';
import { requestAction } from '@/store/requestAction';
import type { OrderRefundDestinationDetails } from './RefundDestination';
import type { ReturnRequest } from './ReturnServiceTypes';
import type { ReturnOutcome } from './sendInTurn';

type Json = Record<string, unknown>;

export interface Answered {
  callback?: (answer: RequestResult) => void;
}

export type ToldOptions = RequestResult & { options?: OrderRefundDestinationDetails };

export type SentReturn = RequestResult & { outcome?: ReturnOutcome };

interface OfOrder {
  orderId: string;
}

/** Result of withdrawing a return: accepted, refused, failed, or not known yet. */
export type Withdrawal = 'done' | 'refused' | 'failed' | 'unknown';

/** Data of an order. It names the order, so that a late answer isn't shown for another one. */
export interface OfOrderRecord extends OfOrder {
  json: Json | null;
}

export const returnActions = {
  /** Cancels or returns. The callback gets the result of each line. */
  createCancelReturnForOrder: createAction<ReturnRequest & { callback?: (answer: SentReturn) => void }>(
    'Order/CREATE_CANCEL_RETURN',
  ),
  getRefundOptions: createAction<ReturnRequest & { callback?: (answer: ToldOptions) => void }>(
    'Order/REFUND_OPTIONS',
  ),
  getOrderReturnDetails: requestAction<OfOrder & Answered, OfOrderRecord>('Order/RETURN_DETAILS'),
  getCashbackData: requestAction<OfOrder, OfOrderRecord>('Order/CASHBACK'),
  /** Sends gift cards again whose e-mail never arrived. */
  resendGiftCardActivationEmail: createAction<{ cartEntryNumber: number; orderCode: string } & Answered>(
    'Order/RESEND_GIFTCARD_EMAIL',
  ),
  /** Cancels a return. */
  withdrawReturn: createAction<
    OfOrder & { rma: string; callback?: (answer: RequestResult & { outcome?: Withdrawal }) => void }
  >('Order/WITHDRAW_RETURN'),
};
