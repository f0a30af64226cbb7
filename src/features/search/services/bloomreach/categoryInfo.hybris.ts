import type { CategoryInfo } from '../../models/CategoryInfo';

/** The Hybris catalogue has no such settings. */
export const categoryInfo = (_category: string): Promise<CategoryInfo | undefined> =>
  Promise.resolve(undefined);
