import { Connectivity } from '@/platform/Connectivity';
import { isOffline } from './isOffline';

/** Calls each time the connection is back, until the returned function ends it. */
export function onReconnect(again: () => void, beganOffline = isOffline()): () => void {
  let wasOffline = beganOffline;
  return Connectivity.subscribe(({ isConnected }) => {
    if (wasOffline && isConnected) again();
    wasOffline = isConnected === false;
  });
}
