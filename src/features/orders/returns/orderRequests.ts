import { answerTo } from '@/store/answerTo';
import type { RequestResult } from '@/store/request';
import { changeQueue } from '@/utils/changeQueue';
import { singleFlight } from '@/utils/singleFlight';
import { ordersChanged } from '../ordersChanged';
import type { ReturnRequest } from './ReturnServiceTypes';
import { returnActions, type SentReturn, type ToldOptions, type Withdrawal } from './returnActions';

const turns = new Map<string, ReturnType<typeof changeQueue>>();
const sending = new Set<string>();
/** Milliseconds that a back end may go on with a request whose answer was lost. */
const RETURN_TIMEOUT_MS = 60_000;

/** Sends one request for an order at a time; others wait. */
function inTurn<Answer = RequestResult>(
  orderId: string,
  action: (callback: (answer: Answer) => void) => { type: string },
): Promise<Answer> {
  const turn = turns.get(orderId) ?? changeQueue();
  turns.set(orderId, turn);
  return turn(() => answerTo(action));
}

/**
 * Cancellations and returns, for screens that wait for the answer. Pressing again while one runs gives the same
 * answer.
 */
export const orderRequests = {
  /** Resolves to undefined while another request for the order is running: both may be about the same pieces. */
  send: singleFlight(
    async (request: ReturnRequest): Promise<SentReturn | undefined> => {
      const { orderId } = request;
      if (sending.has(orderId)) return undefined;
      sending.add(orderId);
      const answer = await inTurn<SentReturn>(orderId, (callback) =>
        returnActions.createCancelReturnForOrder({ ...request, callback }),
      );
      if (answer.outcome?.unknown.length) {
        setTimeout(() => {
          sending.delete(orderId);
          ordersChanged.send(orderId);
        }, RETURN_TIMEOUT_MS);
      } else sending.delete(orderId);
      return answer;
    },
    (request) => JSON.stringify(request),
  ),
  getRefundOptions: singleFlight(
    (request: ReturnRequest) =>
      inTurn<ToldOptions>(request.orderId, (callback) =>
        returnActions.getRefundOptions({ ...request, callback }),
      ),
    (request) => JSON.stringify(request),
  ),
  withdraw: singleFlight(
    (orderId: string, rma: string) =>
      inTurn<{ status: boolean; outcome?: Withdrawal }>(orderId, (callback) =>
        returnActions.withdrawReturn({ orderId, rma, callback }),
      ),
    (...[, rma]) => rma,
  ),
  sendCardsAgain: singleFlight(
    (orderCode: string, cartEntryNumber: number) =>
      inTurn(orderCode, (callback) =>
        returnActions.resendGiftCardActivationEmail({ orderCode, cartEntryNumber, callback }),
      ),
    (orderCode, cartEntryNumber) => `${orderCode}/${cartEntryNumber}`,
  ),
};
