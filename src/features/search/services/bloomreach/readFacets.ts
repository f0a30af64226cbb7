/*
 * Turns the facets of a Bloomreach answer into the app's filters. getFiltersFromResponse drops
 * hidden and empty facets, reads the categories apart and hands the others to readFacet, which
 * picks a reader by the facet's type. A reader returns a list, empty when there is nothing worth
 * offering, so the results can simply be flattened. Reading categories also records their names in
 * the shared categoryNames, where later lookups find them.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { isArabicText } from '@/utils/isArabicText';
import { numberOf } from '@/utils/numberOf';
import { readEach } from '@/utils/readEach';
import { type AnyFilter, Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import { categoryNames } from '../categoryNames';
import { categoryFacetKey, isColourFacet, isNewArrivalFacet } from '../facetRules';
import { createSortFilter } from '../facets/extractFacets';
import { createBandsFilter, createSliderFilter, equalWidthBands } from '../facets/priceBands';
import { groupSizes } from '../facets/sizeGroup';
import { getTypeForFilter } from '../filterKinds';
import type { BloomreachAnswer, BloomreachFacet, NumberRange } from './BloomreachAnswer';
import { isDynamicCategory } from './dynamicCategory';

type TextFacet = Extract<BloomreachFacet, { type: 'text' }>;

const { t } = I18nService;

/**
 * Facets with these names get the app's own translation instead of the engine's text.
 */
const SIZES = {
  sizeMonth: 'discovery:sizeMonth',
  sizeYear: 'discovery:sizeYear',
  sizeNumeric: 'discovery:sizeNumeric',
  sizeSystem: 'discovery:sizeSystem',
  sizeBra: 'discovery:sizeBra',
} as const;

const isSizeName = (name: string): name is keyof typeof SIZES => name in SIZES;

/** Names are written in both languages, as "المقاس|Size". A "~" inside stands for the separator. */
function getDisplayText(name: string): string {
  // The order of the halves doesn't matter. For "المقاس|Size" the last half isn't Arabic, so a
  // left-to-right app takes "Size" and a right-to-left one the first half. A name without a
  // separator is used whole.
  const [first, second] = name.split('|');
  const isArabicLast = isArabicText(second);
  const localName = second === undefined ? first : isArabicLast === I18nService.isRTL ? second : first;
  const text = isSizeName(localName)
    ? t(SIZES[localName])
    : second === undefined && isColourFacet(localName)
      ? t('discovery:colors')
      : localName;
  // Must come after the split, or the restored separator would cut the name in two.
  return text.trim().replace(/~/g, '|');
}

/** "02#znwomen-shoes#Shoes#false#/c/znwomen-shoes#1" */
function readAndNoteCategories({ value }: TextFacet, category: string): FilterOption[] {
  // Keyed by category code, so a repeated category keeps its first entry and the engine's order
  // remains.
  const options = new Map<string, FilterOption>();
  for (const { name = '', count } of value) {
    // The sample gives the key "znwomen-shoes", the title "Shoes" and the url "/c/znwomen-shoes";
    // the other parts are not used.
    const [, key = '', title = '', , url = ''] = String(name).split('#');
    // Noted before the checks below, so that categories which aren't offered have a name too.
    categoryNames.note(key, title);
    // A category made by rules has products of all categories.
    const isBelow = !category || isDynamicCategory(category) || key.startsWith(`${category}-`);
    // The dash in the prefix matters: within "women", "women-shoes" is below, but "womenswear" and
    // "women" itself are not.
    if (!key || !url || !isBelow || options.has(key)) continue;
    options.set(key, Object.assign(new FilterOption(key, title, numberOf(count) ?? 0), { url }));
  }
  return [...options.values()];
}

const readValues = ({ value }: TextFacet): FilterOption[] =>
  value.flatMap(({ name = '', count }) => {
    // The key keeps the engine's full text in both languages, since it is sent back as the
    // filter's value. Only the title is cut to one language.
    const key = String(name);
    return key ? new FilterOption(key, getDisplayText(key), numberOf(count) ?? 0) : [];
  });

/**
 * Tested on the title already cut to the app's language, hence the words in both.
 */
const isPromotion = (title: string): boolean => /promotion|عروض|العروض/i.test(title);

/**
 * Expects ranges in ascending order, because an open range adds up the counts of itself and those
 * after it. Take 0 to 10 with 5 products, 10 to 20 with 3 and 20 to 30 with 2: under the new logic
 * the second becomes "10 TO *" with 5, otherwise "10 TO 20" with 3. The first stays closed and is
 * titled by its end.
 */
