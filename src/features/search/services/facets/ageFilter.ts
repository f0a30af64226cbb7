/*
 * Turns the counts of an age facet into a filter whose options run from the youngest to the
 * oldest. Each value is first put into a coarse group by its unit words; within a group, its title
 * is parsed into bounds and flags, which are compared one after the other. In a right-to-left
 * layout the titles have their ranges reversed, while the option keeps the original value as its
 * key. The unit words come from the configuration.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { FilterType } from '@/models/FilterKeys';
import { westernDigits } from '@/utils/digits';
import type { FacetCounts } from '../../models/AlgoliaQuery';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import type { AllowedFacet } from './allowedFacets';

const containsAny = (text: string, words: string[]): boolean => words.some((word) => text.includes(word));

/** Finds whole words only, in either script. */
const containsWord = (text: string, words: string[]): boolean =>
  words.some((word) => {
    // The words are configured texts, so a dot or bracket in one must match literally.
    const escaped = word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
    // The letter checks stand in for \b, which knows only Latin letters. A digit may touch the
    // word: "m" is found in "6m" but not in "month".
    return new RegExp(`(?<!\\p{L})${escaped}(?!\\p{L})`, 'iu').test(text);
  });

/** "2-4 سنوات" reads from the right as "4-2 سنوات". */
function reverseAgeRange(title: string): string {
  return title.replace(/(\d+)\s*-\s*(\d+)(\s*[\u0600-\u06ff]+)?/g, (_, one, other, words = '') => {
    // Sorting the numbers first means that a range already written as "4-2" stays so and is not
    // turned back.
    const [low, high] = [Number(one), Number(other)].sort((a, b) => a - b);
    return `${high}-${low}${words.trim() ? ` ${words.trim()}` : ''}`;
  });
}

function readAge(title: string) {
  // \d matches only 0 to 9, so Arabic digits have to be converted before the patterns below.
  const text = westernDigits(title.trim());
  const nothing = { isMonth: false, isYear: false, isUpTo: false, isDashed: false, isZero: false };
  if (text === '0') {
    return { ...nothing, low: 0, high: 0, isSingle: true, isMonth: true, isZero: true };
  }
  const unit = {
    isMonth: containsWord(text, ConfigHelper.getAgeFilterMonthKeys()),
    isYear: containsWord(text, ConfigHelper.getAgeFilterYearKeys()),
  };
  // Must come before the search for a single number, which would read "up to 6 Months" as exactly
  // 6 instead of 0 to 6.
  const [, upTo] = /^up to (\d+)/i.exec(text) ?? [];
  if (upTo) return { ...nothing, ...unit, low: 0, high: Number(upTo), isSingle: false, isUpTo: true };
  const [, one, join, other] = /(\d+)\s*(-|to)\s*(\d+)/i.exec(text) ?? [];
  if (one) {
    const bounds = [Number(one), Number(other)];
    // The smaller number is the lower bound in whichever order they stand, so "4-2" and "2-4" sort
    // alike.
    const [low, high] = [Math.min(...bounds), Math.max(...bounds)];
    return { ...nothing, ...unit, low, high, isSingle: false, isDashed: join === '-' };
  }
  const [number] = /\d+/.exec(text) ?? [];
  if (number) return { ...nothing, ...unit, low: Number(number), high: Number(number), isSingle: true };
  return { ...nothing, low: Number.POSITIVE_INFINITY, high: Number.POSITIVE_INFINITY, isSingle: true };
}

/** Sorts the true ones first. */
const trueFirst = (one: boolean, other: boolean): number => Number(other) - Number(one);
/** Ages without a number are infinite. They are equal, but their difference would be NaN. */
const compareAges = (one: number, other: number): number => (one === other ? 0 : one - other);

function compareAgeRanges(one: string, other: string): number {
  const [a, b] = [readAge(one), readAge(other)];
  // The first difference decides, as a result of 0 passes on to the next line. "3 Years" comes
  // before "3-5 Years": both start at 3, but the first ends at 3 and the other at 5.
  return (
    trueFirst(a.isZero, b.isZero) ||
    trueFirst(a.isUpTo, b.isUpTo) ||
    trueFirst(a.isMonth, b.isMonth) ||
    trueFirst(!a.isYear, !b.isYear) ||
    compareAges(a.low, b.low) ||
    compareAges(a.high, b.high) ||
    trueFirst(a.isSingle, b.isSingle) ||
    trueFirst(a.isDashed, b.isDashed) ||
    one.localeCompare(other)
  );
}

/** Ages in months first, then years, others, and last those in brackets. */
function groupOf(value: string): number {
  // Brackets are checked before the units, otherwise "4-6 Years (tall)" would be placed among the
  // plain years.
  if (value.includes('(')) return 3;
  if (containsAny(value, ConfigHelper.getAgeFilterMonthKeys())) return 0;
  return containsAny(value, ConfigHelper.getAgeFilterYearKeys()) ? 1 : 2;
}

export function createAgeFilter(facet: AllowedFacet, values: FacetCounts): Filter {
  const titleOf = (value: string) => (I18nService.isRTL ? reverseAgeRange(value) : value);
  const options = Object.entries(values)
    .sort(([a], [b]) => groupOf(a) - groupOf(b) || compareAgeRanges(titleOf(a), titleOf(b)))
    .map(([value, count]) => new FilterOption(value, titleOf(value), count ?? 0));
  return new Filter(facet.key, facet.title, FilterType.Multiple, options);
}
