import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { LoyaltySelector } from './state/LoyaltySelector';

const LOWEST_TIER = 'CLASSIC';

type State = Parameters<typeof UserSelector.getUserProfile>[0];

/** The shopper's membership. */
export const membershipOf = (state: State) =>
  LoyaltySelector.loyalty(state as object) ?? UserSelector.getUserProfile(state)?.overview?.loyalty;

/** Facts about the shopper in most checkout events. */
export function memberFacts(state: State) {
  const profile = UserSelector.getUserProfile(state);
  const loyalty = membershipOf(state);
  return {
    customerTier: loyalty?.tierStatus || LOWEST_TIER,
    ovanti_id: loyalty?.cardNumber ?? '',
    CustomerPK: (isHybris ? profile?.overview?.customerId : profile?.id) ?? '',
    Login_Status: UserSelector.isUserLoggedIn(state) ? 'logged_in' : 'guest',
  };
}
