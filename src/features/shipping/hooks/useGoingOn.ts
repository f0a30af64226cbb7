import { useEffect, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { singleFlight } from '@/utils/singleFlight';

/**
 * The press that leads on from a step. Another one while it is under way is the same press. `goOn` gives true where it
 * has to know first what the back end is being asked: then it runs again once that `isAsked` no longer.
 */
export function useGoingOn(goOn: () => Promise<boolean | undefined>, isAsked: boolean) {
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
  const isDue = isWaiting && !isBusy && !isAsked;
  useEffect(() => {
    if (isDue) proceed();
  }, [isDue, proceed]);
  return { isBusy: isBusy || isWaiting, proceed };
}
