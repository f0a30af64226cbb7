import { type RefObject, useLayoutEffect, useRef } from 'react';

/** What the latest drawing was given, for handlers and timers that outlive it. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
