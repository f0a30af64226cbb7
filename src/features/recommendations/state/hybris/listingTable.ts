/*
 * Asks the engine how product listings should look and which products other shoppers want, for
 * listings and for the basket. A single answer about the look is split into five actions, one for
 * each setting in the store. Social proof is flattened from the engine's actions into one entry
 * per product. Control group actions are left out of the proof and of the new filter.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { AskedProduct } from '@/features/experiments/AskedProduct';
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { getExperienceMetadata } from '@/features/experiments/state/decisions';
import { question, type Row } from '@/features/experiments/state/question';
import {
  type ProductProof,
  RecommendationActions,
  type Settings,
} from '@/features/experiments/state/RecommendationActions';
import { ABTestSlotNode, ActionTypes } from '@/features/experiments/vocabulary';
import { ObjectMapper } from '@/models/ObjectMapper';

const { plp_Header_Revamp, PLPATCConfig, PLPFilterLabelConfig, PLPProductNameConfig } = ABTestSlotNode;

const proofOf = ({ actions }: MonetateResponse): ProductProof[] =>
  actions
    .filter(({ actionType, isControl }) => actionType === ActionTypes.SOCIAL_PROOFING_DATA && !isControl)
    .flatMap(({ socialProofData }) => {
      // An action can be of this type and still carry no data. It then adds nothing.
      if (!socialProofData) return [];
      const { products, proofType, lookbackMinutes } = socialProofData;
      // Type and period are given once for all products of an action, so they are copied to each.
      // Two products with "purchase" and 30 become two entries that both say "purchase" and 30.
      return products.map((product) => ({ ...product, proofType, lookbackMinutes }));
    });

/**
 * Searches the variant labels of all actions, those of the control group included, and takes the
 * last one that contains the slot's name. A label may be missing, hence the optional call.
 */
function headerOf({ actions }: MonetateResponse): string {
  const labels = actions.flatMap(({ impressionReporting }) =>
    impressionReporting.map(({ variant_label }) => variant_label),
  );
  return labels.findLast((label) => label?.includes(plp_Header_Revamp)) ?? '';
}

/** The last payload that asks for the new filter, for those who are to see it. */
function newFilterOf({ actions }: MonetateResponse): Settings {
  // Demands an explicit false: an action that doesn't say whether it is control is passed over
  // here, whereas proofOf accepts it.
  const found = actions.findLast(({ json, isControl }) => json?.shouldShowNewFilter && isControl === false);
  return found?.json ? ObjectMapper.serialize(found.json) : null;
}

/**
 * Returns all five actions for every answer. A setting that the answer lacks is stored as null, or
 * as the fallback label for the header, and so replaces the one from an earlier listing.
 */
function looksOf(answer: MonetateResponse): UnknownAction[] {
  const appActions = answer.actions.flatMap(({ json }) => json?.appActions ?? []);
  const settingsOf = (slot: string): Settings => getExperienceMetadata(slot, appActions) ?? null;
  return [
    RecommendationActions.getPLPFilterLabelConfig(settingsOf(PLPFilterLabelConfig)),
    RecommendationActions.getPLPHeaderRevamp(headerOf(answer)),
    RecommendationActions.getPLPATCConfig(settingsOf(PLPATCConfig)),
    RecommendationActions.getPLPProductNameConfig(settingsOf(PLPProductNameConfig)),
    RecommendationActions.getABTestSearchShowNewFilter(newFilterOf(answer)),
  ];
}

export const listingTable: Row[] = [
  question<AskedProduct, UnknownAction[]>({
    request: RecommendationActions.getSearchRecommondation,
    name: 'Look of listings',
    // A product without a code counts as none, so the engine is asked about the search page alone.
    // The payload itself must be an object, since its code is read unchecked.
    ask: (product) =>
      RecommendationsService.engine.getCustomersViewedProducts('Search', product.code ? product : null),
    read: looksOf,
    // Resets the new filter and sends nothing for the other four settings, which keep their values
    // in the store.
    off: () => [RecommendationActions.getABTestSearchShowNewFilter(null)],
    // What read returns is already a list of actions.
    store: (looks) => looks,
  }),
  question<string[], ProductProof[]>({
    request: RecommendationActions.fetchSocialProofingMessage,
    name: 'Social proof of a listing',
    ask: (codes) => RecommendationsService.engine.getSocialProofingMessageForPLP(codes),
    read: proofOf,
    // An empty list is stored like any other result and replaces earlier proof.
    off: () => [],
    store: (proof) => [RecommendationActions.fetchSocialProofingMessageDone(proof)],
  }),
  question<string[], ProductProof[]>({
    request: RecommendationActions.fetchBasketSocialProofingMessage,
    name: 'Social proof of the basket',
    ask: (codes) => RecommendationsService.engine.getSocialProofingMessageForBasket(codes),
    read: proofOf,
    off: () => [],
    store: (proof) => [RecommendationActions.fetchBasketSocialProofingMessageDone(proof)],
  }),
];
