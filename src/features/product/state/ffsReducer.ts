import { createReducer } from '@reduxjs/toolkit';
import type { FfsLine } from '../models/FfsLine';
import { FfsActions } from './FfsActions';

const quiet = { ffsAvailableProducts: false, ffsAvailableProductsPLP: false, ffsPdpDeliveryPromise: false };
const fine = { ffsAvailableProducts: '', ffsAvailableProductsPLP: '', ffsPdpDeliveryPromise: '' };

export const initialFfsState = {
  ffsAvailableProducts: [] as FfsLine[],
  /** Listings keep their lines themselves. */
  ffsAvailableProductsPLP: [] as FfsLine[],
  ffsPdpDeliveryPromise: null as Record<string, unknown> | null,
  ffsAvailableProductsCart: [] as FfsLine[],
  ffsAvailableProductsMyList: [] as FfsLine[],
  loaders: quiet,
  error: fine,
};

export type FfsState = typeof initialFfsState;

type Kind = keyof typeof quiet;
type Failure = ReturnType<typeof FfsActions.fetchFFSPdpLableFailure>;

export const ffsReducer = createReducer(initialFfsState, (builder) => {
  const begin = (kind: Kind) => (state: FfsState) => {
    state.loaders[kind] = true;
    state.error[kind] = '';
  };
  const fail = (kind: Kind) => (state: FfsState, action: Failure) => {
    state.loaders[kind] = false;
    state.error[kind] = action.error;
  };
  const keepCart = (state: FfsState, { payload }: { payload: FfsLine[] }) => {
    state.ffsAvailableProductsCart = payload;
  };
  const keepMyList = (state: FfsState, { payload }: { payload: FfsLine[] }) => {
    state.ffsAvailableProductsMyList = payload;
  };

  builder
    .addCase(FfsActions.fetchFFSPdpLable, begin('ffsAvailableProducts'))
    .addCase(FfsActions.fetchFFSPdpLableSuccess, (state, { payload }) => {
      state.loaders.ffsAvailableProducts = false;
      state.ffsAvailableProducts = payload;
    })
    .addCase(FfsActions.fetchFFSPdpLableFailure.type, fail('ffsAvailableProducts'))
    .addCase(FfsActions.ffsPdpDeliveryPromise, begin('ffsPdpDeliveryPromise'))
    .addCase(FfsActions.ffsPdpDeliveryPromiseSuccess, (state, { payload }) => {
      state.loaders.ffsPdpDeliveryPromise = false;
      state.ffsPdpDeliveryPromise = payload;
    })
    .addCase(FfsActions.ffsPdpDeliveryPromiseFailure.type, fail('ffsPdpDeliveryPromise'))
    .addCase(FfsActions.fetchCartDataSuccess, keepCart)
    .addCase(FfsActions.fetchCartDataFailure, keepCart)
    .addCase(FfsActions.fetchMyListDataSuccess, keepMyList)
    .addCase(FfsActions.fetchMyListDataFailure, keepMyList)
    .addCase(FfsActions.resetPDPFFSState, () => initialFfsState);
});
