import { call, put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { CommonService } from '@/api/CommonService';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository';
import { isHybris } from '@/root';
import { messageOf, request } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import type { SearchResponse } from '../models/SearchResponse';
import { AlgoliaService } from '../services/AlgoliaService';
import { listingSearch } from './listingSearch';
import { SearchActions } from './SearchActions';
import { SearchSelector } from './SearchSelector';

const beginCount = latestOnly();

/** How many products the edited choices would leave, and which further ones. Each listing has its own count. */
function* countProducts({
  payload: stack,
}: ReturnType<typeof SearchActions.refineSearch>): Generator<unknown, void, never> {
  const isCurrent = beginCount(stack);
  let outcome: ReturnType<
    typeof SearchActions.refineSearchSuccess | typeof SearchActions.refineSearchFailure
  >;
  try {
    const state: RootState = yield select();
    const asked = listingSearch(state, stack, SearchSelector.getRefineActiveFilters(state, stack));
    const answer: SearchResponse = yield call(AlgoliaService.getSearchResults, { ...asked, pageSize: 1 });
    outcome = SearchActions.refineSearchSuccess(answer, stack);
  } catch (error) {
    Logger.warn('The count of a listing failed', messageOf(error));
    outcome = SearchActions.refineSearchFailure(messageOf(error), stack);
  }
  // A listing that has closed meanwhile has taken its search with it.
  const { search }: RootState = yield select();
  if (isCurrent() && search.byStack[stack]) yield put(outcome);
}

async function loadFacetMapping(categoryCode: string): Promise<unknown> {
  const asked = {
    pathParams: { ...CommonService.getBasePathParams(), categoryCode },
    params: { appId: ConfigHelper.getAppId(), fields: 'FULL' },
  };
  try {
    return await ProductDetailRepository.getFacetMapping(asked);
  } catch (error) {
    if (isHybris) throw error;
    const atCommerce = { ...asked, isFallback: true };
    return ProductDetailRepository.getFacetMapping(atCommerce);
  }
}

const fetchFacetMapping = request<{ categoryCode: string }>({
  name: 'Facet mapping',
  call: ({ categoryCode }) => loadFacetMapping(categoryCode),
  success: SearchActions.getFacetMappingSuccess,
  failure: SearchActions.getFacetMappingFailure,
});

export function* watchSearch(): Generator {
  yield takeEvery(SearchActions.refineSearch, countProducts);
  yield takeLatest(SearchActions.getFacetMapping, fetchFacetMapping);
}
