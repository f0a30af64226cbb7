import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { searchEngines } from '@/navigation/links/searchEngines';
import { navigateToUrl } from '@/navigation/openLink';
import { openProduct } from '@/navigation/openProduct';
import { StackNames } from '@/navigation/StackNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import {
  GAActions,
  GACustomDimensionKey,
  GAEvents,
  GALabel,
  IGA4EventCustomEvents,
  ListNamesForScreens,
} from '@/utils/AppConstants';
import type { SearchOrigin } from './hooks/SearchOrigin';
import { searchEnds } from './hooks/searchEnds';
import type { Trending } from './hooks/useTrending';

export interface TrendingPresses {
  word: (word: string) => void;
  category: (code: string) => void;
  brand: (name: string) => void;
  product: (product: SearchProduct) => void;
}

function report(eventLabel: string, widgetname_clicked = ''): void {
  AnalyticsServiceHelper.trackEvent({
    event: GAEvents.search,
    eventAction: GAActions.searchRecRails,
    eventLabel,
  });
  AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.SEARCH_RAIL_CLICKED, {
    widgetname_clicked,
  });
}

/** What the shopper searched for before stands with the rails. */
export const reportRecentSearch = (): void =>
  report(GALabel.recentSearchesClicked, I18nService.t('discovery:newRecentSeaches'));

/** The facet of brands is named differently by each search engine. */
const brandFacet = (): string =>
  searchEngines.isBloomreachSearch
    ? ConfigHelper.getBRManufacturerNameFilter()
    : ConfigHelper.getManufacturerName();

/** Where the rails of the search screen lead. */
export const trendingPresses = (
  navigation: AppNavigation,
  search: (text: string) => void,
  page?: Trending['page'],
  origin: SearchOrigin = {},
): TrendingPresses => ({
  word(word) {
    report(GALabel.trendingSearchesClicked, page?.trendingSearchWordsRailTitle);
    search(word);
  },
  category(code) {
    report(GALabel.trendingCategoriesClicked, page?.trendingCategories?.trendingCategoriesTitle);
    navigateToUrl(`/c/${code}`, navigation);
  },
  brand(name) {
    report(GALabel.trendingBrandsClicked, page?.trendingBrands?.trendingBrandsTitle);
    const searchCriteria = { facets: [{ key: brandFacet(), value: name }] };
    searchEnds.openResults(
      navigation,
      { searchCriteria, stackName: StackNames.home, pageTitle: name },
      origin,
    );
  },
  product({ id, productId, sku, name, imagePortrait, price, wasPrice, productOption }) {
    report(GALabel.popularProductsClicked, page?.trendingProducts?.productRailTitle);
    openProduct(
      {
        code: isHybris ? id : productId,
        sku,
        name,
        picture: imagePortrait,
        price,
        wasPrice,
        options: productOption,
      },
      {
        from: ListNamesForScreens.search,
        list: { listType: GACustomDimensionKey.searchListing, listId: '', listName: '', listQuery: '' },
      },
    );
  },
});
