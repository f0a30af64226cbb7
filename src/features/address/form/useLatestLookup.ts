import { useRef, useState } from 'react';
import { useOnReconnect } from '@/api/useOnReconnect';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';

/** Fills in the fields that it finds, unless a newer lookup has begun. */
type Lookup = (isCurrent: () => boolean) => Promise<unknown>;

/**
 * Looks up fields that depend on others: the area on the pin, and the pin on the area. Only the last lookup counts. If
 * it fails, it is repeated once the phone is online again, and before the form is sent.
 */
export function useLatestLookup() {
  const [ignoreEarlier] = useState(lateResponseGuard);
  const lastLookup = useRef<Promise<unknown>>(Promise.resolve());
  const retryFailed = useRef<() => unknown>(undefined);
  const retryLastLookup = () => retryFailed.current?.();
  useOnReconnect(retryLastLookup);

  const runLookup = (lookup: Lookup, retry: () => unknown = () => runLookup(lookup)): Promise<unknown> => {
    const isCurrent = ignoreEarlier();
    retryFailed.current = undefined;
    lastLookup.current = lookup(isCurrent).catch((error) => {
      Logger.info('Fields could not be filled in', error);
      if (isCurrent()) retryFailed.current = retry;
    });
    return lastLookup.current;
  };
  return { runLookup, waitForLookup: () => lastLookup.current.then(retryLastLookup) };
}
