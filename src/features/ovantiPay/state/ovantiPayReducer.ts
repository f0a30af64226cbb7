import { createReducer } from '@reduxjs/toolkit';
import { keepAnswers } from '@/store/requestAction';
import type { Fields } from '../services/WalletGatewayTypes';
import { OvantiPayActions } from './OvantiPayActions';

export type WalletPlace = 'ovantiPayBalance' | 'ovantiPayExpiringBalance' | 'ovantiPayPendingCashback';

export interface OvantiPayState extends Record<WalletPlace, Fields | null> {
  loaders: object;
  error: Partial<Record<WalletPlace, string>>;
  basketPopUpShown: boolean;
}

export const initialOvantiPayState: OvantiPayState = {
  ovantiPayBalance: null,
  ovantiPayExpiringBalance: null,
  ovantiPayPendingCashback: null,
  loaders: {},
  error: {},
  basketPopUpShown: false,
};

export const ovantiPayReducer = createReducer(initialOvantiPayState, (builder) => {
  keepAnswers(builder, {
    ovantiPayBalance: OvantiPayActions.getOvantiPayBalance,
    ovantiPayExpiringBalance: OvantiPayActions.getOvantiExpiringBalance,
    ovantiPayPendingCashback: OvantiPayActions.getPendingCashback,
  });
  builder.addCase(OvantiPayActions.setOvantiPayBasketPopShown, (state, { payload }) => {
    state.basketPopUpShown = payload;
  });
});
