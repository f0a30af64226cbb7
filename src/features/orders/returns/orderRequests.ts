import { dispatchAndWait } from '@/store/dispatchAndWait';
import type { RequestResult } from '@/store/request';
import { changeQueue } from '@/utils/changeQueue';
import { singleFlight } from '@/utils/singleFlight';
import { ordersChanged } from '../ordersChanged';
import type { ReturnRequest } from './ReturnServiceTypes';
import { type RefundOptionsResult, type ReturnResult, returnActions, type Withdrawal } from './returnActions';

const queues = new Map<string, ReturnType<typeof changeQueue>>();
const sendingOrders = new Set<string>();
/** Milliseconds that a back end may go on with a request whose answer was lost. */
const RETURN_TIMEOUT_MS = 60_000;

/** Sends one request for an order at a time; others wait. */
function queueRequest<Answer = RequestResult>(
  orderId: string,
  action: (callback: (answer: Answer) => void) => { type: string },
): Promise<Answer> {
  const queue = queues.get(orderId) ?? changeQueue();
  queues.set(orderId, queue);
  return queue(() => dispatchAndWait(action));
}

/**
 * Cancellations and returns, for screens that wait for the answer. Pressing again while one runs gives the same
 * answer.
 */
export const orderRequests = {
  /** Resolves to undefined while another request for the order is running: both may be about the same pieces. */
  send: singleFlight(
    async (request: ReturnRequest): Promise<ReturnResult | undefined> => {
      const { orderId } = request;
      if (sendingOrders.has(orderId)) return undefined;
      sendingOrders.add(orderId);
      const answer = await queueRequest<ReturnResult>(orderId, (callback) =>
        returnActions.createCancelReturnForOrder({ ...request, callback }),
      );
      if (answer.outcome?.unknown.length) {
        setTimeout(() => {
          sendingOrders.delete(orderId);
          ordersChanged.send(orderId);
        }, RETURN_TIMEOUT_MS);
      } else sendingOrders.delete(orderId);
      return answer;
    },
    (request) => JSON.stringify(request),
  ),
  getRefundOptions: singleFlight(
    (request: ReturnRequest) =>
      queueRequest<RefundOptionsResult>(request.orderId, (callback) =>
        returnActions.getRefundOptions({ ...request, callback }),
      ),
    (request) => JSON.stringify(request),
  ),
  withdraw: singleFlight(
    (orderId: string, rma: string) =>
      queueRequest<{ status: boolean; outcome?: Withdrawal }>(orderId, (callback) =>
        returnActions.withdrawReturn({ orderId, rma, callback }),
      ),
    (...[, rma]) => rma,
  ),
  sendCardsAgain: singleFlight(
    (orderCode: string, cartEntryNumber: number) =>
      queueRequest(orderCode, (callback) =>
        returnActions.resendGiftCardActivationEmail({ orderCode, cartEntryNumber, callback }),
      ),
    (orderCode, cartEntryNumber) => `${orderCode}/${cartEntryNumber}`,
  ),
};
