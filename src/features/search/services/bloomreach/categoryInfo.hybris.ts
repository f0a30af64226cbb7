import type { CategoryInfo } from '../../models/CategoryInfo';

/** The catalogue of this root does not know. */
export const categoryInfo = (_category: string): Promise<CategoryInfo | undefined> =>
  Promise.resolve(undefined);
