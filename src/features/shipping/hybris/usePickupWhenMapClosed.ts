import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';

/** Switches to store pickup when the map for a first address is closed without a pin. */
export function usePickupWhenMapClosed(switchToPickup: () => void): void {
  const navigation = useAppNavigation();
  const { isClickedClose: isMapClosed = false } = useParams<'shipping'>();
  const latestSwitch = useEffectEvent(switchToPickup);
  useEffect(() => {
    if (!isMapClosed) return;
    // Only once, because later returns to the step have other reasons.
    navigation.setParams<'shipping'>({ isClickedClose: false });
    latestSwitch();
  }, [isMapClosed, navigation]);
}
