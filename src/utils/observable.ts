/** A value outside of React, which components read with `useSyncExternalStore`. */
export function observable<Value>(initialValue: Value) {
  let value = initialValue;
  const listeners = new Set<() => void>();
  return {
    get: (): Value => value,
    set(newValue: Value): void {
      value = newValue;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
