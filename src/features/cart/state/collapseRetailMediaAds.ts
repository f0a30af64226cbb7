import type { UnknownAction } from '@reduxjs/toolkit';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';

/** Advertisements make room once the shopper has put something into the basket. */
export const collapseRetailMediaAds = (): UnknownAction =>
  RecommendationActions.setRetailMediaAdsFetchDone(false);
