import { useEffect, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { singleFlight } from '@/utils/singleFlight';

/**
 * Runs `goOn` when the shopper presses the step's button. Presses are ignored while one is running. `goOn` resolves
 * with true when it needs data that is still loading: it then runs again by itself once that has arrived.
 */
export function useGoingOn(goOn: () => Promise<boolean | undefined>, isLoading: boolean) {
  const latest = useLatest(goOn);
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
