import { useEffect } from 'react';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import type { ChoiceSync } from '../step/createChoiceSync';
import { isSameDayOffered, listOfferedModes } from './createInitialChoice';

/**
 * Sends a delivery before the shopper chooses one: the cart may still have that of the last checkout, or one that its
 * goods no longer allow.
 */
export function useSendPreselectedDelivery(choiceSync: ChoiceSync, details: ShippingDetails): void {
  const offeredKey = [...listOfferedModes(details), isSameDayOffered(details)].join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: again when the possible modes or speeds change
  useEffect(() => {
    choiceSync.choose({});
  }, [choiceSync, offeredKey]);
}
