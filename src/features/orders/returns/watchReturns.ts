import { put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { changeError } from '@/api/changeError';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { request } from '@/store/request';
import { takePieces } from '../models/shipmentsOfOrder';
import { ordersChanged } from '../ordersChanged';
import { OrderActions } from '../state/OrderActions';
import { OrderSelector } from '../state/OrderSelector';
import { checkUnknownLines, pollUntil } from './pollUntil';
import { OrderRefundDestinationDetails } from './RefundDestination';
import { ReturnService } from './ReturnService';
import { readReturns } from './readReturns';
import type { Withdrawal } from './returnActions';
import { classifyFailure, type ReturnOutcome } from './sendInTurn';

type Steps = Generator<unknown, void>;

/** Reloads the order after each request, also a failed one. An order that was opened meanwhile stays. */
function* refreshOrderAndWallet(orderId: string): Steps {
  if ((yield select(OrderSelector.detailsOrderId)) === orderId)
    yield put(OrderActions.getOrderReturnDetails({ orderId }));
  if (isHybris) yield LocalStorage.set(LocalStorageKeys.RETURN_CANCEL_ACTION_PERFORMED, true);
  ordersChanged.send(orderId);
  // A refund also changes the wallet and the points.
  yield put(LoyaltyActions.refreshLoyalty());
}

const emailOf = (state: Parameters<typeof UserSelector.getUserProfile>[0]) =>
  UserSelector.getUserProfile(state)?.email;

const sendReturn = request(OrderActions.createCancelReturnForOrder, {
  async call(returnRequest, state) {
    const order = OrderSelector.orderDetailsData(state);
    const outcome = await ReturnService.send({ ...returnRequest, shopperEmail: emailOf(state) });
    return order?.code === returnRequest.orderId ? checkUnknownLines(outcome, returnRequest, order) : outcome;
  },
  resultData: (outcome: ReturnOutcome) => ({
    status: outcome.refused.length + outcome.unknown.length === 0,
    outcome,
  }),
  *afterCallback({ done }: ReturnOutcome, { orderId }): Steps {
    yield* refreshOrderAndWallet(orderId);
    if (done.length === 0) return;
    const products = done.flatMap(({ entry, quantity, parts }) =>
      parts.length > 0 ? entry.entries : [takePieces(entry, quantity)],
    );
    yield put(AnalyticsActions.trackCancelOrReturn({ orderId, products } as never));
  },
});

const getRefundOptions = request(OrderActions.getRefundOptions, {
  call: (returnRequest, state) =>
    ReturnService.getRefundOptions({ ...returnRequest, shopperEmail: emailOf(state) }),
  resultData: (json) => ({ options: readModel(OrderRefundDestinationDetails, json) }),
});

const getReturns = request(OrderActions.getOrderReturnDetails, {
  call: async ({ orderId }) => ({ orderId, json: await ReturnService.getReturns(orderId) }),
});

const getCashback = request(OrderActions.getCashbackData, {
  call: async ({ orderId }) => ({ orderId, json: await ReturnService.getCashback(orderId) }),
});

const withdraw = request(OrderActions.withdrawReturn, {
  async call({ rma, orderId }): Promise<Withdrawal> {
    try {
      await ReturnService.withdraw(rma);
      return 'done';
    } catch (error) {
      const failure = classifyFailure(error);
      const isStopped = await pollUntil(
        async () =>
          readReturns(await ReturnService.getReturns(orderId)).some(
            (one) => one.rma === rma && one.isStopped,
          ),
        Boolean,
        failure === 'refused' ? 1 : undefined,
      );
      // An earlier press may have stopped it, and a stopped return can't be stopped again.
      if (isStopped) return 'done';
      if (failure === 'refused') return failure;
      return isStopped === undefined || failure === 'unanswered' ? 'unknown' : 'failed';
    }
  },
  resultData: (outcome) => ({ status: outcome === 'done', outcome }),
  afterCallback: (_, { orderId }) => refreshOrderAndWallet(orderId),
});

const sendCardsAgain = request(OrderActions.resendGiftCardActivationEmail, {
  call: ({ orderCode, cartEntryNumber }) =>
    ReturnService.sendCardsAgain(orderCode, cartEntryNumber).catch((error) => {
      ordersChanged.send(orderCode);
      throw changeError(error);
    }),
  afterCallback: (_, { orderCode }) => refreshOrderAndWallet(orderCode),
});

export function* watchReturns(): Generator {
  yield takeEvery(OrderActions.createCancelReturnForOrder, sendReturn);
  yield takeEvery(OrderActions.getRefundOptions, getRefundOptions);
  yield takeLatest(OrderActions.getOrderReturnDetails, getReturns);
  yield takeLatest(OrderActions.getCashbackData, getCashback);
  yield takeEvery(OrderActions.withdrawReturn, withdraw);
  yield takeEvery(OrderActions.resendGiftCardActivationEmail, sendCardsAgain);
}
