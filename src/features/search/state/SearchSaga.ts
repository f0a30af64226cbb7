import { call, put, select, takeEvery } from 'redux-saga/effects';
import type { RootState } from '@/app/store/createStore';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import type { SearchResponse } from '../models/SearchResponse';
import { searchProducts } from '../services/searchProducts';
import { listingSearch } from './listingSearch';
import { SearchActions } from './SearchActions';
import { SearchSelector } from './SearchSelector';

const ignoreEarlier = lateResponseGuard();

/** Counts the products for the current filters, and loads their further options. Each listing has its own count. */
function* countProducts({
  payload: searchKey,
}: ReturnType<typeof SearchActions.countProducts>): Generator<unknown, void, never> {
  const isCurrent = ignoreEarlier(searchKey);
  const state: RootState = yield select();
  const active = SearchSelector.getActiveFilters(state, searchKey);
  let outcome: ReturnType<typeof SearchActions.storeFacets | typeof SearchActions.failCount>;
  try {
    const criteria = listingSearch(state, searchKey, active);
    const answer: SearchResponse = yield call(searchProducts, { ...criteria, pageSize: 1 });
    outcome = SearchActions.storeFacets(answer, searchKey);
  } catch (error) {
    Logger.warn('The count of a listing failed', messageOf(error));
    outcome = SearchActions.failCount({ message: messageOf(error), searchKey });
  }
  // Dropped if the listing has closed or its filters have changed meanwhile.
  const { search }: RootState = yield select();
  if (isCurrent() && search.byKey[searchKey]?.active === active) yield put(outcome);
}

export function* watchSearch(): Generator {
  yield takeEvery(SearchActions.countProducts, countProducts);
}
