/*
 * Reads design switches, product page experiments and the engine's decisions from the slice
 * through `fromSlice`. The selectors for experiences are generated from `experienceRows`, so a new
 * row gets one without a change here.
 */
import type { searchEngines } from '@/navigation/links/searchEngines';
import type { Experiments } from './decisions';
import { type ExperienceName, type ExperienceValues, experienceRows } from './experienceTable';
import { fromSlice, type State } from './readSlice';

/** One selector for each row: the engine's decision, else the row's default. `searchEngines` has its own choices. */
const experienceSelectors = Object.fromEntries(
  experienceRows.map(({ name, off }) => [name, fromSlice(({ experiences }) => experiences[name] ?? off)]),
) as {
  /**
   * Hides the names in `searchEngines` from callers by type only; the object still holds a
   * selector for them at run time.
   */
  [Name in Exclude<ExperienceName, keyof typeof searchEngines>]: (state: State) => ExperienceValues[Name];
};

/**
 * The generated selectors are spread last, so a row named like an entry above would replace it.
 */
export const ExperimentSelector = {
  // The design
  getUIRevampDesignRollout: fromSlice((slice) => slice.isTokenizedUIRevampEnabled),
  isTilloRevampEnabled: fromSlice((slice) => slice.isTilloRevampEnabled),
  isPDPREvampEnabled: fromSlice((slice) => slice.isPDPREvampEnabled),
  isRazzelDynamicHomePageEnabled: fromSlice((slice) => slice.isRazzelDynamicHomePageEnabled),
  isDynamicHeroBannerEnabled: fromSlice((slice) => slice.isDynamicHeroBannerEnabled),

  // Experiments
  getABTestExperienceForPDP: fromSlice(({ pdp }) => pdp.experiments as Experiments | null),
  ...experienceSelectors,
};
