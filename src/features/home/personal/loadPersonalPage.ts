import { ConfigHelper } from '@/config/ConfigHelper';
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { findCarrier, findExperienceAction, getPromoHtml } from '@/features/experiments/state/decisions';
import { ABTestSlotNode, RecommendationTypes } from '@/features/experiments/vocabulary';
import { isRail, railFrom } from '@/features/recommendations/state/rails';
import type { CMSPage } from '../models/CMSPage';
import { offerOf } from '../offers/Offer';
import { codesOf } from '../services/railProducts';
import { addressBannerOf } from './addressBannerOf';
import { askAboutPage } from './askAboutPage';
import type { PersonalPage } from './PersonalPage';
import { railNameOf, targetsOf } from './targetedRail';

const { KSA_Banner, PromoView, CustomizeBlueStrip, RotatingPromoStrip } = ABTestSlotNode;

type Settings = Record<string, unknown>;

/** What a slot says to this shopper; nothing to those who are to see no change. */
function settingsOf(slot: string, answer: MonetateResponse): Settings[] {
  const carrier = findCarrier(slot, answer);
  const action = carrier && !carrier.isControl ? findExperienceAction(slot, answer) : undefined;
  return action?.visible ? action.metadata : [];
}

/** One line, of which the later slot has the last word, and those that take turns. */
function offersOf(answer: MonetateResponse): PersonalPage['offers'] {
  if (!ConfigHelper.getMonetateConfig().isOfferStripEnabled) return [];
  const single = [PromoView, CustomizeBlueStrip].flatMap((slot) => settingsOf(slot, answer).slice(0, 1));
  return [...single.slice(-1), ...settingsOf(RotatingPromoStrip, answer)].flatMap(
    (settings) => offerOf(settings) ?? [],
  );
}

/** Under the editors' own heading where they have written one. */
function railsOf({ actions }: MonetateResponse, titles: ReadonlyMap<string, string>): PersonalPage['rails'] {
  return actions
    .filter((action) => isRail(action) && !action.isControl)
    .map((action) => {
      const { component: kind } = action;
      const isCounted = kind === RecommendationTypes.YOU_MAY_ALSO_LIKE;
      const rail = railFrom(action, { kind, title: 'youMayAlsoLike', isCounted });
      return Object.assign(rail, { title: titles.get(kind) || rail.title });
    });
}

/** Asks the engine about a page that is on the screen. */
export async function loadPersonalPage(
  department: string,
  page: CMSPage,
  isSignedIn: boolean,
): Promise<PersonalPage> {
  const targets = targetsOf(page, isSignedIn);
  const answer = await askAboutPage({
    department,
    codes: page.slots.flatMap(({ components }) => components.flatMap(codesOf)),
    strategies: targets.map(({ strategy }) => strategy),
  });
  const titles = new Map(targets.map(({ strategy, title }) => [railNameOf(strategy), title]));
  return {
    offers: offersOf(answer),
    addressBanner: addressBannerOf(settingsOf(KSA_Banner, answer)[0]),
    html: getPromoHtml(answer.actions) ?? '',
    rails: railsOf(answer, titles),
  };
}
