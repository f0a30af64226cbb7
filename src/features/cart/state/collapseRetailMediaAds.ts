import type { UnknownAction } from '@reduxjs/toolkit';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';

/** Advertisements make room once the shopper has put something into the basket. */
export const collapseRetailMediaAds = (): UnknownAction =>
  ExperimentActions.setRetailMediaAdsFetchDone(false);
