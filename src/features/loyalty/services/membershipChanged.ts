import { UserActions } from '@/features/session/state/UserActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import { LoyaltyActions } from '../state/LoyaltyActions';

/** The membership stands in several places, and a wallet comes with it: all of them are read anew. */
export function membershipChanged(): void {
  const { dispatch } = StoreProviderService.getStore();
  dispatch(LoyaltyActions.refreshLoyalty());
  dispatch(LoyaltyActions.getLoyalty());
  dispatch(UserActions.fetchUserProfile());
}
