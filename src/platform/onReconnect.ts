import { Connectivity } from './Connectivity';

/** Calls `again` each time the connection comes back. The returned function stops it. */
export function onReconnect(again: () => void, beganOffline = false): () => void {
  let wasOffline = beganOffline;
  return Connectivity.subscribe(({ isConnected }) => {
    const isOffline = isConnected === false;
    if (wasOffline && !isOffline) again();
    wasOffline = isOffline;
  });
}
