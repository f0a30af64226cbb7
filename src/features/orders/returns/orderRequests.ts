import { classifyFailure } from '@/api/classifyFailure';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { attempt } from '@/features/session/state/attempt';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { copyWith, readModel } from '@/models/model';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { acceptedChanges } from '@/store/acceptedChanges';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { messageOf } from '@/store/request';
import { rememberShopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { pollUntil } from '@/utils/pollUntil';
import { singleFlight } from '@/utils/singleFlight';
import { takePieces } from '../models/shipmentsOfOrder';
import { ordersChanged } from '../ordersChanged';
import { OrderSelector } from '../state/OrderSelector';
import { checkUnknownLines } from './checkUnknownLines';
import { OrderRefundDestinationDetails } from './RefundDestination';
import { ReturnService } from './ReturnService';
import type { ReturnRequest } from './ReturnServiceTypes';
import { readReturns } from './readReturns';
import { type ReturnOutcome, sendChange } from './sendInTurn';
import { findSentPieces, forgetReturns, noteSentPieces } from './sentPieces';
import { withdrawnReturns } from './withdrawnReturns';

/** Result of withdrawing a return: accepted, refused, failed, or not known yet. */
export type Withdrawal = 'done' | 'refused' | 'failed' | 'unknown';

const queues = new Map<string, ReturnType<typeof changeQueue>>();
/** Milliseconds that a back end may go on with a request whose answer was lost. */
const RETURN_TIMEOUT_MS = 60_000;
/** Orders with a cancellation or return under way, also if the app was closed before the answer. */
const sendingOrders = acceptedChanges('orders with a request under way', RETURN_TIMEOUT_MS);

const isSending = (orderId: string): boolean => sendingOrders.applyTo([]).some(({ id }) => id === orderId);

/** Sends one request for an order at a time; others wait. Resolves to undefined if it fails or the shopper has left. */
function queueRequest<Result>(orderId: string, call: () => Promise<Result>): Promise<Result | undefined> {
  const queue = queues.get(orderId) ?? changeQueue();
  queues.set(orderId, queue);
  return queue(async () => {
    const hasShopperChanged = rememberShopperNow();
    try {
      const result = await call();
      return hasShopperChanged() ? undefined : result;
    } catch (error) {
      Logger.warn('A request for an order failed', messageOf(error));
      return undefined;
    }
  });
}

const sentPiecesOf = (orderId: string) => OrderSelector.sentPieces(getState())[orderId];

/** Reloads what a request may have changed, also a failed one. */
const refreshOrderAndWallet = (orderId: string): Promise<boolean> =>
  attempt('Refreshing an order', async () => {
    ordersChanged.sendTwice(orderId);
    // A refund also changes the wallet and the points.
    dispatch(LoyaltyActions.loyaltyChanged());
    if (isHybris) await LocalStorage.set(LocalStorageKeys.RETURN_CANCEL_ACTION_PERFORMED, true);
  });

function reportReturn(orderId: string, { done }: ReturnOutcome): void {
  if (done.length === 0) return;
  const products = done.flatMap(({ entry, quantity }) =>
    entry.hasEntries ? entry.entries : [takePieces(entry, quantity)],
  );
  AnalyticsServiceHelper.trackCancelOrReturn({ orderId, products } as never);
}

const addEmail = (request: ReturnRequest): ReturnRequest => ({
  ...request,
  shopperEmail: UserSelector.getUserProfile(getState())?.email,
});

async function withdrawReturn(orderId: string, rma: string): Promise<Withdrawal> {
  const result = await sendChange(() => ReturnService.withdraw(rma));
  if (result === 'done') return result;
  const isStopped = await pollUntil(
    async () =>
      readReturns(await ReturnService.getReturns(orderId)).some((one) => one.rma === rma && one.isStopped),
    Boolean,
    result === 'refused' || result === 'temporary' ? 2 : undefined,
  );
  // An earlier press may have stopped it, and a stopped return can't be stopped again.
  if (isStopped) return 'done';
  if (result === 'refused') return result;
  return result === 'temporary' ? 'failed' : 'unknown';
}

/** Cancellations and returns. Pressing again while one runs gives the same answer. */
export const orderRequests = {
  isSending,
  /** Not sent while another request for the order is running: both may be about the same pieces. */
  send: singleFlight(
    async (request: ReturnRequest): Promise<ReturnOutcome | undefined> => {
      const orderId = request.order.code;
      if (isSending(orderId)) return undefined;
      sendingOrders.note({ id: orderId, type: 'added' });
      const outcome = await queueRequest(orderId, async () =>
        checkUnknownLines(await ReturnService.send(addEmail(request)), request, sentPiecesOf(orderId)),
      );
      if (!outcome) return undefined;
      const newPieces = findSentPieces(request.order, request.isReturn ? 'return' : 'cancel', outcome.done);
      noteSentPieces(orderId, { ...sentPiecesOf(orderId), ...newPieces });
      refreshOrderAndWallet(orderId);
      attempt('Reporting a return', () => reportReturn(orderId, outcome));
      const isUnderWay = outcome.unknown.length > 0;
      sendingOrders.note({ id: orderId, type: isUnderWay ? 'added' : 'removed' });
      if (isUnderWay) ordersChanged.sendAfter(RETURN_TIMEOUT_MS, orderId);
      return outcome;
    },
    (request) => JSON.stringify(request),
  ),
  getRefundOptions: singleFlight(
    (request: ReturnRequest) =>
      queueRequest(request.order.code, async () => {
        // A shop may have none to offer, for example after a payment in cash. The goods can go back all the same.
        const response = await ReturnService.getRefundOptions(addEmail(request)).catch((error) => {
          if (['temporary', 'unanswered'].includes(classifyFailure(error))) throw error;
        });
        const paidBy = request.order.paymentMode?.code ?? '';
        return copyWith(readModel(OrderRefundDestinationDetails, response ?? {}), { paidBy });
      }),
    (request) => JSON.stringify(request),
  ),
  withdraw: singleFlight(
    async (orderId: string, rma: string): Promise<Withdrawal | undefined> => {
      const outcome = await queueRequest(orderId, () => withdrawReturn(orderId, rma));
      if (outcome === 'done') {
        const returns = OrderSelector.orderReturns(getState(), orderId).filter((one) => one.rma === rma);
        forgetReturns(orderId, returns);
        withdrawnReturns.note(rma);
      }
      if (outcome) refreshOrderAndWallet(orderId);
      return outcome;
    },
    (...[, rma]) => rma,
  ),
  /** Sends gift cards again whose e-mail never arrived. Resolves to the reason if that failed, else to "". */
  sendCardsAgain: singleFlight(
    async (orderId: string, lineId: string) => {
      const failure = await queueRequest(orderId, () =>
        ReturnService.sendCardsAgain(orderId, lineId).then(
          () => '',
          (error) => messageOf(error) || I18nService.t('common:genericError'),
        ),
      );
      ordersChanged.sendTwice(orderId);
      return failure;
    },
    (orderId, lineId) => `${orderId}/${lineId}`,
  ),
};
