import { useEffect, useEffectEvent, useState } from 'react';
import { Connectivity } from '@/platform/Connectivity';
import { isOffline } from './isOffline';

/** Repeats a request that failed without a connection, as soon as there is one. */
export function useOnReconnect(again: (() => void) | undefined): void {
  const reconnect = useEffectEvent(() => again?.());
  // The connection may be back before the listener is there.
  const [beganOffline] = useState(isOffline);
  useEffect(() => {
    let wasOffline = beganOffline;
    return Connectivity.subscribe(({ isConnected }) => {
      if (wasOffline && isConnected) reconnect();
      wasOffline = isConnected === false;
    });
  }, [beganOffline]);
}
