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
  const onChange = useEffectEvent(listener);
  useEffect(() => {
    const subscriber: Listener = (order) => onChange(order);
    listeners.add(subscriber);
    return () => {
      listeners.delete(subscriber);
    };
  }, []);
}
