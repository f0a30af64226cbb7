import { all, call, put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { doubtful } from '@/api/isUnanswered';
import { answeredReason } from '@/api/shownError';
import { LoyaltyActionTypes } from '@/features/loyalty/state/LoyaltyActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { request } from '@/store/request';
import { changeQueue } from '@/utils/changeQueue';
import { WalletGateway } from '../services/WalletGateway';
import type { Fields } from '../services/WalletGatewayTypes';
import { OvantiPayActions, OvantiPayActionTypes as Types } from './OvantiPayActions';

const balance = request<undefined, Fields>({
  name: 'Wallet balance',
  call: () => WalletGateway.balance(),
  success: OvantiPayActions.getOvantiPayBalanceSuccess,
  failure: OvantiPayActions.getOvantiPayBalanceFailure,
  answer: () => ({ message: 'Balance Fetched' }),
});

const expiring = request<number, Fields>({
  name: 'What goes from the wallet',
  call: (days) => WalletGateway.expiring(days),
  success: OvantiPayActions.getOvantiExpiringBalanceSuccess,
  failure: OvantiPayActions.getOvantiExpiringBalanceFailure,
});

const pending = request<undefined, Fields>({
  name: 'Pending cashback',
  call: () => WalletGateway.pendingCashback(),
  success: OvantiPayActions.getPendingCashbackSuccess,
  failure: OvantiPayActions.getPendingCashbackFailure,
});

const inTurn = changeQueue();

/** The error codes of both back ends. */
const VOUCHER_REFUSALS: Partial<Record<string, TextKey>> = {
  'voucher.not.found': 'ovantiPayWallet:codeUnknown',
  'voucher.apply.limit.exceeded': 'ovantiPayWallet:codeUsed',
  'cart.voucher.expired': 'ovantiPayWallet:codeExpired',
};

/** Runs every request to its end: each voucher is money. */
const voucher = request<{ dcnId: string }, Fields>({
  name: 'A voucher for the wallet',
  *call({ dcnId }): Generator<unknown, Fields, never> {
    try {
      return yield call(inTurn, () => WalletGateway.addVoucher(dcnId));
    } catch (error) {
      // The voucher may have been credited although the answer was lost.
      yield put(OvantiPayActions.getOvantiPayBalance());
      const text = VOUCHER_REFUSALS[answeredReason(error)];
      throw text ? new Error(I18nService.t(text)) : doubtful(error);
    }
  },
  success: OvantiPayActions.addDCNVoucherSuccess,
  failure: OvantiPayActions.addDCNVoucherFailure,
  *afterwards() {
    yield put(OvantiPayActions.getOvantiPayBalance());
  },
});

/** Reads the wallet again, because orders and memberships change it. */
function* readAgain(): Generator {
  if (yield select(UserSelector.isUserLoggedIn)) yield put(OvantiPayActions.getOvantiPayBalance());
}

export function* watchOvantiPay(): Generator {
  yield all([
    takeLatest(Types.GET_OVANTI_PAY_BALANCE, balance as never),
    takeLatest(Types.GET_OVANTI_EXPIRING_BALANCE, expiring as never),
    takeLatest(Types.GET_PENDING_CASHBACK, pending as never),
    takeEvery(Types.ADD_DCN_VOUCHER, voucher as never),
    takeEvery(LoyaltyActionTypes.LOYALTY.REFRESH, readAgain),
  ]);
}
