import { ObjectMapper } from '@/models/ObjectMapper';
import { searchEngines } from '@/navigation/links/searchEngines';
import { StorageService } from '@/storage/StorageService';
import { Logger } from '@/utils/Logger';
import type { MonetateResponse as Answer } from '../../models/MonetateResponse';
import { ABTestSlotNode as Slots } from '../../vocabulary';
import { findActionFor, trackExperienceImpression } from '../decisions';
import {
  experience,
  isVisible,
  type Rule,
  type Settings,
  type Slot,
  settingsOf,
  shownSettings,
} from '../experience';
import { managedSession } from '../managedSession';
import { homeScreen } from './homeScreen';

/**
 * The listing's own request, which also returns products. The engine's code is loaded only then, because every start
 * reads this table.
 */
async function requestListing(): Promise<Answer> {
  const [{ RecommendationsService }, { MonetateResponse }] = await Promise.all([
    import('../../services/RecommendationsService'),
    import('../../models/MonetateResponse'),
  ]);
  const answer = await RecommendationsService.engine.getCustomersViewedProducts('Search', null);
  // An engine without experiments answers with a mere rail.
  return 'actions' in answer ? answer : new MonetateResponse();
}

/** The last visible slot wins. */
const lastVisible: Rule<{ visible: boolean; slotNodeId: string }> = ({ slots, appActions }) => {
  const visibleSlot = slots.findLast((slot) =>
    appActions.some((one) => one.slotNodeId === slot && one.visible),
  );
  return visibleSlot && { visible: true, slotNodeId: visibleSlot };
};

/** The settings of each slot that the shopper is to see. */
const shownBySlot: Rule<Record<string, Settings> | null> = ({ slots, appActions }, off) => {
  const visibleActions = appActions.filter(
    ({ slotNodeId, visible }) => visible && slots.includes(slotNodeId as Slot),
  );
  const entries = visibleActions.map(
    ({ slotNodeId, metadata }) => [slotNodeId, metadata[0] ?? null] as const,
  );
  return entries.length > 0 ? Object.fromEntries(entries) : off;
};

/** The variant is named in the experience's report, not in a setting. */
const headerVariant: Rule<string> = ({ slots: [slot], answer: { actions } }, off) => {
  const labels = actions.flatMap(({ impressionReporting }) =>
    impressionReporting.map(({ variant_label }) => variant_label),
  );
  return labels.findLast((label) => label?.includes(slot)) ?? off;
};

/** The last payload with the new filter, for shoppers who see the change. */
const newFilter: Rule<Settings> = ({ answer: { actions } }, off) => {
  const filterAction = actions.findLast(
    ({ json, isControl }) => json?.shouldShowNewFilter && isControl === false,
  );
  return filterAction?.json ? ObjectMapper.serialize(filterAction.json) : off;
};

/** A choice in `searchEngines`, remembered for the next start. A lost answer never changes the engine. */
const engineSwitch = (
  name: keyof typeof searchEngines,
  remember: (isOn: boolean) => Promise<void>,
  slot: Slot,
) =>
  ({
    slots: [slot],
    rule: isVisible,
    off: false as boolean,
    keepsOnFailure: true,
    callbackArgument: () => '',
    follow(isOn: boolean, answer: Answer) {
      searchEngines[name] = isOn;
      remember(isOn).catch((error) => Logger.warn('Storing the search engine failed', error));
      trackExperienceImpression(slot, answer);
      return [];
    },
  }) as const;

const bloomreachSwitch = engineSwitch(
  'isBloomreachSearch',
  StorageService.saveBloomreachEnabledFromMonetate,
  Slots.BLOOMREACH,
);

const listing = {
  request: 'getSearchRecommendation',
  root: 'hybris',
  send: requestListing,
  keepsOnFailure: true,
} as const;

