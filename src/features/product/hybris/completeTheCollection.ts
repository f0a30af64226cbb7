/*
 * Looks up the products that a product refers to and stores them as its look. The references
 * become search filters, the search result is mapped piece by piece, and the look goes to the
 * store, followed by the actions that `productToCome` derives from it. Any error on the way ends
 * in the failure action instead of leaving the saga.
 */
import { call, put, select } from 'redux-saga/effects';
import { HybrisUtils } from '@/api/HybrisUtils';
import type { Experiments } from '@/features/experiments/state/decisions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import type { ModularAlgoliaResponse } from '@/features/search/models/SearchResponse';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { CTLConstants } from '@/utils/AppConstants';
import { Logger } from '@/utils/Logger';
import type { ModularProducts } from '../models/ModularProducts';
import { ProductActions } from '../state/ProductActions';
import { productToCome } from '../toCome';
import { lookPiece } from './lookPiece';

/** Finds what completes the look. The product stands without it. */
export function* completeTheCollection(
  { productReferences }: ModularProducts,
  baseProduct: string,
): Generator {
  // References without a colour code are dropped, because `flatMap` removes the empty arrays.
  const facetFilters = productReferences.flatMap(({ target }) =>
    target.colorVariantCode ? [CTLConstants.objectId + target.colorVariantCode] : [],
  );
  try {
    // Thrown inside the `try`, so a product without usable references takes the same path as a
    // failed search, and no search without filters is sent.
    if (facetFilters.length === 0) throw new Error(HybrisUtils.apiErrorMessage());
    const found = (yield call(AlgoliaService.getModularResults, { facetFilters })) as ModularAlgoliaResponse;
    const experiments = (yield select(
      RecommendationSelector.getABTestExperienceForPDP,
    )) as Experiments | null;
    // Shoppers in this variant get neither the success nor the failure action.
    if (experiments?.ModularPDP?.isVariant) return;
    const look = { products: found.products.map(lookPiece), baseProduct };
    yield put(ProductActions.getCompleteTheCollectionListSuccess(look));
    for (const action of productToCome.setReferenceProductDetail(look)) yield put(action);
  } catch (error) {
    Logger.info('Nothing completes the look', error);
    yield put(ProductActions.getCompleteTheCollectionListFailure(HybrisUtils.apiErrorMessage()));
  }
}
