import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import type { Fields } from '../services/WalletGatewayTypes';
import { OvantiPayActionTypes as Types } from './OvantiPayActions';

/** Each request: its type, and where its answer and error are. */
const REQUESTS = {
  ovantiPayBalance: Types.GET_OVANTI_PAY_BALANCE,
  ovantiPayExpiringBalance: Types.GET_OVANTI_EXPIRING_BALANCE,
  ovantiPayPendingCashback: Types.GET_PENDING_CASHBACK,
  dcnVoucher: Types.ADD_DCN_VOUCHER,
} as const;

export type WalletPlace = keyof typeof REQUESTS;

export interface OvantiPayState extends Record<WalletPlace, Fields | null> {
  error: Record<WalletPlace, string>;
  basketPopUpShown: boolean;
}

const places = Object.keys(REQUESTS) as WalletPlace[];
const each = <Value>(value: Value) =>
  Object.fromEntries(places.map((place) => [place, value])) as Record<WalletPlace, Value>;

export const initialOvantiPayState: OvantiPayState = {
  ...each(null),
  error: each(''),
  basketPopUpShown: false,
};

type Told = UnknownAction & { payload: Fields; error: string };

export const ovantiPayReducer = createReducer(initialOvantiPayState, (builder) => {
  const on = (type: string, change: (state: OvantiPayState, action: Told) => void) =>
    builder.addCase<string, Told>(type, change);

  for (const place of places) {
    const type = REQUESTS[place];
    on(type, (state) => {
      state.error[place] = '';
    });
    on(`${type}_SUCCESS`, (state, { payload }) => {
      state[place] = payload;
    });
    on(`${type}_FAILURE`, (state, { error }) => {
      state.error[place] = error;
    });
  }
  on(Types.OVANTIPAY_BASKET_POP_SHOWN, (state, { payload }) => {
    state.basketPopUpShown = Boolean(payload);
  });
});