/** Search engines, listings and rails. */
export const searchExperiences = {
  /** Listings come from the shop's other search engine. */
  isBloomreachSearch: experience({
    ...bloomreachSwitch,
    follow: (isOn: boolean, answer: Answer) => [
      ...bloomreachSwitch.follow(isOn, answer),
      managedSession.setBloomreachManagedSession(findActionFor(Slots.BLOOMREACH, answer)?.impressionId ?? ''),
    ],
    request: 'fetchBloomreachABTestExperience',
    root: 'broadleaf',
  }),
  /** Listings come from the other search engine, converted into the usual one's form. */
  isBloomreachMapper: experience({
    ...engineSwitch(
      'isBloomreachMapper',
      StorageService.saveBloomreachMapperEnabledFromMonetate,
      Slots.BLOOMREACH_MAPPER,
    ),
    request: 'fetchBloomreachMapperABTestExperience',
    root: 'hybris',
  }),
  isBloomreachSuggestions: experience({
    ...engineSwitch(
      'isBloomreachSuggestions',
      StorageService.saveBloomreachSuggestionEnabledFromMonetate,
      Slots.BLOOMREACH_SUGGEST,
    ),
    request: 'fetchBloomreachSuggestABTestExperience',
    root: 'hybris',
  }),
  /** Products picked by their ids come from the catalogue. */
  isProductLookup: experience({
    ...engineSwitch(
      'isProductLookup',
      StorageService.saveProductLookupEnabledFromMonetate,
      Slots.BLC_PRODUCT_LOOKUP,
    ),
    request: 'fetchBLCProductLookupABTestExperience',
    root: 'hybris',
  }),
  /** Paid products come first in listings. */
  isSponsoredFirst: experience({
    ...homeScreen,
    slots: [Slots.FCC_FEATURE],
    root: 'hybris',
    rule: isVisible,
    off: false as boolean,
    callbackArgument: () => '',
    follow(isOn) {
      searchEngines.isSponsoredFirst = isOn;
      return [];
    },
  }),
  /** Sale products show how much of the stock is gone. */
  isSaleBarShown: experience({
    ...homeScreen,
    result: 'setFlashSaleUrgencyAbTestDone',
    root: 'hybris',
    slots: [Slots.FlashSale_AB_Testing],
    rule: isVisible,
    off: false,
  }),
  /** Shows editors' content above a category's products. */
  hasCategoryContent: experience({
    ...homeScreen,
    result: 'amplienceRailsInCLPExperinceFetchDone',
    slots: [Slots.AMPLIENCE_RAILS_IN_CLP],
    rule: isVisible,
    off: false,
  }),
  /** Shows advertisements between the products. */
  hasListingAds: experience({
    ...homeScreen,
    result: 'setRetailMediaAdsFetchDone',
    slots: [Slots.RETAIL_MEDIA_ADS],
    rule: isVisible,
    off: false,
  }),
  /** Headings that editors try out for rails on product pages and in the basket. */
  railTitles: experience({
    ...homeScreen,
    result: 'setRailTitles',
    root: 'hybris',
    slots: [
      Slots.PDPYouMayLikeMonetate,
      Slots.PDPYouMayLikeVue,
      Slots.CrossSelling,
      Slots.CrossSellingFromVue,
      Slots.CustomersAlsoViewed,
      Slots.CustomersAlsoViewedFromVue,
      Slots.CartYouMayLike,
      Slots.CartYouMayLikeVue,
      Slots.CartRecFreeShipping,
      Slots.CartRecFreeShippingFromVue,
    ],
    rule: shownBySlot,
    off: null,
  }),
  getFilterRevampPriceExperience: experience({
    request: 'fetchFilterRevampExperience',
    result: 'setFitlerRevampPriceExperience',
    slots: [
      Slots.FilterRevampPrice_VariantA,
      Slots.FilterRevampPrice_VariantB,
      Slots.FilterRevampPrice_VariantC,
    ],
    rule: lastVisible,
    off: { visible: false, slotNodeId: '' },
  }),
  getTabsForRailExperience: experience({
    request: 'fetchFilterRevampExperience',
    result: 'setFetchTabsForRailExperienceDone',
    slots: [Slots.TABS_FOR_RAILS],
    rule: (decisions, off) => isVisible(decisions, off) || undefined,
    off: false,
  }),
  plpFilterLabels: experience({
    ...listing,
    result: 'getPLPFilterLabelConfig',
    slots: [Slots.PLPFilterLabelConfig],
    rule: settingsOf,
    off: null,
  }),
  plpHeaderRevamp: experience({
    ...listing,
    result: 'getPLPHeaderRevamp',
    slots: [Slots.plp_Header_Revamp],
    rule: headerVariant,
    off: '',
  }),
  plpAddToBasketButton: experience({
    ...listing,
    result: 'getPLPATCConfig',
    slots: [Slots.PLPATCConfig],
    rule: settingsOf,
    off: null,
  }),
  plpProductName: experience({
    ...listing,
    result: 'getPLPProductNameConfig',
    slots: [Slots.PLPProductNameConfig],
    rule: settingsOf,
    off: null,
  }),
  /** Offers a view with pictures only. */
  isListingEnriched: experience({
    ...listing,
    root: 'broadleaf',
    result: 'plpEnrichmentEnabledDone',
    slots: [Slots.PLP_ENRICHMENT],
    rule: isVisible,
    off: false,
  }),
  /** A line about an offer above the products. */
  listingOffer: experience({
    ...listing,
    root: undefined,
    result: 'setListingOffer',
    slots: [Slots.PromoView],
    rule: shownSettings,
    off: null,
  }),
  plpNewFilter: experience({
    ...listing,
    result: 'getABTestSearchShowNewFilter',
    slots: [],
    rule: newFilter,
    off: null,
    keepsOnFailure: false,
  }),
};
