import type { MerchandisedCategory } from './merchandise';

/** Merchandisers of this back end arrange no categories. */
export const merchandisedCategories = async (): Promise<
  Partial<Record<string, MerchandisedCategory>>
> => ({});
