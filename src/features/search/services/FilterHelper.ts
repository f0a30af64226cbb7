import * as defaultFilters from './defaultFilters';
import * as facetRules from './facetRules';
import * as shopperFilters from './shopperFilters';

/** The rules between the shopper's choices and the search index, for other features. */
export const FilterHelper = {
  ...facetRules,
  ...defaultFilters,
  ...shopperFilters,
};
