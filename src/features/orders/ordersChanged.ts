import { useEffect, useEffectEvent } from 'react';
import { pause } from '@/platform/pause';
import { singleFlight } from '@/utils/singleFlight';

type Listener = (orderId: string) => unknown;
const listeners = new Set<Listener>();

/** Milliseconds for which a back end may tell an order as it was before a change. */
const LAG_MS = 10_000;

/** Tells pages that show an order when it has changed. */
export const ordersChanged = {
  send(orderId: string): void {
    for (const listener of listeners) listener(orderId);
  },
  /** Calls meanwhile share one further look at the order. */
  sendLater: singleFlight(
    async (orderId: string, delay?: number) => {
      await pause(delay ?? LAG_MS);
      ordersChanged.send(orderId);
    },
    (...[orderId]) => orderId,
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
