import { answerTo } from '@/store/answerTo';
import type { OrderSource } from '../models/OrderSource';
import type { ReturnWish } from './ReturnRepositoryTypes';
import { returnActions, type SentReturn } from './returnActions';

const busy = new Set<string>();

/** One request of an order at a time: nothing answers a press that comes too soon. */
async function ask<Answer>(
  orderId: string,
  action: (onCallback: (answer: Answer) => void) => { type: string },
): Promise<Answer | undefined> {
  if (busy.has(orderId)) return undefined;
  busy.add(orderId);
  try {
    return await answerTo(action);
  } finally {
    busy.delete(orderId);
  }
}

/** What changes an order, for screens that wait for the answer. */
export const orderRequests = {
  send: (wish: ReturnWish) =>
    ask<SentReturn>(wish.orderId, (onCallback) =>
      returnActions.createCancelReturnForOrder({ ...wish, onCallback }),
    ),
  getRefundOptions: (wish: ReturnWish) =>
    ask<{ status: boolean }>(wish.orderId, (onCallback) =>
      returnActions.getRefundOptions({ ...wish, onCallback }),
    ),
  withdraw: (orderId: string, rma: string, source?: OrderSource) =>
    ask<{ status: boolean }>(orderId, (onCallback) =>
      returnActions.cancelRetunOrder({ orderId, rma, source, onCallback }),
    ),
  sendCardsAgain: (orderCode: string, cartEntryNumber: number) =>
    ask<{ status: boolean }>(orderCode, (onCallback) =>
      returnActions.resendGiftCardActivationEmail({ orderCode, cartEntryNumber, onCallback }),
    ),
};
