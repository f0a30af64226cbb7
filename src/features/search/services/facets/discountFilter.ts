/*
 * Groups the discounts of an answer into steps and offers each step as a single choice. Values are
 * rounded down to their step, and the distinct steps are listed from the highest down. The key of
 * an option is a complete numeric condition such as "percentageDiscount >= 20", not a value of the
 * facet.
 */
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import type { FacetCounts } from '../../models/AlgoliaQuery';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { usesMapper } from '../usesMapper';
import type { AllowedFacet } from './allowedFacets';

const STEP = 10;

/** Steps of ten percent, each with everything at or above it; the lowest one has only its own. */
export function createDiscountFilter(
  facet: AllowedFacet,
  values: FacetCounts,
  criteria: SearchCriteria = {},
): Filter {
  const discounts = Object.entries(values).flatMap(([value, count = 0]) => {
    // Rounds down: 15 becomes 10, and 5 becomes 0.
    const step = Math.floor(Number.parseInt(value, 10) / STEP) * STEP;
    // The mapper calls the open end of a range "*".
    return Number.isNaN(step) ? [] : { step, count };
  });
  const steps = [...new Set(discounts.map(({ step }) => step))].sort((a, b) => b - a);
  const hasCounts = !usesMapper(criteria);
  const options = steps.map((bucket) => {
    const isLowest = bucket < STEP;
    const fits = ({ step }: { step: number }) => (isLowest ? step === bucket : step >= bucket);
    // With 2 products at step 0, 3 at 10 and 4 at 20, the options count 4, 7 and 2. With the
    // mapper the counts stay 0.
    const count = hasCounts ? discounts.filter(fits).reduce((sum, discount) => sum + discount.count, 0) : 0;
    // The lowest step is written by its upper end, as "< 10".
    const [sign, discount] = isLowest ? ['<', STEP] : ['>=', bucket];
    const title = I18nService.t(isLowest ? 'discovery:percentageLess' : 'discovery:percentageAbove', {
      discount,
    });
    return new FilterOption(`${FilterKeys.Discount} ${sign} ${discount}`, title, count);
  });
  return new Filter(facet.key, facet.title, FilterType.Single, options, facet.maxThreshold);
}
