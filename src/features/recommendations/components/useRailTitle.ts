/*
 * Finds the heading of a rail, which editors can replace by a trial. A page and a rail name lead
 * through one of two maps to the slot where such a trial may run, as the engine and the Vue
 * service name the same rails differently. The hook then looks that slot up in the store and falls
 * back on the title it was given.
 */
import { useSelector } from 'react-redux';
import type { VuePage } from '@/config/accessors/recommendations';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RecommendationTypes as Rails, ABTestSlotNode as Slots } from '@/features/experiments/vocabulary';
import { MonetateMetadata } from '@/models/MonetateMetadata';
import { readModel } from '@/models/model';

type SlotsByRail = Partial<Record<string, string>>;

/** Editors' slots for the rails of the recommendation engine, by page. */
const ENGINE_SLOTS: Partial<Record<string, SlotsByRail>> = {
  pdp_reco: {
    [Rails.YOU_MAY_ALSO_LIKE]: Slots.PDPYouMayLikeMonetate,
    [Rails.CUSTOMERS_RECENTLY_BOUGHT]: Slots.CrossSelling,
    [Rails.CUSTOMERS_ALSO_VIEWED]: Slots.CustomersAlsoViewed,
  },
  cart_reco: {
    [Rails.YOU_MAY_ALSO_LIKE]: Slots.CartYouMayLike,
    [Rails.FREE_SHIPPING]: Slots.CartRecFreeShipping,
  },
};

/**
 * Both kinds of product page share this object. Its keys are matched letter by letter with the
 * rail names passed to vueSlot.
 */
const productSlots: SlotsByRail = {
  YML: Slots.PDPYouMayLikeVue,
  GoesWellWith: Slots.CrossSellingFromVue,
  customersAlsoViewd: Slots.CustomersAlsoViewedFromVue,
};

/** Those for the rails of the Vue service. */
const VUE_SLOTS: Partial<Record<VuePage, SlotsByRail>> = {
  pdp: productSlots,
  pdp_popup: productSlots,
  cart: {
    YML: Slots.CartYouMayLikeVue,
    rec_free_shipping: Slots.CartRecFreeShippingFromVue,
  },
};

/**
 * An unknown page or rail ends in the fallback instead of throwing.
 */
export const engineSlot = (page = '', rail = ''): string => ENGINE_SLOTS[page]?.[rail] ?? '';
export const vueSlot = (page: VuePage, rail: string): string => VUE_SLOTS[page]?.[rail] ?? '';

/** The heading that editors try out in a slot, else the usual one. */
export function useRailTitle(slot: string, defaultTitle: string): string {
  const trialTitle = useSelector(ExperimentSelector.railTitles)?.[slot];
  // A trial whose display text is empty also gives way to the default title, because || skips any
  // falsy value.
  return (trialTitle && readModel(MonetateMetadata, trialTitle).getDisplayText) || defaultTitle;
}
