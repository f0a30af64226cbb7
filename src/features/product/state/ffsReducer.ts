import { createReducer } from '@reduxjs/toolkit';
import type { FfsLine } from '../models/FfsLine';
import { FfsActions } from './FfsActions';

/** Pages and listings store their own answers. */
export const initialFfsState = { ffsAvailableProductsCart: [] as FfsLine[] };

export type FfsState = typeof initialFfsState;

export const ffsReducer = createReducer(initialFfsState, (builder) =>
  builder.addCase(FfsActions.fetchCartDataSuccess, (state, { payload }) => {
    state.ffsAvailableProductsCart = payload;
  }),
);
