import { type PropsWithChildren, useEffect, useState } from 'react';
import { lazyPart } from '@/components/base/lazyPart';
import { isTourDue } from '@/features/account/onboarding/launchCount';
import { useAppNavigation } from '@/navigation/useAppNavigation';

const Pages = lazyPart(async () => (await import('./TourPages')).TourPages);

/** Explains the account once, to a returning shopper. Its children wait until it is closed. */
export function AccountTour({ children }: PropsWithChildren) {
  const navigation = useAppNavigation();
  const [isOpen, setOpen] = useState<boolean>();
  useEffect(() => {
    isTourDue().then((isDue) => setOpen(isDue && navigation.isFocused()));
  }, [navigation]);
  if (isOpen === undefined) return null;
  return isOpen ? <Pages onClose={() => setOpen(false)} /> : children;
}
