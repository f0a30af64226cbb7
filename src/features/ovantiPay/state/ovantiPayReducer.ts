import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import type { Fields } from '../services/WalletGatewayTypes';
import { OvantiPayActionTypes as Types } from './OvantiPayActions';

/** Each request: its type, and where its answer, loader and error are. */
const REQUESTS = {
  ovantiPayBalance: Types.GET_OVANTI_PAY_BALANCE,
  ovantiPayExpiringBalance: Types.GET_OVANTI_EXPIRING_BALANCE,
  ovantiPayPendingCashback: Types.GET_PENDING_CASHBACK,
  dcnVoucher: Types.ADD_DCN_VOUCHER,
} as const;

export type WalletPlace = keyof typeof REQUESTS;

export interface OvantiPayState extends Record<WalletPlace, Fields | null> {
  loaders: Record<WalletPlace, boolean>;
  error: Record<WalletPlace, string>;
  basketPopUpShown: boolean;
  toolTipShown: boolean;
}

const places = Object.keys(REQUESTS) as WalletPlace[];
const each = <Value>(value: Value) =>
  Object.fromEntries(places.map((place) => [place, value])) as Record<WalletPlace, Value>;

export const initialOvantiPayState: OvantiPayState = {
  ...each(null),
  loaders: each(false),
  error: each(''),
  basketPopUpShown: false,
  toolTipShown: false,
};

type Told = UnknownAction & { payload: Fields; error: string };

export const ovantiPayReducer = createReducer(initialOvantiPayState, (builder) => {
  const on = (type: string, change: (state: OvantiPayState, action: Told) => void) =>
    builder.addCase<string, Told>(type, change);

  for (const place of places) {
    const type = REQUESTS[place];
    on(type, (state) => {
      state.loaders[place] = true;
      state.error[place] = '';
    });
    on(`${type}_SUCCESS`, (state, { payload }) => {
      state[place] = payload;
      state.loaders[place] = false;
    });
    on(`${type}_FAILURE`, (state, { error }) => {
      state.loaders[place] = false;
      state.error[place] = error;
    });
  }
  on(Types.RESET_OVANTI_PAY_BALANCE, (state) => {
    state.ovantiPayBalance = null;
  });
  on(Types.OVANTIPAY_BASKET_POP_SHOWN, (state, { payload }) => {
    state.basketPopUpShown = Boolean(payload);
  });
  on(Types.TOOLTIP_SHOWN, (state, { payload }) => {
    state.toolTipShown = Boolean(payload);
  });
});
