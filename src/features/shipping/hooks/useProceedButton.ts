import { useEffect, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { singleFlight } from '@/utils/singleFlight';

/**
 * Runs `continueToPayment` when the shopper presses the step's button. Presses are ignored while one is running. `continueToPayment` resolves
 * with true when it needs data that is still loading: it then runs again by itself once that has arrived.
 */
export function useProceedButton(continueToPayment: () => Promise<boolean | undefined>, isLoading: boolean) {
  const latest = useLatest(continueToPayment);
  const [isBusy, setIsBusy] = useState(false);
  const [isWaiting, setIsWaiting] = useState(false);
  const [proceed] = useState(() =>
    singleFlight(async () => {
      setIsBusy(true);
      setIsWaiting(false);
      try {
        setIsWaiting((await latest.current()) === true);
      } finally {
        setIsBusy(false);
      }
    }),
  );
  const isDue = isWaiting && !isBusy && !isLoading;
  useEffect(() => {
    if (isDue) proceed();
  }, [isDue, proceed]);
  return { isBusy: isBusy || isWaiting, proceed };
}
