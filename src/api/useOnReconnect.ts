import { useEffect, useEffectEvent, useState } from 'react';
import { onReconnect } from '@/platform/onReconnect';
import { isOffline } from './isOffline';

/** Repeats a request that failed without a connection, as soon as there is one. */
export function useOnReconnect(retry: (() => void) | undefined): void {
  const runRetry = useEffectEvent(() => retry?.());
  // The connection may be back before the listener is there.
  const [wasOffline] = useState(isOffline);
  useEffect(() => onReconnect(() => runRetry(), wasOffline), [wasOffline]);
}
