import { ConfigHelper } from '@/config/ConfigHelper';
import { MonetateAppAction } from '@/models/MonetateJson';
import type { Experiments } from './decisions';
import type { ResultOf } from './experienceActions';
import {
  type ExperienceName,
  type ExperienceTable,
  type ExperienceValue,
  experienceTable,
} from './experienceTable';
import { fromSlice, modelFromSlice, type State } from './readSlice';

type StoredName = {
  [Name in ExperienceName]: [ResultOf<ExperienceTable[Name]>] extends [never] ? never : Name;
}[ExperienceName];

/** One selector for each row with a result in the store: the engine's decision, else the row's default. */
const experienceSelectors = Object.fromEntries(
  Object.entries(experienceTable).map(([name, { off }]) => [
    name,
    fromSlice(({ experiences }) => experiences[name as ExperienceName] ?? off),
  ]),
) as { [Name in StoredName]: (state: State) => ExperienceValue<Name> };

export const ExperimentSelector = {
  // The look
  getUIRevampDesignRollout: fromSlice((slice) => slice.isTokenizedUIRevampEnabled),
  isTilloRevampEnabled: fromSlice((slice) => slice.isTilloRevampEnabled),
  isPDPREvampEnabled: fromSlice((slice) => slice.isPDPREvampEnabled),
  isRazzelDynamicHomePageEnabled: fromSlice((slice) => slice.isRazzelDynamicHomePageEnabled),
  isDynamicHeroBannerEnabled: fromSlice((slice) => slice.isDynamicHeroBannerEnabled),
  /** Read from the configuration; an experiment decides about the prices in it. */
  getFilterRevampExperience: (): boolean => ConfigHelper.isFilterRevampEnabled(),

  bloomreachManagedExpReqId: fromSlice(({ bloomreach }) => bloomreach.managedSession),
  isBloomreachManagedSessionTracked: fromSlice(({ bloomreach }) => bloomreach.isTracked),

  // Experiments
  getABTestExperienceForPDP: fromSlice(({ pdp }) => pdp.experiments as Experiments | null),
  getWishlistInCart: modelFromSlice(MonetateAppAction, ({ basket }) => basket.wishlistExperiment),
  ...experienceSelectors,
};
