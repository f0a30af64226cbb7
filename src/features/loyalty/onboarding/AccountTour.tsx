import { useEffect, useState } from 'react';
import { lazyPart } from '@/components/base/lazyPart';
import { isTourDue } from '@/features/account/onboarding/launchCount';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useMembership } from '../hooks/useMembership';

const Modal = lazyPart(
  async () =>
    (await import('@/features/account/onboarding/MyAccountOnboardingModal')).MyAccountOnboardingModal,
);

/** Members see one page more, so the tour waits until the membership is known. */
function Tour({ onClose }: { onClose: () => void }) {
  const { isSignedIn, loyalty, isKnown } = useMembership();
  if (!isKnown) return null;
  return <Modal isVisible isLoggedIn={isSignedIn} tierStatus={loyalty?.tierStatus} onClose={onClose} />;
}

/** Explains the account once, to a returning shopper. */
export function AccountTour() {
  const navigation = useAppNavigation();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    isTourDue().then((isDue) => isDue && navigation.isFocused() && setOpen(true));
  }, [navigation]);
  return isOpen && <Tour onClose={() => setOpen(false)} />;
}
