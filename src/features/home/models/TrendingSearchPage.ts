import { list, model, one, text, values } from '@/models/model';

export class CategoryCodes extends model('CategoryCodes', {
  catCode: text(),
  catName: text(),
  catImage: text(),
}) {}

export class TrendingCategories extends model('TrendingCategories', {
  trendingCategoriesTitle: text(),
  categoryCodes: list(() => CategoryCodes),
}) {}

export class TrendingBrands extends model('TrendingBrands', {
  trendingBrandsTitle: text(),
  brandCodes: values<{ brandName: string }>(),
}) {}

export class TrendingProducts extends model('TrendingProducts', {
  mobileLayoutname: text(),
  productRailTitle: text(),
  productCodes: values(),
}) {}

/** What the search screen offers before anything is typed. */
export class TrendingSearchPage extends model('TrendingSearchPage', {
  trendingSearchWordsRailTitle: text(),
  /** Joined by commas. */
  trendingSearchWords: text(),
  trendingCategories: one(() => TrendingCategories),
  trendingBrands: one(() => TrendingBrands),
  trendingProducts: one(() => TrendingProducts),
}) {}
