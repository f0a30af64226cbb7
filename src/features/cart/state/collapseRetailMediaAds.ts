import type { UnknownAction } from '@reduxjs/toolkit';
import { ExperienceActionTypes } from '@/features/experiments/state/ExperienceActionTypes';

/** Advertisements make room once the shopper has put something into the basket. */
export const collapseRetailMediaAds = (): UnknownAction => ({
  type: ExperienceActionTypes.EXPERIENCE.COLLAPSE_RETAILMEDIA_ADS_DONE,
  payload: true,
});
