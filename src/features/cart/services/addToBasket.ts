import type { UnknownAction } from '@reduxjs/toolkit';
import type { ApiClientError } from '@/api/ApiClientError';
import { PerformanceReportingHelper } from '@/features/analytics/performance/PerformanceReportingHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import { CartActions } from '../state/CartActions';
import type { AddProductsToCart, AddToCart } from '../state/CartRequests';
import { afterAdd } from '../state/cartFollowUps';
import { collapseRetailMediaAds } from '../state/collapseRetailMediaAds';
import { CartGateway } from './CartGateway';
import { getCartError } from './CartUtils';

const dispatch = (action: UnknownAction) => StoreProviderService.getStore().dispatch(action);

/** What follows an add reaches the store while it is still the same shopper's. */
async function added(add: Promise<void>, actionsAfter: () => UnknownAction[]): Promise<void> {
  const isOver = visitNow();
  try {
    await add;
  } catch (error) {
    Logger.warn('Nothing was added to the cart', messageOf(error));
    throw error;
  }
  if (!isOver()) actionsAfter().forEach(dispatch);
}

async function reportFailure(error: unknown): Promise<void> {
  const model = await PerformanceReportingHelper.getCartAPIErrorModel(error, 'addToCart');
  dispatch(AnalyticsActions.trackInternalAPIError(model));
}

/** Puts an article into the basket. A second press while the first is under way is the same press. */
export const addToBasket = singleFlight(
  (item: AddToCart): Promise<void> =>
    added(CartGateway.add(item), () => afterAdd(item)).catch((error) => {
      reportFailure(error);
      throw error;
    }),
  ({ code, quantity }) => `${code}/${quantity}`,
);

/** Puts several products into the basket, or none of them. */
export const addAllToBasket = singleFlight(
  (request: AddProductsToCart): Promise<void> =>
    added(CartGateway.addMany(request), () =>
      isHybris ? [collapseRetailMediaAds(), CartActions.getCart({ fields: 'FULL' })] : [],
    ),
  ({ productsData }) => JSON.stringify(productsData),
);

/** Why an add has failed, in the shopper's words. The limit of a product is named where it is known. */
export function addRefusal(error: unknown, threshold?: number): string {
  const { details } = error as Partial<ApiClientError>;
  return details ? getCartError(details, threshold) : I18nService.t('discovery:failedToAddToCart');
}
