import type { UnknownAction } from '@reduxjs/toolkit';
import { call } from 'redux-saga/effects';
import type { ApiClientError } from '@/api/ApiClientError';
import { PerformanceReportingHelper } from '@/features/analytics/performance/PerformanceReportingHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import { CartGateway } from '../services/CartGateway';
import { CartActions } from './CartActions';
import type { AddProductsToCart, AddToCart } from './CartRequests';
import { afterAdd } from './cartFollowUps';
import { collapseRetailMediaAds } from './collapseRetailMediaAds';

interface Outcome {
  error?: unknown;
}

const dispatch = (action: UnknownAction) => StoreProviderService.getStore().dispatch(action);

/** Adds, and tells the store what came of it while it is still the same shopper's. */
async function attempt(add: () => Promise<void>, actionsAfter: () => UnknownAction[]): Promise<Outcome> {
  const isOver = visitNow();
  try {
    await add();
  } catch (error) {
    Logger.warn('Nothing was added to the cart', messageOf(error));
    if (!isOver()) dispatch(CartActions.createCartFailure(messageOf(error)));
    return { error };
  }
  if (!isOver()) actionsAfter().forEach(dispatch);
  return {};
}

async function reportFailedAdd(error: unknown): Promise<void> {
  const model = await PerformanceReportingHelper.getCartAPIErrorModel(error, 'addToCart');
  dispatch(AnalyticsActions.trackInternalAPIError(model));
}

const addOnce = singleFlight(
  async (added: AddToCart): Promise<Outcome> => {
    const outcome = await attempt(
      () => CartGateway.add(added),
      () => [CartActions.addToCartSuccess(), ...afterAdd(added)],
    );
    if (outcome.error) reportFailedAdd(outcome.error);
    return outcome;
  },
  ({ code, quantity }) => `${code}/${quantity}`,
);

const addManyOnce = singleFlight(
  (added: AddProductsToCart): Promise<Outcome> => {
    const { cartId, guid, triggerCartCall = true } = added;
    return attempt(
      () => CartGateway.addMany(added),
      () => [
        CartActions.addProductsToCartSuccess(),
        ...(isHybris ? [collapseRetailMediaAds()] : []),
        ...(isHybris && triggerCartCall ? [CartActions.getCart({ cartId, guid, fields: 'BASIC' })] : []),
      ],
    );
  },
  ({ productsData }) => JSON.stringify(productsData),
);

/** A second press while the first is under way is the same press. Each caller hears once how it went. */
const workerOf = <Payload>(
  add: (payload: Payload) => Promise<Outcome>,
  tell: (payload: Payload, outcome: Outcome) => void,
) =>
  function* worker({ payload }: { payload: Payload }): Generator<unknown, void, Outcome> {
    const outcome = yield call(add, payload);
    try {
      tell(payload, outcome);
    } catch (error) {
      Logger.error('The caller of an add failed', messageOf(error));
    }
  };

const detailsOf = (error: unknown): unknown => (error as Partial<ApiClientError>).details;

export const addToCart = workerOf(addOnce, ({ callback }, { error }) =>
  error ? callback?.({ success: false }, detailsOf(error)) : callback?.({ success: true }),
);

export const addProducts = workerOf(addManyOnce, ({ callback }, { error }) =>
  error ? callback?.(error) : callback?.(),
);
