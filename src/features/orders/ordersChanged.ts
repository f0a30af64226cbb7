import { useEffect, useEffectEvent } from 'react';

type Listener = (order: string) => unknown;
const listeners = new Set<Listener>();

/** Tells pages that show an order when it has changed. */
export const ordersChanged = {
  send(order: string): void {
    for (const listener of listeners) listener(order);
  },
};

export function useOrdersChanged(listener: Listener): void {
  const hear = useEffectEvent(listener);
  useEffect(() => {
    const own: Listener = (order) => hear(order);
    listeners.add(own);
    return () => {
      listeners.delete(own);
    };
  }, []);
}