function readDiscounts(ranges: NumberRange[]): FilterOption[] {
  return ranges.flatMap(({ start, end, count }, at) => {
    // Skipped inside the loop rather than filtered beforehand, so that positions still refer to
    // the full list.
    if (count <= 0) return [];
    const isOpen = at > 0 && ConfigHelper.hasNewLogicForDiscountFilter();
    const above = ranges.slice(at).reduce((sum, range) => sum + range.count, 0);
    const title = t(at === 0 ? 'discovery:percentageLess' : 'discovery:percentageAbove', {
      discount: Math.round(Number(at === 0 ? end : start)),
    });
    return [new FilterOption(`${start} TO ${isOpen ? '*' : end}`, title, isOpen ? above : count)];
  });
}

/**
 * The title needs a number of days, so a range with an open end is left out. A range from 0 to 7
 * gives "0 TO 7", titled with 7.
 */
const readArrivals = (ranges: NumberRange[]): FilterOption[] =>
  ranges
    .filter(({ end, count }) => count > 0 && end !== '*')
    .map(({ start, end, count }) => {
      const title = t('discovery:blrWithinDays', { count: Math.round(Number(end)) });
      return new FilterOption(`${start} TO ${end}`, title, count);
    });

function readPrices({ start, end }: { start: number; end: number }): Filter[] {
  const stats = { min: numberOf(start) ?? 0, max: numberOf(end) ?? 0 };
  // Equal ends leave nothing to narrow down; this also covers two unreadable ends, which both
  // count as 0.
  if (stats.min === stats.max) return [];
  if (!ConfigHelper.isFilterRevampEnabled()) return [createSliderFilter(stats)];
  const bands = createBandsFilter(equalWidthBands(stats, true));
  return bands.options.length > 1 ? [bands] : [];
}

/**
 * Knows arrivals and discounts; a range facet with another name gives no filter. Arrivals keep the
 * facet's name as key, while discounts go under FilterKeys.Discount whichever name they came with.
 */
function readRanges({ name, value }: Extract<BloomreachFacet, { type: 'number_range' }>): Filter[] {
  // An open end may be missing.
  const ranges = value.map(({ start = '*', end = '*', count }) => ({
    start,
    end,
    count: numberOf(count) ?? 0,
  }));
  // A facet has the name that was asked for, or one that merchandisers gave it.
  const filter =
    isNewArrivalFacet(name) || name === FilterKeys.brOnlineDays
      ? new Filter(name, t('common:newArrivals'), FilterType.Single, readArrivals(ranges))
      : [FilterKeys.Discount, ConfigHelper.getDiscountRangeBRFacetKey()].includes(name)
        ? new Filter(
            FilterKeys.Discount,
            t('discovery:percentageDiscount'),
            FilterType.Single,
            readDiscounts(ranges),
          )
        : undefined;
  return filter && filter.options.length > 0 ? [filter] : [];
}

function readFacet(facet: BloomreachFacet): Filter[] {
  if (facet.type === 'number_stats')
    return facet.name === ConfigHelper.bloomreachSearchPriceFilterKey() ? readPrices(facet.value) : [];
  if (facet.type === 'number_range') return readRanges(facet);
  if (facet.type !== 'text') return [];
  const title = getDisplayText(facet.name);
  const options = readValues(facet);
  // A single option is enough for promotions; other text facets need at least two.
  return options.length > 1 || (options.length > 0 && isPromotion(title))
    ? [new Filter(facet.name, title, getTypeForFilter(facet.name), options)]
    : [];
}

/**
 * The filters of an answer. Prices, categories and other special facets get the app's own names, because one listing
 * serves both engines.
 */
export function getFiltersFromResponse(answer: BloomreachAnswer, category: string): AnyFilter[] {
  // Compared with the engine's facet names, before any filter gets the app's key.
  const hiddenFacets = ConfigHelper.bloomreachFiltersListToHide();
  const facets = (answer.facet_counts?.facets ?? []).filter(
    ({ name, value }) => value && !hiddenFacets.includes(name),
  );
  const isOfCategories = (facet: BloomreachFacet): facet is TextFacet =>
    facet.type === 'text' && facet.name === FilterKeys.CategoryFacet;
  const categories = facets
    .filter(isOfCategories)
    .map((facet) => {
      const key = categoryFacetKey();
      return new Filter(
        key,
        t('discovery:categoriesSmall'),
        FilterType.Single,
        readAndNoteCategories(facet, category),
      );
    })
    .filter(({ options }) => options.length > 0);
  const otherFilters = [
    ...readEach(
      facets.filter((facet) => !isOfCategories(facet)),
      readFacet,
    ).flat(),
    createSortFilter(ConfigHelper.isBRBestSellerSortEnabled()),
  ];
  // Categories lead the list and take no part in the merging of sizes.
  return [
    ...categories,
    ...(ConfigHelper.shouldMergeBloomreachSizeFilters() ? groupSizes(otherFilters) : otherFilters),
  ];
}
