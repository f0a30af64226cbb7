import { UserSelector } from '@/features/session/state/UserSelector';
import { GACustomDimensionValue } from '@/utils/AppConstants';

const LOWEST_TIER = 'CLASSIC';

/** Who shops, as most events of the checkout tell it. */
export function memberFacts(state: Parameters<typeof UserSelector.getUserProfile>[0]) {
  const profile = UserSelector.getUserProfile(state);
  const loyalty = profile?.overview?.loyalty;
  return {
    customerTier: loyalty?.tierStatus || LOWEST_TIER,
    ovanti_id: loyalty?.cardNumber ?? '',
    CustomerPK: profile?.uid ?? '',
    Login_Status: UserSelector.isUserLoggedIn(state)
      ? GACustomDimensionValue.loggedIn
      : GACustomDimensionValue.guest,
  };
}
