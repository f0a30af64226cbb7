import type { UnknownAction } from '@reduxjs/toolkit';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';

export const collapseRetailMediaAds = (): UnknownAction =>
  ExperimentActions.setExperiences({ hasListingAds: false });
