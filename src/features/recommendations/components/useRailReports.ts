import { useEffect } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { RecommendationTypes } from '@/features/experiments/vocabulary';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { reportPress, reportRailToPixel } from './reportPress';

/** The engine counts only the first products of a rail as seen. */
const SEEN = 10;

const ALSO_LIKED: string[] = [RecommendationTypes.YOU_MAY_ALSO_LIKE, RecommendationTypes.MYLIST_STRATEGY];

export interface RailEvents {
  /** Events that tell the engine about views and presses. */
  seen?: string;
  pressed?: string;
  /** Name of the page's rails in analytics. Without it the page reports its presses itself. */
  listType?: string;
  /** Other names for the rail and its page in the report of a press. */
  reco?: { name: string; recoPage: string };
}

interface Shown {
  title: string;
  isSeen: boolean;
}

/** Reports seen recommendations to the engine and analytics. Returns the function that reports a press. */
export function useRailReports(
  rail: ProductRecommendations | null | undefined,
  { seen, pressed, listType, reco }: RailEvents,
  { title, isSeen }: Shown,
) {
  /** Only rails with an `actionId` are reported product by product. */
  const endcapOf = (from: number, to?: number) =>
    rail && rail.actionId >= 0
      ? {
          productRecommendations: { actionId: rail.actionId, experienceId: rail.experienceId },
          products: rail.products
            .slice(from, to)
            .map(({ code, colorVariantCode }) => ({ code, colorVariantCode })),
          startRange: from,
        }
      : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer of the engine is seen once.
  useEffect(() => {
    if (!isSeen) return;
    const endcap = endcapOf(0, SEEN);
    if (endcap) RecommendationsService.engine.sendEndcapImpressions(endcap);
    if (seen) RecommendationsService.trackMonetateABTest(seen);
    if (isHybris && rail && ALSO_LIKED.includes(rail.template)) reportRailToPixel();
  }, [isSeen, rail]);

  return (product: SearchProduct, index: number): void => {
    const endcap = endcapOf(index, index + 1);
    if (endcap) RecommendationsService.engine.sendEndcapClicks(endcap);
    if (pressed) RecommendationsService.trackMonetateABTest(pressed);
    if (rail && listType) reportPress(product, index, { title, page: listType, ...reco });
    if (rail && ConfigHelper.getStrandsConfig().isEnabled) {
      const { code, baseProductPK } = rail.products[index];
      const { template } = rail;
      AnalyticsServiceHelper.trackRecommendationClick({ product: { code, baseProductPK }, template });
    }
  };
}
