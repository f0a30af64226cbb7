import { useEffect, useState } from 'react';
import { useLatest } from '../base/useLatest';

export interface CountdownTimer {
  /** Content writes switches as texts too. */
  showTimer?: boolean | string;
  /** Milliseconds since 1970; 0 means that it has always been running. */
  timerStartTime?: number;
  timerEndTime?: number;
}

export interface TimeLeft {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

const SECOND = 1000;

export function isLive(
  { showTimer, timerStartTime = 0, timerEndTime = 0 }: CountdownTimer,
  now = Date.now(),
) {
  return (showTimer === true || showTimer === 'true') && timerStartTime <= now && now < timerEndTime;
}

export function timeLeft(end: number, now = Date.now()): TimeLeft {
  const seconds = Math.max(0, Math.ceil((end - now) / SECOND));
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor(seconds / 3600) % 24,
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
}

/** The time that is left, once a second; nothing before the start and after the end, which is told once. */
export function useCountdown(timer: CountdownTimer, onEnd?: () => void): TimeLeft | undefined {
  const [now, setNow] = useState(Date.now);
  const latest = useLatest(onEnd);
  const { showTimer, timerStartTime = 0, timerEndTime = 0 } = timer;
  const isWanted = showTimer === true || showTimer === 'true';

  useEffect(() => {
    if (!isWanted || Date.now() >= timerEndTime) {
      if (isWanted) latest.current?.();
      return;
    }
    const ticks = setInterval(() => {
      setNow(Date.now());
      if (Date.now() < timerEndTime) return;
      clearInterval(ticks);
      latest.current?.();
    }, SECOND);
    return () => clearInterval(ticks);
  }, [isWanted, timerEndTime, latest]);

  return isLive({ showTimer, timerStartTime, timerEndTime }, now) ? timeLeft(timerEndTime, now) : undefined;
}
