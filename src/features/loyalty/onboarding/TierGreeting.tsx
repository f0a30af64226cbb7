import { useIsFocused } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useMembership } from '../hooks/useMembership';
import { OvantiUserTierUtils } from '../tierDesign';
import { OvantiOnboardingModal } from './OvantiOnboardingModal';

/** A member's new tier that hasn't been announced yet; empty without one. */
export function useNewTier(): string {
  const { loyalty } = useMembership();
  const isDone = useSelector(UserSelector.isTierOnboardingDone);
  const isDue = ConfigHelper.shouldEnableOvantiTierChanges() && !isDone && loyalty?.isLinkedToUser;
  if (!isDue || !loyalty.tierOnboardFlag || OvantiUserTierUtils.isEntryTier(loyalty.tierStatus)) return '';
  return loyalty.tierStatus;
}

/** Tells a member once of a new tier. */
export function TierGreeting() {
  const isFocused = useIsFocused();
  const newTier = useNewTier();
  return newTier !== '' && isFocused && <OvantiOnboardingModal userTier={newTier} />;
}
