import type { CategoryInfo } from './BloomreachAnswer';

/** The Hybris catalogue has no such settings. */
export const loadCategoryInfo = (_category: string): Promise<CategoryInfo | undefined> =>
  Promise.resolve(undefined);
