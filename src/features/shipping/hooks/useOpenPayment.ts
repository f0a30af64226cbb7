import { useEffect, useRef } from 'react';
import { useLatest } from '@/components/base/useLatest';
import type { PaymentParams } from '@/features/payment/PaymentParams';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/**
 * Opens the payment. `reload` is called when the shopper comes back: an order may have been refused there, because
 * somebody else has the chosen time, or the store has closed.
 */
export function useOpenPayment(reload: () => void): (params: Partial<PaymentParams>) => void {
  const navigation = useAppNavigation();
  const latestReload = useLatest(reload);
  const isPaying = useRef(false);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (isPaying.current) latestReload.current();
        isPaying.current = false;
      }),
    [navigation, latestReload],
  );
  return (params) => {
    isPaying.current = true;
    navigation.navigate('payment', params);
  };
}
