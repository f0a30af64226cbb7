import { lazy, Suspense, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { isTourDue } from '@/features/account/onboarding/launchCount';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useMembership } from '../hooks/useMembership';
import { LoyaltySelector } from '../state/LoyaltySelector';

const Modal = lazy(async () => ({
  default: (await import('@/features/account/onboarding/MyAccountOnboardingModal')).MyAccountOnboardingModal,
}));

/** Members see a page more: it opens once it is known who is one. */
function Tour({ onClose }: { onClose: () => void }) {
  const { isSignedIn, loyalty } = useMembership();
  const hasFailed = useSelector(LoyaltySelector.loyaltyError) !== '';
  if (isSignedIn && !loyalty && !hasFailed) return null;
  return (
    <Suspense>
      <Modal isVisible isLoggedIn={isSignedIn} tierStatus={loyalty?.tierStatus} onClose={onClose} />
    </Suspense>
  );
}

/** Shows once what the account is good for, to somebody who has come back to the shop. */
export function AccountTour() {
  const navigation = useAppNavigation();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    isTourDue().then((isDue) => isDue && navigation.isFocused() && setOpen(true));
  }, [navigation]);
  return isOpen && <Tour onClose={() => setOpen(false)} />;
}
