/*
 * Gives the shopper's active choices readable names under the filter they belong to. A matching
 * option's title comes first; otherwise nameOfChoice builds a text from the key and value.
 */
import { I18nService } from '@/i18n/I18nService';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import type { AnyFilter } from '../models/Filter';
import { categoryNames } from './categoryNames';
import { facetsOf, isChoiceOf } from './facetChoices';
import { boundsOf, isCategoryFacet } from './facetRules';
import { priceRangeText } from './facets/priceBands';

/** The text of a choice, even if no option has one: links may contain other ranges. */
export function nameOfChoice({ key, value }: ActiveFacet): string {
  if (isCategoryFacet(key)) return categoryNames.of(value);
  const bounds = boundsOf(value);
  if (bounds && key === FilterKeys.Price) return priceRangeText(...bounds);
  if (!bounds || key !== FilterKeys.Discount) return value;
  const [discount, most] = bounds;
  // Bounds of 20 and 40 read "20 - 40%". From an upper bound of 100 on, the text names the lower
  // one alone.
  return most < 100 ? `${discount} - ${most}%` : I18nService.t('discovery:percentageAbove', { discount });
}

/** Names of the choices under one heading. */
export const choicesOf = (filter: AnyFilter, active: readonly ActiveFacet[]) =>
  active.flatMap((facet) => {
    const own = facetsOf(filter).find(({ key }) => key === facet.key);
    // Choices of other headings drop out here, as flatMap removes the empty list.
    if (!own) return [];
    const option = own.options.find((candidate) => isChoiceOf(facet, candidate));
    return { facet, title: option?.displayTitle ?? nameOfChoice(facet) };
  });
