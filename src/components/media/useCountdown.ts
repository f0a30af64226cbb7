import { type RefObject, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useInViewport } from '@/platform/Viewport';
import { useInFront } from '../base/useIsVisible';
import { useLatest } from '../base/useLatest';

export interface CountdownTimer {
  showTimer?: boolean;
  /** Milliseconds since 1970; 0 means that it has always been running. */
  timerStartTime?: number;
  timerEndTime?: number;
}

const SECOND = 1000;

export function isLive(
  { showTimer = false, timerStartTime = 0, timerEndTime = 0 }: CountdownTimer,
  now = Date.now(),
) {
  return showTimer && timerStartTime <= now && now < timerEndTime;
}

function timeLeft(end: number, now: number) {
  const seconds = Math.max(0, Math.ceil((end - now) / SECOND));
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor(seconds / 3600) % 24,
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
}

/** Without a view, the countdown always counts as visible. */
const NOWHERE = { current: null };

/**
 * The remaining time, updated each second; undefined before the start and after the end. The end is reported once. The
 * countdown pauses behind other screens and catches up on return. Scrolled out of view it only waits for the end,
 * because every redraw makes scrolling stutter.
 */
export function useCountdown(
  timer: CountdownTimer,
  onEnd?: () => void,
  view: RefObject<View | null> = NOWHERE,
) {
  const [now, setNow] = useState(Date.now);
  const latest = useLatest(onEnd);
  const { showTimer, timerStartTime = 0, timerEndTime = 0 } = timer;
  const isShown = isLive({ showTimer, timerStartTime, timerEndTime }, now);

  const isInFront = useInFront();
  const [isInView, setInView] = useState(true);
  useInViewport(view, (isVisible) => setInView(isVisible), isShown);
  const isCounting = !isShown || isInView;
  const reportedEnd = useRef<number>(undefined);
  useEffect(() => {
    if (!showTimer || !isInFront || reportedEnd.current === timerEndTime) return;
    const ticks = setInterval(tick, SECOND);
    function tick(): void {
      const isTimeUp = Date.now() >= timerEndTime;
      if (isCounting || isTimeUp) setNow(Date.now());
      if (!isTimeUp) return;
      clearInterval(ticks);
      reportedEnd.current = timerEndTime;
      latest.current?.();
    }
    tick();
    return () => clearInterval(ticks);
  }, [showTimer, isInFront, isCounting, timerEndTime, latest]);

  return isShown ? timeLeft(timerEndTime, now) : undefined;
}
