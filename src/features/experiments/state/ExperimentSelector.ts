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
import { from, model, type State } from './readSlice';

type StoredName = {
  [Name in ExperienceName]: [ResultOf<ExperienceTable[Name]>] extends [never] ? never : Name;
}[ExperienceName];

/** One selector for each row with a result in the store: the engine's decision, else the row's default. */
const experienceSelectors = Object.fromEntries(
  Object.entries(experienceTable).map(([name, { off }]) => [
    name,
    from(({ experiences }) => experiences[name as ExperienceName] ?? off),
  ]),
) as { [Name in StoredName]: (state: State) => ExperienceValue<Name> };

export const ExperimentSelector = {
  // The look
  getUIRevampDesignRollout: from((slice) => slice.isTokenizedUIRevampEnabled),
  isTilloRevampEnabled: from((slice) => slice.isTilloRevampEnabled),
  isPDPREvampEnabled: from((slice) => slice.isPDPREvampEnabled),
  isRazzelDynamicHomePageEnabled: from((slice) => slice.isRazzelDynamicHomePageEnabled),
  isDynamicHeroBannerEnabled: from((slice) => slice.isDynamicHeroBannerEnabled),
  /** Read from the configuration; an experiment decides about the prices in it. */
  getFilterRevampExperience: (): boolean => ConfigHelper.isFilterRevampEnabled(),

  bloomreachManagedExpReqId: from(({ bloomreach }) => bloomreach.managedSession),
  isBloomreachManagedSessionTracked: from(({ bloomreach }) => bloomreach.isTracked),

  // Experiments
  getABTestExperienceForPDP: from(({ pdp }) => pdp.experiments as Experiments | null),
  getWishlistInCart: model(MonetateAppAction, ({ basket }) => basket.wishlistExperiment),
  ...experienceSelectors,
};
