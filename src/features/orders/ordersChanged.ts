import { useEffect, useEffectEvent } from 'react';
import { pause } from '@/platform/pause';
import { singleFlight } from '@/utils/singleFlight';

type Listener = (orderId: string) => unknown;
const listeners = new Set<Listener>();

/** Milliseconds until an order is read again. */
const NEXT_LOOK_MS = 3000;

/** Tells pages that show an order when it has changed. */
export const ordersChanged = {
  send(orderId: string): void {
    for (const listener of listeners) listener(orderId);
  },
  /** The back end may still tell the order as it was, or not know it yet. Calls meanwhile share one further look. */
  sendLater: singleFlight(
    async (orderId: string) => {
      await pause(NEXT_LOOK_MS);
      ordersChanged.send(orderId);
    },
    (orderId) => orderId,
  ),
};

export function useOrdersChanged(listener: Listener): void {
  const onChange = useEffectEvent(listener);
  useEffect(() => {
    const subscriber: Listener = (orderId) => onChange(orderId);
    listeners.add(subscriber);
    return () => {
      listeners.delete(subscriber);
    };
  }, []);
}
