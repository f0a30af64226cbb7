import { useEffect, useEffectEvent } from 'react';
import { Connectivity } from '@/platform/Connectivity';

/** Does once more what failed without a connection, as soon as there is one. */
export function useOnReconnect(again: (() => void) | undefined): void {
  const reconnect = useEffectEvent(() => again?.());
  useEffect(() => {
    let wasOffline = false;
    return Connectivity.subscribe(({ isConnected }) => {
      if (wasOffline && isConnected) reconnect();
      wasOffline = isConnected === false;
    });
  }, []);
}
