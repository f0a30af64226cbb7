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
import { partOf } from '../models/shipmentsOfOrder';
import { ordersChanged } from '../ordersChanged';
import { OrderActions } from '../state/OrderActions';
import { OrderSelector } from '../state/OrderSelector';
import { pollUntil, settled } from './pollUntil';
import { OrderRefundDestinationDetails } from './RefundDestination';
import { ReturnService } from './ReturnService';
import { readReturns } from './readReturns';
import type { Withdrawal } from './returnActions';
import { fateOf, type ReturnOutcome } from './sendInTurn';

type Steps = Generator<unknown, void>;

/** Reloads the order after each request, also a failed one. An order that was opened meanwhile stays. */
function* readAgain(orderId: string): Steps {
  if ((yield select(OrderSelector.detailsOrderId)) === orderId)
    yield put(OrderActions.getOrderReturnDetails({ orderId }));
  if (isHybris) yield LocalStorage.set(LocalStorageKeys.RETURN_CANCEL_ACTION_PERFORMED, true);
  ordersChanged.send(orderId);
  // A refund also changes the wallet and the points.
  yield put(LoyaltyActions.refreshLoyalty());
}

const send = request(OrderActions.createCancelReturnForOrder, {
  async call(returnRequest, state) {
    const before = OrderSelector.orderDetailsData(state);
    const outcome = await ReturnService.send({
      ...returnRequest,
      email: UserSelector.getUserProfile(state)?.email,
    });
    return before?.code === returnRequest.orderId ? settled(outcome, returnRequest, before) : outcome;
  },
  answer: (outcome: ReturnOutcome) => ({
    status: outcome.refused.length + outcome.unknown.length === 0,
    outcome,
  }),
  *afterCallback({ done }: ReturnOutcome, { orderId }): Steps {
    yield* readAgain(orderId);
    if (done.length === 0) return;
    const products = done.flatMap(({ entry, quantity, parts }) =>
      parts.length > 0 ? entry.entries : [partOf(entry, quantity)],
    );
    yield put(AnalyticsActions.trackCancelOrReturn({ orderId, products } as never));
  },
});

const getRefundOptions = request(OrderActions.getRefundOptions, {
  call: (returnRequest, state) =>
    ReturnService.getRefundOptions({ ...returnRequest, email: UserSelector.getUserProfile(state)?.email }),
  answer: (json) => ({ options: readModel(OrderRefundDestinationDetails, json) }),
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
      const fate = fateOf(error);
      const isStopped = await pollUntil(
        async () =>
          readReturns(await ReturnService.getReturns(orderId)).some(
            (one) => one.rma === rma && one.isStopped,
          ),
        Boolean,
        fate === 'refused' ? 1 : undefined,
      );
      // An earlier press may have stopped it, and a stopped return can't be stopped again.
      if (isStopped) return 'done';
      if (fate === 'refused') return fate;
      return isStopped === undefined || fate === 'unanswered' ? 'unknown' : 'failed';
    }
  },
  answer: (outcome) => ({ status: outcome === 'done', outcome }),
  afterCallback: (_, { orderId }) => readAgain(orderId),
});

const sendCardsAgain = request(OrderActions.resendGiftCardActivationEmail, {
  call: ({ orderCode, cartEntryNumber }) =>
    ReturnService.sendCardsAgain(orderCode, cartEntryNumber).catch((error) => {
      ordersChanged.send(orderCode);
      throw changeError(error);
    }),
  afterCallback: (_, { orderCode }) => readAgain(orderCode),
});

export function* watchReturns(): Generator {
  yield takeEvery(OrderActions.createCancelReturnForOrder, send);
  yield takeEvery(OrderActions.getRefundOptions, getRefundOptions);
  yield takeLatest(OrderActions.getOrderReturnDetails, getReturns);
  yield takeLatest(OrderActions.getCashbackData, getCashback);
  yield takeEvery(OrderActions.withdrawReturn, withdraw);
  yield takeEvery(OrderActions.resendGiftCardActivationEmail, sendCardsAgain);
}
