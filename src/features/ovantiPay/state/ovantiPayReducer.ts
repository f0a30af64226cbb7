import { createReducer } from '@reduxjs/toolkit';
import { keepResponses } from '@/store/requestAction';
import type { Fields } from '../services/WalletServiceTypes';
import { OvantiPayActions } from './OvantiPayActions';

export interface OvantiPayState {
  balance: Fields | null;
  loaders: { balance?: boolean };
  error: { balance?: string };
  basketPopUpShown: boolean;
}

export const initialOvantiPayState: OvantiPayState = {
  balance: null,
  loaders: {},
  error: {},
  basketPopUpShown: false,
};

export const ovantiPayReducer = createReducer(initialOvantiPayState, (builder) => {
  keepResponses(builder, { balance: OvantiPayActions.getOvantiPayBalance });
  builder.addCase(OvantiPayActions.setOvantiPayBasketPopShown, (state) => {
    state.basketPopUpShown = true;
  });
});
