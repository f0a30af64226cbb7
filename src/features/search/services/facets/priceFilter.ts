import { ConfigHelper } from '@/config/ConfigHelper';
import { FilterKeys } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import type { AlgoliaResult } from '../../models/AlgoliaQuery';
import type { Filter } from '../../models/Filter';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { usesMapper } from '../usesMapper';
import { createBandsFilter, createSliderFilter, equalWidthBands, percentileBands } from './priceBands';

/** Below this number of prices, bands of equal size would say nothing. */
const FEW = 5;

const usesPercentiles = (criteria: SearchCriteria): boolean =>
  isHybris
    ? !usesMapper(criteria) && criteria.isVariantPriceExp?.visible === true
    : ConfigHelper.isPriceFilterRevampEnabled();

/** The price filter for an answer; nothing where there is nothing to choose. */
export function createPriceFilter(result: AlgoliaResult, criteria: SearchCriteria): Filter | undefined {
  const stats = result.facets_stats?.[FilterKeys.Price];
  if (!stats) return undefined;
  if (!ConfigHelper.isFilterRevampEnabled()) return createSliderFilter(stats);
  if (stats.min === stats.max) return undefined;
  const prices = Object.keys(result.facets?.[FilterKeys.Price] ?? {}).map(Number);
  const isVariant = isHybris && criteria.isVariantPriceExp?.visible === true;
  const bands =
    usesPercentiles(criteria) && prices.length > FEW
      ? createBandsFilter(percentileBands(prices, stats.max), { isOpenEnded: isHybris, isVariant })
      : createBandsFilter(equalWidthBands(stats, usesMapper(criteria) && ConfigHelper.hasBLCBRPriceLogic()), {
          isVariant,
        });
  return bands.options.length > 1 ? bands : undefined;
}
