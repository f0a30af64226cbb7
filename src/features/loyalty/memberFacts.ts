import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { GACustomDimensionValue } from '@/utils/constants/gaCustomDimensions';
import { LoyaltySelector } from './state/LoyaltySelector';

const LOWEST_TIER = 'CLASSIC';

type State = Parameters<typeof UserSelector.getUserProfile>[0];

/** Facts about the shopper in most checkout events. */
export function memberFacts(state: State) {
  const profile = UserSelector.getUserProfile(state);
  const loyalty = LoyaltySelector.loyalty(state as object) ?? profile?.overview?.loyalty;
  return {
    customerTier: loyalty?.tierStatus || LOWEST_TIER,
    ovanti_id: loyalty?.cardNumber ?? '',
    CustomerPK: (isHybris ? profile?.overview?.customerId : profile?.id) ?? '',
    Login_Status: UserSelector.isUserLoggedIn(state)
      ? GACustomDimensionValue.loggedIn
      : GACustomDimensionValue.guest,
  };
}
