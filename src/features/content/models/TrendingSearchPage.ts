import { list, model, one, text, texts, values } from '@/models/model';

class CategoryCodes extends model('CategoryCodes', {
  catCode: text(),
  catName: text(),
  catImage: text(),
}) {}

class TrendingCategories extends model('TrendingCategories', {
  trendingCategoriesTitle: text(),
  categoryCodes: list(() => CategoryCodes),
}) {}

class TrendingBrands extends model('TrendingBrands', {
  trendingBrandsTitle: text(),
  brandCodes: values<{ brandName: string }>(),
}) {}

class TrendingProducts extends model('TrendingProducts', {
  productRailTitle: text(),
  productCodes: texts(),
}) {}

/** Suggestions on the search screen before anything is typed. */
export class TrendingSearchPage extends model('TrendingSearchPage', {
  trendingSearchWordsRailTitle: text(),
  /** Joined by commas. */
  trendingSearchWords: text(),
  trendingCategories: one(() => TrendingCategories),
  trendingBrands: one(() => TrendingBrands),
  trendingProducts: one(() => TrendingProducts),
}) {}
