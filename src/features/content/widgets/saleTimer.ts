import { useEffect, useState } from 'react';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { momentOf } from '@/utils/dates';
import type { Banner } from '../models/Banner';
import type { BannerTemplate } from '../models/BannerTemplate';

/** The time that a template counts down to, if any. */
export function timerOf({
  countDownTimer: { startTime, endTime },
}: BannerTemplate): CountdownTimer | undefined {
  const timerEndTime = momentOf(endTime);
  return timerEndTime
    ? { showTimer: true, timerStartTime: momentOf(startTime) || 0, timerEndTime }
    : undefined;
}

/** End of the sale; 0 when it has none. */
export const saleEndOf = ({ bannerTemplateData }: Banner): number =>
  (bannerTemplateData && timerOf(bannerTemplateData)?.timerEndTime) || 0;

/** Phones don't keep longer timers. */
const LONGEST = 24 * 3_600_000;

/** Tells which sales are over, and redraws at each end. One timer serves all sales of the page. */
export function useSaleEnds(ends: readonly number[]): (end: number) => boolean {
  const [now, setNow] = useState(Date.now);
  const next = Math.min(...ends.filter((end) => end > now));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a timer that fired too early is followed by another.
  useEffect(() => {
    if (!Number.isFinite(next)) return;
    const timer = setTimeout(() => setNow(Date.now()), Math.min(Math.max(0, next - Date.now()), LONGEST));
    return () => clearTimeout(timer);
  }, [next, now]);
  return (end) => end > 0 && end <= now;
}
