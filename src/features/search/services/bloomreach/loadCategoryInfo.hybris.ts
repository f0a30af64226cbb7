import type { CategoryInfo } from '../../models/CategoryInfo';

/** The Hybris catalogue has no such settings. */
export const loadCategoryInfo = (_category: string): Promise<CategoryInfo | undefined> =>
  Promise.resolve(undefined);
