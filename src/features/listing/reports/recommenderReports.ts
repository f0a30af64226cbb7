import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { isOrderOrCategory } from '@/features/search/services/facetRules';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import type { SearchProduct } from '@/models/SearchProduct';
import { SortOrder } from '@/models/SortOrder';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';

/** What a listing shows. */
export interface Subject {
  /** The category of the products; empty for a search. */
  category: string;
  query?: string;
  /** The filters in force. */
  active: readonly ActiveFacet[];
}

const GIFT_CARDS = 'giftcard';

/** Chosen filters, without order and category. */
export const getChosenFilters = (active: readonly ActiveFacet[]): ActiveFacet[] =>
  active.filter((facet) => !isOrderOrCategory(facet));

const isInUsualOrder = (active: readonly ActiveFacet[]): boolean =>
  active.every(({ key, value }) => key !== FilterKeys.Sort || value === SortOrder.Relevance);

/** True for plain categories, in the shop's own order: only there do recommendations fit above the products. */
export const showsRail = ({ category, query, active }: Subject): boolean =>
  ConfigHelper.isVueRecoEnabledInPLP() &&
  !query &&
  category !== '' &&
  category !== GIFT_CARDS &&
  isInUsualOrder(active) &&
  (getChosenFilters(active).length <= 1 || ConfigHelper.shouldShowVueWhenOtherFiltersApplied());

const reportsToVue = (): boolean => isHybris && ConfigHelper.isVueEnabled();

const hasVueRails = (): boolean => ExperimentSelector.isVueRecommendationEnabled(getState());

/** Reports a listing to the services that recommend products. Each also hears of the other's pages. */
export const recommenderReports = {
  seen({ category, query, active }: Subject): void {
    if (!reportsToVue()) return;
    if (query || !category || category === GIFT_CARDS) {
      const page = 'search';
      const event_name = 'pageView';
      const details = { category: '', sort_by: '', filter_applied: '' };
      AnalyticsServiceHelper.trackVueEvent({ page_type: page, page_name: page, event_name, ...details });
      return;
    }
    if (!isInUsualOrder(active)) return;
    RecommendationsService.trackMonetateABTest(PageTypeEvents.PLP_Category);
    report('page_view', hasVueRails() ? 'clp_vue' : 'clp_monetate', category);
    if (hasVueRails()) return;
    const filters = ConfigHelper.shouldApplyFiltersToCLPVue() ? getChosenFilters(active) : [];
    AnalyticsServiceHelper.trackVueEvent({
      page_type: 'cat',
      page_name: 'cat',
      event_name: 'categoryPageView',
      category,
      sort_by: SortOrder.Relevance,
      filter_applied: filters.map(({ key }) => key).join(','),
    });
  },
  /** A product of the listing itself, where the shopper might have taken a recommended one. */
  pressed(
    subject: Subject,
    { priceValue, currencyCode, colorVariantCode, id }: SearchProduct,
    index: number,
    correlationId: string,
  ): void {
    if (!reportsToVue() || !showsRail(subject)) return;
    const action = hasVueRails() ? 'clp_algolia_vue' : 'clp_algolia_monetate';
    RecommendationsService.trackMonetateABTest(PageTypeEvents.CLICK_EVENT_CLP_Algolia);
    report('recommended_product_clicked', action, String(index + 1));
    AnalyticsServiceHelper.trackVueEvent({
      page_type: 'cat',
      page_name: 'cat',
      event_name: 'recommendedProductView',
      position_of_reco: index + 1,
      product_price: String(priceValue),
      currency: currencyCode,
      dest_prodid: colorVariantCode || id,
      correlationId,
    });
  },
};
