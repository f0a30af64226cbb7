import { type RefObject, useCallback } from 'react';
import type { View } from 'react-native';
import { useSeen } from '@/components/base/useSeen';
import { Logger } from '@/utils/Logger';
import type { Banner } from '../models/Banner';
import { type PageFacts, usePage } from '../renderer/PageContext';
import type { BannerPlace } from './bannerFacts';
import { rootBannerReport } from './rootBannerReport';

function runSafely(report: () => void): void {
  try {
    report();
  } catch (error) {
    Logger.warn('A banner was not reported', error);
  }
}

/** Reports each banner once for as long as its page lives: the mark stays on the banner itself. */
export function reportBannerOnce(banner: Banner, place: BannerPlace, page: PageFacts): void {
  if (banner.isTrackSent) return;
  banner.isTrackSent = true;
  runSafely(() => rootBannerReport.viewed(banner, place, page));
}

/** Reports a banner when it has come into view. */
export function useBannerView(view: RefObject<View | null>, banner: Banner, place: BannerPlace): void {
  const page = usePage();
  // Slides are reported by their carousel.
  const isWatching = place.kind !== 'slide' && !banner.isTrackSent;
  useSeen(view, () => reportBannerOnce(banner, place, page), isWatching);
}

/** Opens a link of the banner. The report names the page that the banner is on, so it is made first. */
export function useBannerPress(banner: Banner, place: BannerPlace): (link: string) => void {
  const page = usePage();
  return useCallback(
    (link) => {
      if (!link) return;
      runSafely(() => rootBannerReport.pressed(banner, link, place, page));
      page.openLink(link);
    },
    [banner, place, page],
  );
}
