import { useEffect, useState } from 'react';
import { lazyPart } from '@/components/base/lazyPart';
import { isTourDue } from '@/features/account/onboarding/launchCount';
import { useAppNavigation } from '@/navigation/useAppNavigation';

const Pages = lazyPart(async () => (await import('./TourPages')).TourPages);

/** Explains the account once, to a returning shopper. */
export function AccountTour() {
  const navigation = useAppNavigation();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    isTourDue().then((isDue) => isDue && navigation.isFocused() && setOpen(true));
  }, [navigation]);
  return isOpen && <Pages onClose={() => setOpen(false)} />;
}
