import { RetailMediaAdSlot } from '../ads/RetailMediaAdSlot';
import { ComponentType } from '../models/ComponentType';
import { lazySlot } from '../personal/lazySlot';
import { MessageRows } from '../widgets/MessageRows';
import { ProductRail } from '../widgets/ProductRail';
import { RotatingBannerCarousel } from '../widgets/RotatingBannerCarousel';
import { TrendingCarousel } from '../widgets/TrendingCarousel';
import { rootWidgets } from './rootWidgets';
import type { Widget } from './Widget';

/** Widgets by component type. Types without a row are not drawn. */
export const widgets: Partial<Record<string, Widget>> = {
  [ComponentType.QRTRotatingImagesComponent]: RotatingBannerCarousel,
  [ComponentType.QRTTrendingCarouselComponent]: TrendingCarousel,
  [ComponentType.QRTCategoryCarousalComponent]: TrendingCarousel,
  [ComponentType.QRTSimpleResponsiveBannerComponent]: TrendingCarousel,
  QRTTrendingZoomBannerComponent: TrendingCarousel,
  [ComponentType.QRTPromotionalSegmentBannerComponent]: TrendingCarousel,
  [ComponentType.RotatingMonetateStripData]: TrendingCarousel,
  [ComponentType.QRTProductCarouselComponent]: ProductRail,
  [ComponentType.QRTCMSMessageCollectionComponent]: MessageRows,
  [ComponentType.QRTTargetedUsersRecommendationComponent]: lazySlot(({ TargetedRail }) => TargetedRail),
  [ComponentType.QRTRetailMediaAds]: RetailMediaAdSlot,
  ...rootWidgets,
};
