import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { CommonActionTypes } from '@/store/CommonActions';
import { OrderActionTypes as Types } from './OrderActionTypes';

type Json = Record<string, unknown>;

export interface OrderState {
  isPlacing: boolean;
  /** The order that was placed last, as the back end told it. */
  placed: Json | null;
  /** Why the last one was refused, and which articles were no longer there. */
  refusal: { message: string; outOfStock: string[] } | null;
}

export const initialOrderState: OrderState = { isPlacing: false, placed: null, refusal: null };

interface Outcome extends UnknownAction {
  payload: never;
}

export const orderReducer = createReducer(initialOrderState, (builder) => {
  builder
    .addCase(Types.PLACE_ORDER.FETCH, (state) => {
      state.isPlacing = true;
      state.refusal = null;
    })
    .addCase(Types.PLACE_ORDER.SUCCESS, (state, { payload }: Outcome) => {
      state.isPlacing = false;
      state.placed = payload;
    })
    .addCase(Types.PLACE_ORDER.FAILURE, (state, { payload }: Outcome) => {
      state.isPlacing = false;
      state.refusal = payload;
    })
    .addCase(CommonActionTypes.RESET_USER_STATE, () => initialOrderState);
});
