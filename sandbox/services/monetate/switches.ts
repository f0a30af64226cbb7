/*
 * Defines the panel's switches for the engine and the names by which they are read. The lists of
 * experiences and rails come from the app's own vocabulary, so a new name there gets a switch
 * without a change here. decide.ts reads the settings under the same keys, and takes the list of
 * slots and the rolled-out names from here.
 */
import { experiencesByPage, RecommendationTypes } from '../../../src/features/experiments/vocabulary';
import { choice, type Switch } from '../../service';

/** Decisions for an experiment. "second" puts it behind another slot in the payload. */
const OUTCOMES = ['absent', 'visible', 'hidden', 'control', 'second'] as const;
export type Outcome = (typeof OUTCOMES)[number];

/** Experiences that are on for everybody, by page. */
export const ROLLED_OUT: string[] = [
  'NEW_ORDER_HISTORY_ONLINE_FLOW',
  'MYLIST_RECOMMENDATIONS',
  'OvantiPayStripBasket',
  'OVANTI_PAY_BASKET',
  'FlashSale_AB_Testing',
  'AMPLIENCE_RAILS_IN_CLP',
  'RETAIL_MEDIA_ADS',
  'FREE_SHIPPING_AB_TESTING',
  'TabbyBasket',
  'TamaraBasket',
  'addressIdField',
  'locationSelectionOnMap',
  'EMIRATE_AREA_MAP_FEATURE_ENHANCEMENTS',
  'ISMULTIPLE_DELIVERY_ATTEMPTS',
  'ORDER_RETURN_VIEW_REFUND_STATUS_FEATURE',
];
/**
 * Both lists hold the same outcomes; only the order differs, with "visible" leading for rolled-out
 * slots and "absent" for the others.
 */
const outcomesOf = (slot: string): readonly Outcome[] =>
  ROLLED_OUT.includes(slot) ? ['visible', 'absent', 'hidden', 'control', 'second'] : OUTCOMES;

/**
 * decide.ts compares these texts literally, so a change of wording must be made there too.
 */
const SIZES = ['25 products', '1 product', 'empty', 'absent', 'control'] as const;

/**
 * Typed by the vocabulary's pages, so a page without a heading here doesn't compile.
 */
const PAGES: Record<keyof typeof experiencesByPage, string> = {
  home: 'Experiences: home and launch',
  listing: 'Experiences: listings and search',
  productDetails: 'Experiences: product details',
  basket: 'Experiences: basket',
  checkout: 'Experiences: checkout',
  account: 'Experiences: account and orders',
};

export const experiences: string[] = Object.values(experiencesByPage).flatMap((slots) =>
  Object.values(slots),
);

/** Names that the app sends to be counted, not to get products. */
const COUNTED: string[] = ['PushNotification_Badge_IOS', 'SIMPLIFIED_AREA_SELECTOR'];
/**
 * Counted names get no rail switch.
 */
const rails = Object.values(RecommendationTypes).filter((kind) => !COUNTED.includes(kind));

/**
 * Used both to define a switch and to read it, which keeps the two keys equal. For the department
 * rails the key is "rail dept_rec".
 */
export const railSwitch = (kind: string): string => `rail ${kind}`;
export const DEPARTMENT_RAILS = 'dept_rec';

/**
 * The social proof texts are parsed by a pattern in decide.ts and must keep the form "count, kind,
 * in, minutes".
 */
export const monetateSwitches: Switch[] = [
  choice('answer', 'Says', 'decisions', 'no responses', 'its code as a text'),
  choice(
    'socialProof',
    'Social proof',
    'none',
    '3 bought in 30 minutes',
    '12 in baskets in 90 minutes',
    '40 viewed in 150 minutes',
    '0 bought in 90 minutes',
  ),
  ...[...rails, DEPARTMENT_RAILS].map((kind) => ({
    ...choice(railSwitch(kind), kind, ...SIZES),
    group: 'Rails',
  })),
  ...Object.entries(experiencesByPage).flatMap(([page, slots]) =>
    Object.values(slots).map((slot) => ({
      ...choice(slot, slot, ...outcomesOf(slot)),
      group: PAGES[page as keyof typeof experiencesByPage],
    })),
  ),
];
