import { I18nService } from '@/i18n/I18nService';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { type AnyFilter, type Filter, FilterGroup } from '../../models/Filter';
import { isSizeSystem } from '../facetRules';

const isAllSizes = ({ key }: Filter): boolean => /size_?all|sizeType/i.test(key);

/** The size systems of a listing. The facet with the sizes of all systems is left out beside them. */
function getSizeSystems(filters: readonly Filter[]): Filter[] {
  const sizes = filters.filter(({ key }) => isSizeSystem(key));
  const systems = sizes.filter((filter) => !isAllSizes(filter));
  return systems.length > 0 ? systems : sizes;
}

const STORAGE = /^[\d.,]+\s*(?:[GT]B|[جغ]ي[جغ]ابايت|تيرابايت)$/i;
const isStorage = ({ options }: Filter): boolean =>
  options.length > 0 && options.every(({ displayTitle }) => STORAGE.test(displayTitle.trim()));

/** Groups the size systems under one heading, in the first one's place. */
export function groupSizes(filters: readonly Filter[]): AnyFilter[] {
  const systems = getSizeSystems(filters);
  if (systems.length === 0) return [...filters];
  const title = I18nService.t(systems.every(isStorage) ? 'discovery:capacity' : 'discovery:size');
  const group = new FilterGroup(FilterKeys.Size, title, FilterType.Multiple, systems);
  const place = filters.findIndex(({ key }) => isSizeSystem(key));
  const otherFilters = filters.filter(({ key }) => !isSizeSystem(key));
  return [...otherFilters.slice(0, place), group, ...otherFilters.slice(place)];
}
