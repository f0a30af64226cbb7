import type { MerchandisedCategory } from './merchandise';

/** Merchandisers of this back end arrange no categories. */
export const loadMerchandisedCategories = async (): Promise<
  Partial<Record<string, MerchandisedCategory>>
> => ({});
