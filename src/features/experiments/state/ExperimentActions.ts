import { createAction } from '@reduxjs/toolkit';
import type { ABTestRequest } from '../services/experienceRequests';
import type { Experiments } from './decisions';
import { experienceActions } from './experienceActions';
import type { ExperienceValues } from './experienceTable';
import { action, json, PREFIX } from './sliceActions';

/** New designs that are switched on for this shopper. */
export interface Designs {
  isTokenizedUIRevampEnabled: boolean;
  isTilloRevampEnabled: boolean;
  isPDPREvampEnabled: boolean;
  isRazzelDynamicHomePageEnabled: boolean;
  isDynamicHeroBannerEnabled: boolean;
}

export interface ExperimentRequest {
  abTestData: ABTestRequest;
  /** Slot ids. The answer has one entry for each. */
  slotNode: readonly string[];
  callback: (experiments: Experiments | null) => void;
}

export const ExperimentActions = {
  // Design and behaviour of pages
  ...experienceActions,
  setExperiences: action<Partial<ExperienceValues>>('SET_EXPERIENCES'),

  // Experiments
  fetchABTestDataFromMonetate: action<ExperimentRequest>('FETCH_AB_TEST_DATA'),
  fetchABTestDataFromMonetateDone: createAction(
    `${PREFIX}FETCH_AB_TEST_DATA_DONE`,
    (experiments: Experiments) => ({
      payload: Object.fromEntries(
        Object.entries(experiments).map(([slot, { isVariant, action: decided }]) => [
          slot,
          { isVariant, action: json(decided) },
        ]),
      ),
    }),
  ),

  /** Changes the design of the whole app for this shopper. */
  changeDesigns: action<Partial<Designs>>('CHANGE_DESIGNS'),
};
