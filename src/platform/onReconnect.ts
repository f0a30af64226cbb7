import { Connectivity } from '@/platform/Connectivity';
import { isOffline } from './isOffline';

/** Calls `again` each time the connection comes back. The returned function stops it. */
export function onReconnect(again: () => void, beganOffline = isOffline()): () => void {
  let wasOffline = beganOffline;
  return Connectivity.subscribe(({ isConnected }) => {
    if (wasOffline && isConnected) again();
    wasOffline = isConnected === false;
  });
}
