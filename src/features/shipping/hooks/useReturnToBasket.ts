import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** Closes the step when its goods can't be delivered any more. The basket can start the checkout again by itself. */
export function useReturnToBasket(isNeeded: boolean, { isCheckingOut = false } = {}): void {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && isNeeded) navigation.returnWith<'basket'>({ isCheckingOut });
  }, [isFocused, isNeeded, isCheckingOut, navigation]);
}
