import { any, flag, list, model, number, text, values } from '@/models/model';

/** A text in both languages. */
export type InLanguages = Partial<Record<string, string>>;

/** A facet that belongs to a category. */
class FacetSetting extends model('FacetSetting', {
  name: text(),
  title: any<InLanguages>(() => ({})),
  priority: number(),
  maxThreshold: number(),
  /** "y" or true where the options follow the exception order. */
  sort: any<unknown>(),
}) {}

/** A facet that merchandisers put into the listing's header. */
export class UpfrontFilter extends model('UpfrontFilter', {
  name: text(),
  title: any<InLanguages>(() => ({})),
  /** Place in the header; 9 hides the facet. */
  upfrontPriority: number(),
}) {}

/** Banners of a category's sellers, by language. */
export interface SellerInfo {
  sellers?: Partial<Record<string, { sellerName: string; banner: string }[]>>;
}

/** The category index's record of a category. */
export class AlgoliaCategoryResponse extends model('AlgoliaCategoryResponse', {
  name: any<InLanguages>(() => ({})),
  desc: any<InLanguages>(() => ({})),
  breadcrumbs: values<{ code?: string; name?: InLanguages }>(),
  imageFormat: text(),
  facets: list(() => FacetSetting),
  flexiblePlpWidth: flag(),
  is3X3: flag(),
  upfrontFilters: list(() => UpfrontFilter),
  algoliaAnalytics: any<Record<string, unknown> | undefined>(),
  sellerInfo: any<SellerInfo | undefined>(),
}) {}
