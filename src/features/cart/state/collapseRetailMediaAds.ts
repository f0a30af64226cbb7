import type { UnknownAction } from '@reduxjs/toolkit';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';

/** Collapses advertisements after something was added to the basket. */
export const collapseRetailMediaAds = (): UnknownAction =>
  ExperimentActions.setRetailMediaAdsFetchDone(false);
