import { writeModel } from '@/models/model';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import type { StoredEngine } from '@/storage/deviceFacts';
import { StorageService } from '@/storage/StorageService';
import type { MonetateResponse as Answer } from '../../models/MonetateResponse';
import { Pages, ABTestSlotNode as Slots } from '../../vocabulary';
import { findActionFor, findAppAction } from '../decisions';
import {
  experience,
  isVisible,
  type Rule,
  type Settings,
  type Slot,
  settingsOf,
  shownSettings,
  toggle,
} from '../experience';
import { managedSession } from '../managedSession';
import { homeScreen } from './homeScreen';

/**
 * The listing's own request, which also returns products. The engine's code is loaded only then, because every start
 * reads this table.
 */
async function requestListingDecisions(): Promise<Answer> {
  const [{ RecommendationsService }, { MonetateResponse }] = await Promise.all([
    import('../../services/RecommendationsService'),
    import('../../models/MonetateResponse'),
  ]);
  const answer = await RecommendationsService.engine.getCustomersViewedProducts('Search', null);
  // An engine without experiments answers with a mere rail.
  return 'actions' in answer ? answer : new MonetateResponse();
}

/** The last visible slot wins. */
const lastVisibleSlot: Rule<{ visible: boolean; slotNodeId: string }> = ({ slots, appActions }) => {
  const visibleSlot = slots.findLast((slot) =>
    appActions.some((one) => one.slotNodeId === slot && one.visible),
  );
  return visibleSlot && { visible: true, slotNodeId: visibleSlot };
};

/** The settings of each slot that the shopper is to see. */
const shownSettingsBySlot: Rule<Record<string, Settings> | null> = ({ slots, appActions }, off) => {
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
  return labels.findLast((label) => label.includes(slot)) ?? off;
};

/** The last payload with the new filter, for shoppers who see the change. */
const newFilterSettings: Rule<Settings> = ({ answer: { actions } }, off) => {
  const filterAction = actions.findLast(
    ({ json, isControl }) => json?.shouldShowNewFilter && isControl === false,
  );
  return filterAction?.json ? writeModel(filterAction.json) : off;
};

/** A choice in `searchEngines`, remembered for the next start. A lost answer never changes the engine. */
const engineSwitch = (engine: StoredEngine) => ({
  page: Pages.HOME,
  keepsOnFailure: true,
  follow(isOn: boolean) {
    searchEngines[engine] = isOn;
    StorageService.saveSearchEngine(engine, isOn);
  },
});

const bloomreachSwitch = engineSwitch('isBloomreachSearch');

const listing = {
  request: 'getSearchRecommendation',
  root: 'hybris',
  send: requestListingDecisions,
  keepsOnFailure: true,
} as const;

const listingSettings = { ...listing, rule: settingsOf, off: null } as const;

/** Search engines, listings and rails. */
export const searchExperiences = {
  /** Listings come from the shop's other search engine. */
  isBloomreachSearch: toggle(Slots.BLOOMREACH, {
    ...bloomreachSwitch,
    request: 'fetchBloomreachABTestExperience',
    root: 'broadleaf',
    isImpressionTracked: true,
    follow(isOn, answer) {
      bloomreachSwitch.follow(isOn);
      managedSession.impressionId = findActionFor(Slots.BLOOMREACH, answer)?.impressionId ?? '';
    },
  }),
  /** Listings come from the other search engine, converted into the usual one's form. */
  isBloomreachMapper: toggle(Slots.BLOOMREACH_MAPPER, {
    ...engineSwitch('isBloomreachMapper'),
    request: 'fetchBloomreachMapperABTestExperience',
    root: 'hybris',
    isImpressionTracked: true,
  }),
  isBloomreachSuggestions: toggle(Slots.BLOOMREACH_SUGGEST, {
    ...engineSwitch('isBloomreachSuggestions'),
    request: 'fetchBloomreachSuggestABTestExperience',
    root: 'hybris',
  }),
  /** Products picked by their ids come from the catalogue. */
  isProductLookup: toggle(Slots.BLC_PRODUCT_LOOKUP, {
    ...engineSwitch('isProductLookup'),
    request: 'fetchBLCProductLookupABTestExperience',
    root: 'hybris',
  }),
  /** Paid products come first in listings. */
  isSponsoredFirst: toggle(Slots.FCC_FEATURE, {
    ...homeScreen,
    root: 'hybris',
    follow(isOn) {
      searchEngines.isSponsoredFirst = isOn;
    },
  }),
  /** Searches typed texts together with the name of home's department. */
  isDepartmentSearched: toggle(Slots.DEPARTMENT_APPENDED_SEARCH, { ...homeScreen, root: 'hybris' }),
  /** Sale products show how much of the stock is gone. */
  isSaleBarShown: toggle(Slots.FlashSale_AB_Testing, { ...homeScreen, root: 'hybris' }),
  /** Shows editors' content above a category's products. */
  hasCategoryContent: toggle(Slots.AMPLIENCE_RAILS_IN_CLP, homeScreen),
  /** Shows advertisements between the products. */
  hasListingAds: toggle(Slots.RETAIL_MEDIA_ADS, homeScreen),
  /** Headings that editors try out for rails on product pages and in the basket. */
  railTitles: experience({
    ...homeScreen,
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
    rule: shownSettingsBySlot,
    off: null,
  }),
  getFilterRevampPriceExperience: experience({
    request: 'fetchFilterRevampExperience',
    page: Pages.HOME,
    slots: [
      Slots.FilterRevampPrice_VariantA,
      Slots.FilterRevampPrice_VariantB,
      Slots.FilterRevampPrice_VariantC,
    ],
    rule: lastVisibleSlot,
    off: { visible: false, slotNodeId: '' },
  }),
  getTabsForRailExperience: toggle(Slots.TABS_FOR_RAILS, {
    request: 'fetchFilterRevampExperience',
    page: Pages.HOME,
    rule: (decisions, off) => isVisible(decisions, off) || undefined,
  }),
  plpFilterLabels: experience({ ...listingSettings, slots: [Slots.PLPFilterLabelConfig] }),
  plpHeaderRevamp: experience({
    ...listing,
    slots: [Slots.plp_Header_Revamp],
    rule: headerVariant,
    off: '',
  }),
  plpAddToBasketButton: experience({ ...listingSettings, slots: [Slots.PLPATCConfig] }),
  plpProductName: experience({ ...listingSettings, slots: [Slots.PLPProductNameConfig] }),
  /** Offers a view with pictures only. */
  isListingEnriched: toggle(Slots.PLP_ENRICHMENT, { ...homeScreen, root: 'broadleaf' }),
  /** A line about an offer above the products. */
  listingOffer: experience({
    ...listing,
    root: undefined,
    slots: [Slots.PromoView],
    rule: shownSettings,
    off: null,
  }),
  /** A button over the list puts the best sellers first. In Broadleaf, only if the answer has the slot at all. */
  isBestSellerButtonShown: toggle(Slots.BEST_SELLER_ENABLED_PLP, {
    ...listing,
    root: 'broadleaf',
    rule: ({ slots: [slot], appActions }) => findAppAction(slot, appActions) && true,
    off: isHybris,
  }),
  plpNewFilter: experience({
    ...listing,
    slots: [],
    rule: newFilterSettings,
    off: null,
    keepsOnFailure: false,
  }),
};
