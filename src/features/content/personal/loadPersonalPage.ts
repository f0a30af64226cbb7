import { ConfigHelper } from '@/config/ConfigHelper';
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import {
  findActionFor,
  findExperienceAction,
  getPromoHtml,
  trackExperienceImpression,
} from '@/features/experiments/state/decisions';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ABTestSlotNode, RecommendationTypes } from '@/features/experiments/vocabulary';
import { isRail, railFrom } from '@/features/recommendations/state/rails';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { dispatch } from '@/store/dispatch';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { CMSPage, CMSSlot } from '../models/CMSPage';
import { offerOf } from '../offers/Offer';
import { codesOf } from '../services/railProducts';
import { readPage } from '../transform/readPage';
import { addressBannerOf } from './addressBannerOf';
import { fetchPageDecisions } from './fetchPageDecisions';
import type { PersonalPage } from './PersonalPage';
import { railNameOf, targetsOf } from './targetedRail';

const {
  CustomUserSlots,
  CustomizeBlueStrip,
  KSA_Banner,
  PdpApiType,
  PromoView,
  ReRankPLPAlgoliaInfo,
  RotatingPromoStrip,
} = ABTestSlotNode;

type Settings = Record<string, unknown>;

/** A slot's settings for this shopper; nothing for those who see no change. */
function settingsOf(slot: string, answer: MonetateResponse): Settings[] {
  if (findActionFor(slot, answer)?.isControl) return [];
  const action = findExperienceAction(slot, answer);
  return action && action.visible !== false ? action.metadata : [];
}

/** A single offer, where a later slot replaces an earlier one, and the offers that rotate. */
function offersOf(answer: MonetateResponse): PersonalPage['offers'] {
  if (!ConfigHelper.getMonetateConfig().isOfferStripEnabled) return [];
  const single = [PromoView, CustomizeBlueStrip].flatMap((slot) => settingsOf(slot, answer).slice(0, 1));
  return [...single.slice(-1), ...settingsOf(RotatingPromoStrip, answer)].flatMap(
    (settings) => offerOf(settings) ?? [],
  );
}

/** Rails get the editors' heading, if there is one. */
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

/** The engine hands on the shopper's own slots as the content service would deliver them. */
async function shopperSlotsOf(answer: MonetateResponse, department: string): Promise<readonly CMSSlot[]> {
  const slots = settingsOf(CustomUserSlots, answer);
  if (slots.length === 0) return [];
  const delivered = { content: { slots } };
  return (await readPage(delivered, department, AmpliencePageType.AmplienceDepartmentPage)).slots;
}

function applyToOtherPages(answer: MonetateResponse): void {
  const { relevanceSuffix = '' } = settingsOf(ReRankPLPAlgoliaInfo, answer)[0] ?? {};
  searchEngines.relevanceSuffix = String(relevanceSuffix);
  const { type } = settingsOf(PdpApiType, answer)[0] ?? {};
  dispatch(ExperimentActions.setExperiences({ getPdpApiType: typeof type === 'string' ? type : null }));
  // The checkout's experiment also counts shoppers who never get there.
  if (!isHybris) trackExperienceImpression(ABTestSlotNode.SkipShipping, answer);
}

/** Asks the engine about a page that is on the screen. It also decides about the product pages and the checkout. */
export async function loadPersonalPage(
  department: string,
  page: CMSPage,
  isSignedIn: boolean,
): Promise<PersonalPage> {
  const targets = targetsOf(page, isSignedIn);
  const answer = await fetchPageDecisions({
    department,
    codes: page.slots.flatMap(({ components }) => components.flatMap(codesOf)),
    strategies: targets.map(({ strategy }) => strategy),
  });
  const titles = new Map(targets.map(({ strategy, title }) => [railNameOf(strategy), title]));
  applyToOtherPages(answer);
  return {
    slots: await shopperSlotsOf(answer, department),
    offers: offersOf(answer),
    addressBanner: addressBannerOf(settingsOf(KSA_Banner, answer)[0]),
    html: getPromoHtml(answer.actions) ?? '',
    rails: railsOf(answer, titles),
  };
}
