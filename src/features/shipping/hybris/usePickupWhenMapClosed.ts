import { useEffect, useEffectEvent } from 'react';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import type { DeliveryStep } from '../step/useDeliveryStep';
import { listOfferedModes } from './createInitialChoice';
import type { ShippingParams } from './ShippingParams';

/** Switches to store pickup when a shopper without an address closes the map without a pin. */
export function usePickupWhenMapClosed(details: ShippingDetails, step: DeliveryStep): void {
  const navigation = useAppNavigation();
  const { isClickedClose: isMapClosed = false } = useParams<ShippingParams>();
  const switchToStore = useEffectEvent(() => {
    if (step.addresses.length === 0 && listOfferedModes(details).includes('store')) step.chooseMode('store');
  });
  useEffect(() => {
    if (!isMapClosed) return;
    // Only once, because later returns to the step have other reasons.
    navigation.setParams({ isClickedClose: false });
    switchToStore();
  }, [isMapClosed, navigation]);
}
