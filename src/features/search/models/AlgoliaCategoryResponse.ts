import { any, flag, model, text, values } from '@/models/model';

/** A text in both languages. */
export type InLanguages = Partial<Record<string, string>>;

/** A facet that belongs to a category. */
export interface FacetSetting {
  name?: string;
  title?: InLanguages;
  priority?: number;
  collapsed?: boolean;
  maxThreshold?: number;
  /** "y" or "true" where the options follow the exception order. */
  sort?: string;
}

/** A facet that merchandisers put into the listing's header. */
export interface UpfrontFilter {
  name: string;
  /** Place in the header; 9 hides the facet. */
  upfrontPriority: number;
}

/** Banners of a category's sellers, by language. */
export interface SellerInfo {
  sellers?: Partial<Record<string, { sellerName: string; banner: string }[]>>;
}

/** The category index's record of a category. */
export class AlgoliaCategoryResponse extends model('AlgoliaCategoryResponse', {
  name: any<InLanguages>(() => ({})),
  breadcrumbs: values<{ code?: string; name?: InLanguages }>(),
  imageFormat: text(),
  facets: values<FacetSetting>(),
  flexiblePlpWidth: flag(),
  is3X3: flag(),
  upfrontFilters: values<UpfrontFilter>(),
  algoliaAnalytics: any<Record<string, unknown> | undefined>(),
  sellerInfo: any<SellerInfo | undefined>(),
}) {}
