import { type RefObject, useLayoutEffect, useRef } from 'react';

/** The value of the latest render, for handlers and timers that were created in an earlier one. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
