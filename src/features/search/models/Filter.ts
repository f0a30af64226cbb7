import { FilterType } from '@/models/FilterKeys';
import { list, model, number, readModel, text } from '@/models/model';
import { FilterOption } from './FilterOption';

/** A facet of a listing with its options. */
export class Filter extends model('Filter', {
  key: text(),
  title: text(),
  type: text(FilterType.Multiple),
  options: list(() => FilterOption).withSetter(),
  /** If there are more options than this, they can be searched. */
  maxThreshold: number().orNothing(),
}) {
  constructor(key?: string, title?: string, type?: string, options?: FilterOption[], maxThreshold?: number) {
    super({ key, title, type, options, maxThreshold });
  }

  /** A bound of the price range. Options hold the bounds as counts. */
  getPriceByKey(key: string): number {
    return this.options.find((option) => option.key === key)?.count ?? 0;
  }
}

/** Several facets under one heading: the size systems. */
export class FilterGroup extends model('FilterGroup', {
  key: text(),
  title: text(),
  type: text(FilterType.Multiple),
  options: list(() => Filter),
}) {
  constructor(key?: string, title?: string, type?: string, options?: Filter[]) {
    super({ key, title, type, options });
  }
}

export type AnyFilter = Filter | FilterGroup;

/** Reads the JSON of either kind of filter. */
export function readFilter(json: { options?: object[] }): AnyFilter {
  const isGroup = json.options?.some((option) => 'type' in option);
  return isGroup ? readModel(FilterGroup, json) : readModel(Filter, json);
}
