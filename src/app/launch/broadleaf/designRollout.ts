/*
 * Chooses between the old and new look of several parts of the app, one row of DESIGNS for each.
 * restoreDesigns puts the outcomes of the last start into the store and returns them.
 * requestDesigns needs that array: it asks the engine within a time limit, and where a decision
 * differs it updates the store first and the storage after. Outcomes travel as plain arrays
 * matched to DESIGNS by position.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { MonetateService } from '@/features/experiments/services/MonetateService';
import { findActionFor, findExperienceAction, hasDecided } from '@/features/experiments/state/decisions';
import { type Designs, ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { Pages, ABTestSlotNode as Slots } from '@/features/experiments/vocabulary';
import { experimentKey } from '@/storage/experimentKey';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { dispatch } from '@/store/dispatch';
import { resolveTilloDesignToken } from '@/theme/tokens/designToken';
import { Logger } from '@/utils/Logger';
import { withTimeout } from '@/utils/withTimeout';

interface Design {
  slot: string;
  /** Storage key of the last outcome. */
  key: string;
  design: (isOn: boolean) => Partial<Designs>;
  /** Value until the engine decides otherwise. Off by default. */
  isDefaultOn?: () => boolean;
}

/** Designs that come to some shoppers before others. */
const DESIGNS: Design[] = [
  {
    slot: Slots.ZentoRevampedUIDesignRollout,
    key: Keys.IS_TOKENIZEDUIREVAMP_ENABLED,
    // One outcome sets two flags here. With isOn true in a concept other than Tillo, the result is
    // true for the first and false for the second.
    design: (isOn) => ({
      isTokenizedUIRevampEnabled: isOn,
      isTilloRevampEnabled: isOn && ConfigHelper.isConceptTillo(),
    }),
  },
  {
    slot: Slots.PDP_REVAMP,
    key: Keys.IS_PDP_REVAMP_ENABLED,
    design: (isOn) => ({ isPDPREvampEnabled: isOn }),
    isDefaultOn: ConfigHelper.isPDPRevampEnabled,
  },
  {
    slot: Slots.RAZZEL_DYNAMIC_HOME_PAGE,
    key: Keys.IS_RAZZEL_DESIGN_HOME_ENABLED,
    design: (isOn) => ({ isRazzelDynamicHomePageEnabled: isOn }),
  },
  {
    slot: Slots.DYNAMIC_HERO_BANNER_FEATURE,
    key: Keys.IS_DYNAMIC_HERO_ENABLED,
    design: (isOn) => ({ isDynamicHeroBannerEnabled: isOn }),
  },
];

const isOnByDefault = ({ isDefaultOn }: Design): boolean => isDefaultOn?.() ?? false;

function showDesigns(outcomes: readonly boolean[]): void {
  // Merges the part of each row into one change. The outcome at index 1 belongs to the second row,
  // so the array needs one entry for each design, in table order.
  const change: Designs = Object.assign({}, ...DESIGNS.map(({ design }, at) => design(outcomes[at])));
  // The colours must be there before the change redraws the screens.
  resolveTilloDesignToken(change.isTilloRevampEnabled, change.isPDPREvampEnabled);
  dispatch(ExperimentActions.changeDesigns(change));
}

/**
 * A stored false is an outcome too and wins over a default of true, because ?? falls through only
 * on null or undefined.
 */
const lastOutcome = async (design: Design): Promise<boolean> =>
  (await LocalStorage.get<boolean>(experimentKey(design.key))) ?? isOnByDefault(design);

/** Shows the designs of the last start. */
export async function restoreDesigns(): Promise<boolean[]> {
  // Promise.all keeps the order of the table, whichever read ends first.
  const storedDecisions = await Promise.all(DESIGNS.map(lastOutcome));
  showDesigns(storedDecisions);
  return storedDecisions;
}

/**
 * The control group gets false even where the default is on. Without any action for the slot,
 * isSeen is true and the default decides.
 */
function isOn(design: Design, answer: MonetateResponse): boolean {
  const isSeen = findActionFor(design.slot, answer)?.isControl !== true;
  return isSeen && (findExperienceAction(design.slot, answer)?.visible ?? isOnByDefault(design));
}

/** The engine's decisions; undefined while it does not answer, so that the last ones stay. */
async function requestDecisions(): Promise<boolean[] | undefined> {
  try {
    const request = MonetateService.genericCallPageExperience({ pageID: Pages.HOME });
    const answer = await withTimeout(ConfigHelper.getZentoRevampUIRolloutTimeout(), request);
    return hasDecided(answer) ? DESIGNS.map((design) => isOn(design, answer)) : undefined;
  } catch (error) {
    Logger.info('Asking the engine for the design failed', error);
    return undefined;
  }
}

/** An answer that comes late changes nothing: the shopper is already looking at the app. */
export async function requestDesigns(storedDecisions: readonly boolean[]): Promise<void> {
  const decisions = await requestDecisions();
  if (!decisions) return;
  // Keeps a key and its new value only where the outcome differs. Stored [false, true, false,
  // false] against decided [true, true, false, false] leaves one pair, for the first design.
  const changedDesigns = DESIGNS.flatMap(({ key }, at) =>
    decisions[at] === storedDecisions[at] ? [] : [[key, decisions[at]] as const],
  );
  if (changedDesigns.length === 0) return;
  // Passes all decisions, not just the changed ones, since showDesigns reads an outcome for each
  // row.
  showDesigns(decisions);
  await Promise.all(changedDesigns.map(([key, isNowOn]) => LocalStorage.set(experimentKey(key), isNowOn)));
}
