import { useEffect, useEffectEvent } from 'react';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { charity } from './charity';

/** A donation is only valid in the payment step. Later changes to the cart wait until it is removed. */
export function useRemoveDonationOnLeave(navigation: AppNavigation, isOrderUnsent: () => boolean): void {
  const onRemoved = useEffectEvent(() => {
    if (isOrderUnsent()) charity?.removeDonation().catch(() => {});
  });
  useEffect(() => navigation.addListener('beforeRemove', () => onRemoved()), [navigation]);
}
