import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useMembership } from '../hooks/useMembership';
import { useTierBenefits } from '../hooks/useTierBenefits';
import { LoyaltyActions } from '../state/LoyaltyActions';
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
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const benefitsOf = useTierBenefits();
  const isFocused = useIsFocused();
  const isDue = useIsGreetingDue();
  const { loyalty } = useMembership();
  if (!isDue || !isFocused || !loyalty) return null;
  const { tierStatus } = loyalty;
  const close = () => dispatch(LoyaltyActions.updateOvantiOnboardStatus());
  return (
    <OvantiOnboardingModal
      userTier={tierStatus}
      userTierBenefits={benefitsOf(tierStatus)}
      onClose={close}
      navigateToMyAccount={() => {
        close();
        navigateToLoyaltyScreen(navigation);
      }}
    />
  );
}
