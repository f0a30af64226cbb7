/*
 * Recomputes the minutes left from the clock on each tick, so late ticks don't add up to an error.
 */
import { useEffect, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';

const MINUTE = 60_000;

/** Minutes left until a moment, 0 without one. Calls back when it is reached. */
export function useMinutesTo(moment: number, onReached: () => void): number {
  const [now, setNow] = useState(Date.now);
  const latest = useLatest(onReached);
  useEffect(() => {
    if (!moment) return;
    // Refreshes a time that may be stale since the last timer stopped.
    setNow(Date.now());
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() < moment) return;
      clearInterval(timer);
      latest.current();
    }, MINUTE);
    return () => clearInterval(timer);
  }, [moment, latest]);
  // Rounds up, so 61 seconds give 2.
  return Math.max(0, Math.ceil((moment - now) / MINUTE));
}
