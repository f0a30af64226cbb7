import { createAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '@/store/request';
import { requestAction } from '@/store/requestAction';

const PREFIX = 'OvantiPay/';

export const OvantiPayActions = {
  getOvantiPayBalance: requestAction<{ callback?: RequestCallback } | undefined>(
    `${PREFIX}GET_OVANTI_PAY_BALANCE`,
  ),
  addDCNVoucher: createAction<{ dcnId: string; callback?: RequestCallback }>(`${PREFIX}ADD_DCN_VOUCHER`),
  setOvantiPayBasketPopShown: createAction(`${PREFIX}OVANTIPAY_BASKET_POP_SHOWN`),
};
