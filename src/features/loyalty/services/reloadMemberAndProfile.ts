import { UserActions } from '@/features/session/state/UserActions';
import { dispatch } from '@/store/dispatch';
import { LoyaltyActions } from '../state/LoyaltyActions';

/** Reloads the member record, the profile and the wallet, which all depend on the membership. */
export function reloadMemberAndProfile(): void {
  dispatch(LoyaltyActions.loyaltyChanged());
  dispatch(LoyaltyActions.getLoyalty());
  dispatch(UserActions.fetchUserProfile());
}
