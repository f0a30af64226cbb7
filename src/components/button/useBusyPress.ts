import { useState } from 'react';
import { singleFlight } from '@/utils/singleFlight';
import { useLatest } from '../base/useLatest';

/** Busy from the press until the promise of `begin` settles. Presses meanwhile begin nothing, and get that promise. */
export function useBusyPress<Values extends unknown[], Result>(
  begin: (...values: Values) => Promise<Result> | Result,
) {
  const [isBusy, setBusy] = useState(false);
  const latest = useLatest(begin);
  const [onPress] = useState(() =>
    singleFlight(async (...values: Values): Promise<Result> => {
      setBusy(true);
      try {
        return await latest.current(...values);
      } finally {
        setBusy(false);
      }
    }),
  );
  return { isBusy, onPress };
}
