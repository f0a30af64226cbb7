import { put, select, takeEvery } from 'redux-saga/effects';
import { request } from '@/store/request';
import { ProductDetailService } from '../services/ProductDetailService';
import { createProductWatcher, type Steps } from './createProductWatcher';
import { PageProductActions } from './PageProductActions';
import { PageProductSelector } from './PageProductSelector';
import { pageLoadHandlers } from './pageLoadHandlers';
import type { RequestedCodes } from './slotReducer';

const watchSlot = createProductWatcher(
  { actions: PageProductActions, ...PageProductSelector },
  pageLoadHandlers,
);

const fetchLook = request(PageProductActions.loadLook, {
  isPublic: true,
  call: ProductDetailService.getModularProducts,
  // Answers about a product that the page has left are dropped.
  *after(look, code): Steps<void> {
    const { product } = (yield select(PageProductSelector.getRequested)) as RequestedCodes;
    if (product === code) yield put(PageProductActions.lookLoaded(look));
  },
});

export function* watchPageProduct(): Generator {
  yield* watchSlot();
  yield takeEvery(PageProductActions.loadLook, fetchLook);
}
