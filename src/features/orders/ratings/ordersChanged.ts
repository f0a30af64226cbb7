import { useEffect, useEffectEvent } from 'react';

type Listener = (order: string) => unknown;
const listeners = new Set<Listener>();

/** Tells the pages that show an order when something about it is different now. */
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
