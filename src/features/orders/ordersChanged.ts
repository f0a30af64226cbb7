import { useEffect, useEffectEvent } from 'react';
import { pause } from '@/platform/pause';

type Listener = (orderId: string) => unknown;
const listeners = new Set<Listener>();

/** Milliseconds until an order is read again, because a back end may show late what it has accepted. */
const SECOND_LOOK_MS = 10_000;

/** Tells pages that show an order when it has changed. */
export const ordersChanged = {
  send(orderId: string): void {
    for (const listener of listeners) listener(orderId);
  },
  sendAfter: (delayMs: number, orderId: string): Promise<void> =>
    pause(delayMs).then(() => ordersChanged.send(orderId)),
  /** After a change that the back end has accepted. */
  sendTwice(orderId: string): void {
    ordersChanged.send(orderId);
    ordersChanged.sendAfter(SECOND_LOOK_MS, orderId);
  },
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
