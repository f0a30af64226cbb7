import { useEffect, useEffectEvent } from 'react';
import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import type { ShippingParams } from '../models/ShippingParams';
import { modesOf } from './initialChoice';
import type { DeliveryStep } from './useDeliveryStep';

/** Who has no address and sets no pin either most likely fetches the order. Everybody else keeps the way chosen. */
export function useMapLeft(details: ShippingDetails, step: DeliveryStep): void {
  const navigation = useAppNavigation();
  const { isClickedClose = false } = useParams<ShippingParams>();
  const offerStore = useEffectEvent(() => {
    if (step.addresses.length === 0 && modesOf(details).includes('store')) step.chooseMode('store');
  });
  useEffect(() => {
    if (!isClickedClose) return;
    // Once only: the next return to the step has other reasons.
    navigation.setParams({ isClickedClose: false });
    offerStore();
  }, [isClickedClose, navigation]);
}
