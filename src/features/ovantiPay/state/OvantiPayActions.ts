import { createAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '@/store/request';
import { requestAction } from '@/store/requestAction';

const PREFIX = 'OvantiPay/';

export const OvantiPayActions = {
  getOvantiPayBalance: requestAction<{ callback?: RequestCallback } | undefined>(
    `${PREFIX}GET_OVANTI_PAY_BALANCE`,
  ),
  /** The payload is a number of days from now. */
  getOvantiExpiringBalance: requestAction<number>(`${PREFIX}GET_OVANTI_EXPIRING_BALANCE`),
  getPendingCashback: requestAction(`${PREFIX}GET_PENDING_CASHBACK`),
  addDCNVoucher: createAction<{ dcnId: string; callback?: RequestCallback }>(`${PREFIX}ADD_DCN_VOUCHER`),
  setOvantiPayBasketPopShown: createAction<boolean>(`${PREFIX}OVANTIPAY_BASKET_POP_SHOWN`),
};
