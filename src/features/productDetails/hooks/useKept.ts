import { useRef } from 'react';

/** Keeps what the store has once held for this product, because it holds the answers for one product only. */
export function useKept<Value>(product: string, held: Value | null | undefined): Value | undefined {
  const kept = useRef<{ product: string; value: Value }>(undefined);
  if (held) kept.current = { product, value: held };
  return kept.current?.product === product ? kept.current.value : undefined;
}
