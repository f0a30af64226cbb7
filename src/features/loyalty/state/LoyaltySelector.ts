import { createSelector } from '@reduxjs/toolkit';
import type { UserState } from '@/features/session/state/userReducer';
import { Loyalty } from '@/models/Loyalty';
import { readModel } from '@/models/model';
import type { Member } from '../services/LoyaltyServiceTypes';
import { initialLoyaltyState, type LoyaltyState } from './loyaltyReducer';

interface State {
  loyalty?: LoyaltyState;
  user?: UserState;
}

const sliceOf = ({ loyalty = initialLoyaltyState }: State): LoyaltyState => loyalty;

const overviewOf = ({ user }: State) => user?.profile?.overview as Member | undefined;

const createMemberSelector = (record: (state: State) => Member | null) =>
  createSelector(
    record,
    // Hybris has this flag in the profile, not in the member's record.
    (state: State) => overviewOf(state)?.isTierBenefitEnabled,
    (json, hasTiers) =>
      json &&
      readModel(Loyalty, {
        ...json,
        isTierBenefitEnabled: json.isTierBenefitEnabled || hasTiers,
      }),
  );

/** The shopper's membership, and one that is being linked. */
export const LoyaltySelector = {
  loyalty: createMemberSelector((state) => sliceOf(state).loyalty),
  /** The membership from the profile, for when the programme can't be reached. */
  loyaltyInProfile: createMemberSelector(
    (state) => (overviewOf(state)?.loyalty as Member | undefined) ?? null,
  ),
  loyaltyError: (state: State) => sliceOf(state).error.loyalty ?? '',
  loyaltyLoading: (state: State) => sliceOf(state).loaders.loyalty ?? false,
  loyaltyToLink: createMemberSelector((state) => sliceOf(state).loyaltyToLink),
  loyaltyShouldRefresh: (state: State) => sliceOf(state).refresh,
};
