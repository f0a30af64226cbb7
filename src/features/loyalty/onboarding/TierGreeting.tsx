import { useIsFocused } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useMembership } from '../hooks/useMembership';
import { OvantiUserTierUtils } from '../tierLook';
import { OvantiOnboardingModal } from './OvantiOnboardingModal';

/** True when the member has a new tier that hasn't been announced yet. */
export function useIsGreetingDue(): boolean {
  const { loyalty } = useMembership();
  const isDone = useSelector(UserSelector.isTierOnboardingDone);
  return Boolean(
    ConfigHelper.shouldEnableOvantiTierChanges() &&
      loyalty?.isLinkedToUser &&
      loyalty.tierOnboardFlag &&
      !OvantiUserTierUtils.isEntryTier(loyalty.tierStatus) &&
      !isDone,
  );
}

/** Tells a member once of a new tier. */
export function TierGreeting() {
  const isFocused = useIsFocused();
  const isDue = useIsGreetingDue();
  const { loyalty } = useMembership();
  return isDue && isFocused && loyalty && <OvantiOnboardingModal userTier={loyalty.tierStatus} />;
}
