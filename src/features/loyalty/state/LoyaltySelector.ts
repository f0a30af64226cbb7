import { createSelector } from '@reduxjs/toolkit';
import { Loyalty } from '@/models/Loyalty';
import { ObjectMapper } from '@/models/ObjectMapper';
import { initialLoyaltyState, type LoyaltyState } from './loyaltyReducer';

interface State {
  loyalty?: LoyaltyState;
}

const sliceOf = ({ loyalty = initialLoyaltyState }: State): LoyaltyState => loyalty;

const member = (place: 'loyalty' | 'loyaltyToLink') =>
  createSelector(
    (state: State) => sliceOf(state)[place],
    (json) => (json ? ObjectMapper.deserialize(Loyalty, json) : null),
  );

/** The shopper's membership, and one that is being linked. */
export const LoyaltySelector = {
  loyalty: member('loyalty'),
  loyaltyError: (state: State) => sliceOf(state).error.loyalty ?? '',
  loyaltyLoading: (state: State) => sliceOf(state).loaders.loyalty ?? false,
  loyaltyToLink: member('loyaltyToLink'),
  loyaltyShouldRefresh: (state: State) => sliceOf(state).refresh,
};
