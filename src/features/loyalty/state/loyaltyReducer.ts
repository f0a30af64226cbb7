import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { keepResponses } from '@/store/requestAction';
import type { Member } from '../services/LoyaltyServiceTypes';
import { LoyaltyActions } from './LoyaltyActions';

export interface LoyaltyState {
  /** The shopper's membership, as the back end tells it. */
  loyalty: Member | null;
  /** The membership that is being linked. */
  loyaltyToLink: Member | null;
  loaders: { loyalty?: boolean };
  error: { loyalty?: string };
  /** The record is out of date. */
  refresh: boolean;
}

export const initialLoyaltyState: LoyaltyState = {
  loyalty: null,
  loyaltyToLink: null,
  loaders: {},
  error: {},
  refresh: false,
};

const { getLoyalty, loyaltyChanged, resetLoyalty, saveLoyaltyToLink } = LoyaltyActions;

export const loyaltyReducer = createReducer(initialLoyaltyState, (builder) => {
  keepResponses(builder, { loyalty: getLoyalty });
  builder
    .addCase(loyaltyChanged, (state) => {
      state.refresh = true;
    })
    .addCase(saveLoyaltyToLink, (state, { payload }) => {
      // Some answers only name the new state.
      state.loyaltyToLink = payload && { ...(state.loyaltyToLink ?? state.loyalty), ...payload };
    })
    .addCase(resetLoyalty, () => initialLoyaltyState)
    .addMatcher(isAnyOf(getLoyalty.done, getLoyalty.failed), (state) => {
      state.refresh = false;
    });
});
