import { useEffect, useEffectEvent, useState } from 'react';
import { onReconnect } from '@/platform/onReconnect';
import { isOffline } from './isOffline';

/** Repeats a request that failed without a connection, as soon as there is one. */
export function useOnReconnect(again: (() => void) | undefined): void {
  const reconnect = useEffectEvent(() => again?.());
  // The connection may be back before the listener is there.
  const [beganOffline] = useState(isOffline);
  useEffect(() => onReconnect(() => reconnect(), beganOffline), [beganOffline]);
}
