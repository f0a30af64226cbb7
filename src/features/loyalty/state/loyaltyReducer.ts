import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import type { Member } from '../services/LoyaltyGatewayTypes';
import { LoyaltyActionTypes } from './LoyaltyActions';

const { LOYALTY, LINK_LOYALTY } = LoyaltyActionTypes;

export interface LoyaltyState {
  /** The shopper's membership, as the back end tells it. */
  loyalty: Member | null;
  /** The membership that is being linked. */
  loyaltyToLink: Member | null;
  loaders: { loyalty: boolean };
  error: { loyalty: string };
  /** The record is out of date. */
  refresh: { loyalty: boolean };
}

export const initialLoyaltyState: LoyaltyState = {
  loyalty: null,
  loyaltyToLink: null,
  loaders: { loyalty: false },
  error: { loyalty: '' },
  refresh: { loyalty: false },
};

type Told = UnknownAction & { payload: Member; error: string };

export const loyaltyReducer = createReducer(initialLoyaltyState, (builder) => {
  const on = (type: string, change: (state: LoyaltyState, action: Told) => void) =>
    builder.addCase<string, Told>(type, change);

  on(LOYALTY.FETCH, (state) => {
    state.loaders.loyalty = true;
    state.error.loyalty = '';
  });
  on(LOYALTY.FETCH_SUCCESS, (state, { payload }) => {
    state.loyalty = payload;
    state.loaders.loyalty = false;
    state.refresh.loyalty = false;
  });
  on(LOYALTY.FETCH_FAILURE, (state, { error }) => {
    state.error.loyalty = error;
    state.loaders.loyalty = false;
    state.refresh.loyalty = false;
  });
  on(LOYALTY.REFRESH, (state) => {
    state.refresh.loyalty = true;
  });
  on(LINK_LOYALTY.SAVE, (state, { payload }) => {
    state.loyaltyToLink = payload;
  });
  on(LINK_LOYALTY.CLEAR_SUCCESS, (state) => {
    state.loyaltyToLink = null;
    state.refresh.loyalty = true;
  });
  builder.addCase(LOYALTY.RESET, () => initialLoyaltyState);
});
