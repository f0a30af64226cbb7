import { UserSelector } from '@/features/session/state/UserSelector';
import { customerIdOf } from '@/store/shopper';
import { LoyaltySelector } from './state/LoyaltySelector';

const LOWEST_TIER = 'CLASSIC';

type State = Parameters<typeof UserSelector.getUserProfile>[0];

/** The shopper's membership. */
export const membershipOf = (state: State) =>
  LoyaltySelector.loyalty(state as object) ?? LoyaltySelector.loyaltyInProfile(state as object);

/** Facts about the shopper in most checkout events. */
export function memberFacts(state: State) {
  const loyalty = membershipOf(state);
  return {
    customerTier: loyalty?.tierStatus || LOWEST_TIER,
    ovanti_id: loyalty?.cardNumber ?? '',
    CustomerPK: customerIdOf(state) ?? '',
    Login_Status: UserSelector.isUserLoggedIn(state) ? 'logged_in' : 'guest',
  };
}
