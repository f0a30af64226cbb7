/*
 * Asks isTourDue once the page is mounted and, on a yes, opens a modal whose code is loaded only
 * then. The modal gets the sign-in state and the loyalty tier from the store. Closing it clears
 * isOpen, which takes it off the page.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { isTourDue } from '@/features/account/onboarding/isTourDue';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { UserSelector } from '../state/UserSelector';

/**
 * React's lazy expects a module with a default export, so the named component is wrapped as one.
 */
const Modal = lazy(async () => ({
  default: (await import('@/features/account/onboarding/MyAccountOnboardingModal')).MyAccountOnboardingModal,
}));

/** Shows once what the account is good for, to somebody who has come back to the shop. */
export function AccountTour() {
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const tierStatus = useSelector(UserSelector.getUserProfile)?.overview?.loyalty?.tierStatus;
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    // The focus is checked after the answer has come, as the shopper may have gone to another page
    // meanwhile.
    isTourDue().then((isDue) => isDue && navigation.isFocused() && setOpen(true));
  }, [navigation]);
  if (!isOpen) return null;
  return (
    <Suspense>
      <Modal isVisible isLoggedIn={isSignedIn} tierStatus={tierStatus} onClose={() => setOpen(false)} />
    </Suspense>
  );
}
