import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { listOfRail } from '@/features/recommendations/components/listOfRail';
import { reportPress } from '@/features/recommendations/components/reportPress';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { getBRFacetKey } from '@/navigation/links/bloomreachFacets';
import { searchEngines } from '@/navigation/links/searchEngines';
import { openPageLink } from '@/navigation/openLink';
import { openProduct } from '@/navigation/openProduct';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import type { SearchOrigin } from './hooks/SearchOrigin';
import { searchTargets } from './hooks/searchTargets';
import type { Trending } from './hooks/useTrending';

/** The roots report the press under different names. */
const RAIL_CLICKED = isHybris ? 'search_rail_clicked' : 'search_rails_clicked';

/** `term` is the pressed text of the rail. */
function reportRailPress(eventLabel: string, rail = '', term = ''): void {
  report('Search', 'search_recommendation_rails', eventLabel);
  AnalyticsServiceHelper.trackGa4CustomEvent(
    RAIL_CLICKED,
    ConfigHelper.isTrackingV2()
      ? { widgetname_clicked: rail.toLowerCase(), search_term: term.toLowerCase() }
      : { widgetname_clicked: rail },
  );
}

/** Earlier searches are reported together with the rails. */
export const reportRecentSearch = (text: string): void =>
  reportRailPress('recent_searches_clicked', I18nService.t('discovery:newRecentSeaches'), text);

/** The facet of brands is named differently by each search engine. */
const brandFacet = (): string =>
  searchEngines.isBloomreachSearch
    ? getBRFacetKey(ConfigHelper.getBRManufacturerNameFilter())
    : ConfigHelper.getManufacturerName();

/** Opens the targets of the search screen's rails. */
export const trendingPresses = (
  navigation: AppNavigation,
  search: (text: string) => void,
  page?: Trending['page'],
  origin: SearchOrigin = {},
) => ({
  word(word: string): void {
    reportRailPress('trending_searches_clicked', I18nService.t('discovery:trendingSearch'), word);
    search(word);
  },
  category(code: string): void {
    const { trendingCategoriesTitle, categoryCodes } = page?.trendingCategories ?? {};
    const name = categoryCodes?.find(({ catCode }) => catCode === code)?.catName;
    reportRailPress('trending_categories_clicked', trendingCategoriesTitle, name);
    openPageLink(`/c/${code}`, navigation);
  },
  brand(name: string): void {
    reportRailPress('trending_brands_clicked', page?.trendingBrands?.trendingBrandsTitle, name);
    const searchCriteria = { facets: [{ key: brandFacet(), value: name }] };
    searchTargets.openResults(navigation, { searchCriteria, pageTitle: name }, origin);
  },
  product(product: SearchProduct, index: number): void {
    const { productId, sku, productOption: options } = product;
    const title = page?.trendingProducts?.productRailTitle ?? '';
    const list = listOfRail('pdp', title, {
      listType: 'search_listing',
      listId: '',
      listName: title,
      listQuery: '',
    });
    reportRailPress('popular_products_clicked', title, product.name);
    reportPress(product, index, { title, page: isHybris ? 'pdp' : 'search', list });
    openProduct(
      { ...tileFacts(product), ...(!isHybris && { code: productId }), sku, options },
      { from: 'Search', list },
    );
  },
});

export type TrendingPresses = ReturnType<typeof trendingPresses>;
