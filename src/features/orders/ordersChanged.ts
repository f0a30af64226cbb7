import { useEffect, useEffectEvent } from 'react';

type Listener = (orderId: string) => unknown;
const listeners = new Set<Listener>();

/** Tells pages that show an order when it has changed. */
export const ordersChanged = {
  send(orderId: string): void {
    for (const listener of listeners) listener(orderId);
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
