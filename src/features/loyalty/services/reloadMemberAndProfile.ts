import { UserActions } from '@/features/session/state/UserActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import { LoyaltyActions } from '../state/LoyaltyActions';

/** Reloads the member record, the profile and the wallet, which all depend on the membership. */
export function reloadMemberAndProfile(): void {
  const { dispatch } = StoreProviderService.getStore();
  dispatch(LoyaltyActions.loyaltyChanged());
  dispatch(LoyaltyActions.getLoyalty());
  dispatch(UserActions.fetchUserProfile());
}
