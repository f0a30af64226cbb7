import type { RequestCallback } from '@/store/request';
import type { Fields } from '../services/WalletGatewayTypes';

const names = [
  'GET_OVANTI_PAY_BALANCE',
  'GET_OVANTI_PAY_BALANCE_SUCCESS',
  'GET_OVANTI_PAY_BALANCE_FAILURE',
  'GET_OVANTI_EXPIRING_BALANCE',
  'GET_OVANTI_EXPIRING_BALANCE_SUCCESS',
  'GET_OVANTI_EXPIRING_BALANCE_FAILURE',
  'GET_PENDING_CASHBACK',
  'GET_PENDING_CASHBACK_SUCCESS',
  'GET_PENDING_CASHBACK_FAILURE',
  'ADD_DCN_VOUCHER',
  'ADD_DCN_VOUCHER_SUCCESS',
  'ADD_DCN_VOUCHER_FAILURE',
  'OVANTIPAY_BASKET_POP_SHOWN',
] as const;

type Name = (typeof names)[number];

export const OvantiPayActionTypes = Object.fromEntries(
  names.map((name) => [name, `OvantiPay/${name}`]),
) as Record<Name, string>;

const carry =
  <Payload>(name: Name) =>
  (payload: Payload) => ({ type: OvantiPayActionTypes[name], payload });
const failed = (name: Name) => (error: string) => ({ type: OvantiPayActionTypes[name], error });
const bare = (name: Name) => () => ({ type: OvantiPayActionTypes[name] });

export const OvantiPayActions = {
  getOvantiPayBalance: (payload?: { onCallback?: RequestCallback }) => ({
    type: OvantiPayActionTypes.GET_OVANTI_PAY_BALANCE,
    payload,
  }),
  getOvantiPayBalanceSuccess: carry<Fields>('GET_OVANTI_PAY_BALANCE_SUCCESS'),
  getOvantiPayBalanceFailure: failed('GET_OVANTI_PAY_BALANCE_FAILURE'),
  /** The payload is a number of days from now. */
  getOvantiExpiringBalance: carry<number>('GET_OVANTI_EXPIRING_BALANCE'),
  getOvantiExpiringBalanceSuccess: carry<Fields>('GET_OVANTI_EXPIRING_BALANCE_SUCCESS'),
  getOvantiExpiringBalanceFailure: failed('GET_OVANTI_EXPIRING_BALANCE_FAILURE'),
  getPendingCashback: bare('GET_PENDING_CASHBACK'),
  getPendingCashbackSuccess: carry<Fields>('GET_PENDING_CASHBACK_SUCCESS'),
  getPendingCashbackFailure: failed('GET_PENDING_CASHBACK_FAILURE'),
  addDCNVoucher: carry<{ dcnId: string; onCallback?: RequestCallback }>('ADD_DCN_VOUCHER'),
  addDCNVoucherSuccess: carry<Fields>('ADD_DCN_VOUCHER_SUCCESS'),
  addDCNVoucherFailure: failed('ADD_DCN_VOUCHER_FAILURE'),
  setOvantiPayBasketPopShown: carry<boolean>('OVANTIPAY_BASKET_POP_SHOWN'),
};
