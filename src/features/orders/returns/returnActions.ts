import type { OrderSource } from '../models/OrderSource';
import { OrderActionTypes as Types } from '../state/OrderActionTypes';
import type { ReturnWish } from './ReturnRepositoryTypes';
import type { ReturnOutcome } from './sendInTurn';

type Json = Record<string, unknown>;

interface Told {
  status: boolean;
  message: string;
}

export type SentReturn = Told & { outcome?: ReturnOutcome };

interface SentCard {
  cartEntryNumber: number;
}

interface OfOrder {
  orderId: string;
}

export interface WithdrawnReturn extends OfOrder {
  rma: string;
  source?: OrderSource;
}

/** Result of withdrawing a return: accepted, refused, failed, or not known yet. */
export type Withdrawal = 'done' | 'refused' | 'failed' | 'unknown';

/** Answers name their order, so that late ones don't count for another. */
export const returnActions = {
  /** Cancels or returns. The callback gets the result of each line. */
  createCancelReturnForOrder: (payload: ReturnWish & { onCallback?: (answer: SentReturn) => void }) => ({
    type: Types.CREATE_CANCEL_RETURN.FETCH,
    payload,
  }),

  getRefundOptions: (payload: ReturnWish & { onCallback?: (answer: Told) => void }) => ({
    type: Types.ORDER_REFUND_OPTIONS.FETCH,
    payload,
  }),
  getRefundOptionsSuccess: (payload: OfOrder & { json: Json }) => ({
    type: Types.ORDER_REFUND_OPTIONS.SUCCESS,
    payload,
  }),

  getOrderReturnDetails: (payload: OfOrder & { onCallback?: (answer: Told) => void }) => ({
    type: Types.ORDER_RETURN_DETAILS.FETCH,
    payload,
  }),
  getOrderReturnDetailsSuccess: (payload: OfOrder & { json: Json }) => ({
    type: Types.ORDER_RETURN_DETAILS.SUCCESS,
    payload,
  }),

  /** Asks for the cashback of an order. */
  getCashbackData: (payload: OfOrder) => ({ type: Types.ORDER_CASHBACK.FETCH, payload }),
  getCashbackDataSuccess: (payload: OfOrder & { json: Json }) => ({
    type: Types.ORDER_CASHBACK.SUCCESS,
    payload,
  }),

  /** Sends gift cards again whose e-mail never arrived. */
  resendGiftCardActivationEmail: (
    payload: SentCard & { orderCode: string; onCallback?: (answer: Told) => void },
  ) => ({ type: Types.RESEND_GIFTCARD_EMAIL.FETCH, payload }),

  /** Cancels a return. */
  withdrawReturn: (
    payload: WithdrawnReturn & { onCallback?: (answer: Told & { outcome?: Withdrawal }) => void },
  ) => ({
    type: Types.CANCEL_RETURN_DETAILS.FETCH,
    payload,
  }),
};
