import { useEffect, useMemo, useState } from 'react';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { momentOf } from '@/utils/dates';
import type { Banner } from '../models/Banner';
import type { BannerTemplate } from '../models/BannerTemplate';
import { hasPicture } from './film';

/** The time that a template counts down to, if any. */
export function timerOf({
  countDownTimer: { startTime, endTime },
}: BannerTemplate): CountdownTimer | undefined {
  const timerEndTime = momentOf(endTime);
  return timerEndTime
    ? { showTimer: true, timerStartTime: momentOf(startTime) || 0, timerEndTime }
    : undefined;
}

/** The banner's own end or that of its sale, whichever comes first. */
const endOf = ({ endTime, bannerTemplateData }: Banner): number =>
  Math.min(
    endTime || Infinity,
    (bannerTemplateData && timerOf(bannerTemplateData)?.timerEndTime) || Infinity,
  );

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

/** The banners that are due and have something to see. The list stays the same until one of them ends. */
export function useShownBanners(banners: readonly Banner[] = [], isSlide = false): Banner[] {
  const isOver = useSaleEnds(banners.map(endOf));
  const shownBanners = banners.filter(
    (banner) =>
      !isOver(endOf(banner)) &&
      banner.startTime <= Date.now() &&
      // A slide doesn't show its name.
      (hasPicture(banner) || (!isSlide && banner.bannerTitle !== '')),
  );
  const places = shownBanners.map((banner) => banners.indexOf(banner)).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the places say which banners are in the list.
  return useMemo(() => shownBanners, [banners, places]);
}
