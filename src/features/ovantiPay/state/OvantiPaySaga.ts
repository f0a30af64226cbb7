import { call, put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { errorAfterChange } from '@/api/errorAfterChange';
import { backEndReason } from '@/api/messageForShopper';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { readModel } from '@/models/model';
import { request } from '@/store/request';
import { changeQueue } from '@/utils/changeQueue';
import { OvantiPayBalance } from '../models/OvantiPayBalance';
import { WalletService } from '../services/WalletService';
import type { Fields } from '../services/WalletServiceTypes';
import { OvantiPayActions } from './OvantiPayActions';

const fetchBalance = request(OvantiPayActions.getOvantiPayBalance, {
  async call(_, { ovantiPay }) {
    const balance = await WalletService.balance();
    if (balance.totalCredit) return balance;
    // An answer without the amount takes no money away, and the first one isn't believed.
    return { ...(ovantiPay.balance ?? (await WalletService.balance())), ...balance };
  },
  resultData: () => ({ message: 'Balance Fetched' }),
});

const enqueue = changeQueue();

/** The error codes of both back ends. */
const VOUCHER_REFUSALS: Partial<Record<string, TextKey>> = {
  'voucher.not.found': 'ovantiPayWallet:codeUnknown',
  'voucher.cannot.be.redeemed': 'ovantiPayWallet:codeUsed',
  'cart.voucher.expired': 'ovantiPayWallet:codeExpired',
};

/** Runs every request to its end: each voucher is money. */
const addVoucher = request(OvantiPayActions.addDCNVoucher, {
  *call({ dcnId }): Generator<unknown, Fields, never> {
    try {
      return yield call(enqueue, () => WalletService.addVoucher(dcnId));
    } catch (error) {
      // The voucher may have been credited although the answer was lost.
      yield put(OvantiPayActions.getOvantiPayBalance());
      const text = VOUCHER_REFUSALS[backEndReason(error)];
      throw text ? new ErrorForShopper(I18nService.t(text)) : errorAfterChange(error);
    }
  },
  resultData: (wallet) => ({ wallet: readModel(OvantiPayBalance, wallet) }),
  *afterCallback() {
    yield put(OvantiPayActions.getOvantiPayBalance());
  },
});

/** Reads the wallet again, because orders and memberships change it. */
function* refreshBalance(): Generator {
  if (yield select(UserSelector.isUserLoggedIn)) yield put(OvantiPayActions.getOvantiPayBalance());
}

export function* watchOvantiPay(): Generator {
  yield takeLatest(OvantiPayActions.getOvantiPayBalance, fetchBalance);
  yield takeEvery(OvantiPayActions.addDCNVoucher, addVoucher);
  yield takeEvery(LoyaltyActions.loyaltyChanged, refreshBalance);
}
