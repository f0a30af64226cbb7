import { ConfigHelper } from '@/config/ConfigHelper';
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { MonetateService } from '@/features/experiments/services/MonetateService';
import { findCarrier, findExperienceAction, hasDecided } from '@/features/experiments/state/decisions';
import { type Look, RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { Pages, ABTestSlotNode as Slots } from '@/features/experiments/vocabulary';
import { experimentKey } from '@/storage/experimentKey';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { StoreProviderService } from '@/store/StoreProviderService';
import { resolveTilloDesignToken } from '@/theme/tokens/designToken';
import { Logger } from '@/utils/Logger';
import { within } from '@/utils/within';

interface Design {
  slot: string;
  /** Where its last outcome is kept. */
  key: string;
  look: (isOn: boolean) => Partial<Look>;
}

function tokenLook(isOn: boolean): Partial<Look> {
  const isTillo = isOn && ConfigHelper.isConceptTillo();
  resolveTilloDesignToken(isTillo, ConfigHelper.isPDPRevampEnabled());
  return { isTokenizedUIRevampEnabled: isOn, isTilloRevampEnabled: isTillo };
}

/** Designs that come to some shoppers before others. */
const DESIGNS: Design[] = [
  { slot: Slots.ZentoRevampedUIDesignRollout, key: Keys.IS_TOKENIZEDUIREVAMP_ENABLED, look: tokenLook },
  {
    slot: Slots.RAZZEL_DYNAMIC_HOME_PAGE,
    key: Keys.IS_RAZZEL_DESIGN_HOME_ENABLED,
    look: (isOn) => ({ isRazzelDynamicHomePageEnabled: isOn }),
  },
  {
    slot: Slots.DYNAMIC_HERO_BANNER_FEATURE,
    key: Keys.IS_DYNAMIC_HERO_ENABLED,
    look: (isOn) => ({ isDynamicHeroBannerEnabled: isOn }),
  },
];

const show = (looks: Partial<Look>[]) => {
  const change = Object.assign({}, ...looks);
  StoreProviderService.getStore().dispatch(RecommendationActions.changeLook(change));
};

/** A start looks as the last one did. */
export async function restoreDesigns(): Promise<boolean[]> {
  const outcomes = await Promise.all(DESIGNS.map(({ key }) => LocalStorage.get(experimentKey(key))));
  const stored = outcomes.map((outcome) => outcome === true);
  show(DESIGNS.map(({ look }, at) => look(stored[at])));
  return stored;
}

function isOn(slot: string, answer: MonetateResponse): boolean {
  const isSeen = findCarrier(slot, answer)?.isControl !== true;
  return isSeen && (findExperienceAction(slot, answer)?.visible ?? false);
}

/** Nothing while the engine is silent: what was known before stays. */
async function decide(): Promise<boolean[] | undefined> {
  try {
    const question = MonetateService.genericCallPageExperince({ pageID: Pages.HOME });
    const answer = await within(ConfigHelper.getZentoRevampUIRolloutTimeout(), question);
    return hasDecided(answer) ? DESIGNS.map(({ slot }) => isOn(slot, answer)) : undefined;
  } catch (error) {
    Logger.info('The engine has not decided about the design', error);
    return undefined;
  }
}

/** An answer that comes late changes nothing: the shopper is already looking at the app. */
export async function askForDesigns(stored: readonly boolean[]): Promise<void> {
  const decided = await decide();
  if (!decided) return;
  const changed = DESIGNS.flatMap(({ key, look }, at) =>
    decided[at] === stored[at] ? [] : [{ key, look, isNowOn: decided[at] }],
  );
  if (changed.length === 0) return;
  show(changed.map(({ look, isNowOn }) => look(isNowOn)));
  await Promise.all(changed.map(({ key, isNowOn }) => LocalStorage.set(experimentKey(key), isNowOn)));
}
