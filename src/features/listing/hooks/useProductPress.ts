import { useCallback } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { shapeOf } from '@/components/product/tileSize';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { ProductActions } from '@/features/product/state/ProductActions';
import { ProductSelector } from '@/features/product/state/ProductSelector';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { CommonActions } from '@/store/CommonActions';
import { GAActions, GAEvents } from '@/utils/AppConstants';
import { ForwardStackUtil } from '@/utils/ForwardStackUtil';
import { StringUtils } from '@/utils/StringUtils';
import type { ListFacts } from '../listingTracker';
import { listingToCome } from '../toCome';

const DEPARTMENT = 'department';

/** Of the flash sale that a listing belongs to. */
interface FlashSale {
  actionName?: string;
  flashSaleTitle?: string;
  isFlashSaleMonetateEnabled?: boolean;
}

export interface ProductPress extends FlashSale {
  navigation: AppNavigation;
  fromNavigationPath?: string;
  pageInfoGa4?: ListFacts;
  isFromPLP?: boolean;
  /** Told of each press, before anything opens. */
  productClick?: (product: SearchProduct, index: number) => void;
  /** A promotion's own list: a press only tells its host. */
  cspProductPress?: (productId: string, listName: string) => void;
}

/** What the tile knows of itself. */
export interface PressedTile {
  isProgressBarShown?: boolean;
  isFfsProduct?: boolean;
}

/** The sale is reported under the department that its banner stood in, or under the home page. */
function saleEvent(actionName = ''): string {
  const at = actionName.toLowerCase().indexOf(DEPARTMENT);
  if (at < 0) return GAEvents.homePage;
  const rest = (actionName.slice(0, at) + actionName.slice(at + DEPARTMENT.length)).replace(/^[\s_-]+/, '');
  return rest ? `${GAEvents.department} - ${StringUtils.capitalizeFirstLetter(rest)}` : GAEvents.department;
}

function flashSaleRecord(sale: FlashSale, isProgressBarShown: boolean) {
  const record = {
    isProgressBarClicked: false,
    eventLabel: sale.flashSaleTitle,
    eventCategory: null,
    eventAction: null,
  };
  if (!isProgressBarShown || !sale.isFlashSaleMonetateEnabled) return record;
  const event = saleEvent(sale.actionName);
  AnalyticsServiceHelper.trackEvent({
    event,
    eventAction: GAActions.flashSaleProgressBarClicked,
    eventLabel: sale.flashSaleTitle,
  });
  return { ...record, isProgressBarClicked: true, eventCategory: event };
}

/** Opens the page of a pressed product. */
export function useProductPress(settings: ProductPress) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const latest = useLatest(settings);

  return useCallback(
    async (
      product: SearchProduct,
      index: number,
      { isProgressBarShown = false, isFfsProduct }: PressedTile = {},
    ) => {
      const { navigation, fromNavigationPath = '', pageInfoGa4, isFromPLP = true, ...host } = latest.current;
      dispatch(CommonActions.resetProductState());
      host.productClick?.(product, index);
      const hasRatings = (product.reviewAvgRating?.avgProductRating ?? 0) > 0;
      if (hasRatings) {
        dispatch(RecommendationActions.sendABTestEvent({ eventName: PageTypeEvents.PLP_PDP_View_Ratings }));
      }
      const flashSaleProductData = flashSaleRecord(host, isProgressBarShown);
      const { clickUrl } = product.fccTrackingInfo;
      if (product.isSponsoredProduct && typeof clickUrl === 'string')
        listingToCome.reportSponsoredClick(clickUrl);
      if (host.cspProductPress) {
        host.cspProductPress(product.id, I18nService.t('common:cspProductsList'));
        return;
      }

      const entry = isHybris ? product.id : { skuId: product.sku };
      dispatch(ProductActions.addStack(entry));
      // Without this record the page's way back would lead to another product.
      const stacks = ProductSelector.getForwardStack(store.getState());
      await ForwardStackUtil.updateLocalLastProductStack(stacks, entry);
      const shape = shapeOf(product.imageFormat);
      const route = product.isGiftCardProduct ? RouteNames.giftCardDetails : RouteNames.productDetails;
      navigation.push(routeInStack(route, navigation), {
        name: product.name,
        preFetchImage: product[shape.picture] || product.imagePortrait || product.imageSquare,
        isPLPSquareImage: shape.ratio === 1,
        listed: {
          brand: product.manufacturer,
          price: product.price,
          wasPrice: product.wasPrice,
          rating: product.reviewAvgRating?.avgProductRating,
          reviewCount: product.reviewAvgRating?.numberOfReview,
        },
        ...(isHybris
          ? { code: product.id }
          : { skuId: product.sku, productId: product.productId, productOptions: product.productOption }),
        stackName: fromNavigationPath,
        fromScreen: fromNavigationPath,
        hasRatings,
        flashSaleProductData,
        shouldCustomizeStack: ConfigHelper.shouldCustomizeStack(),
        pageInfoGa4,
        isFromPLP,
        isFssProduct: isFfsProduct,
      });
    },
    [dispatch, store, latest],
  );
}
