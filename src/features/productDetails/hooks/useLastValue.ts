import { useRef } from 'react';

/** Keeps what the store has once held for this product, because it holds the answers for one product only. */
export function useLastValue<Value>(
  product: string,
  valueInStore: Value | null | undefined,
): Value | undefined {
  const lastValue = useRef<{ product: string; value: Value }>(undefined);
  if (valueInStore) lastValue.current = { product, value: valueInStore };
  return lastValue.current?.product === product ? lastValue.current.value : undefined;
}
