import { put, select, takeEvery } from 'redux-saga/effects';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import { request } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { ProductDetailService } from '../services/ProductDetailService';
import { createProductWatcher, fetchStaticPart, type Steps } from './createProductWatcher';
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

function* fetchKeyBenefits({ payload }: ReturnType<typeof PageProductActions.loadKeyBenefits>): Steps<void> {
  const { json, error } = yield* fetchStaticPart(payload);
  const { product } = (yield select(PageProductSelector.getRequested)) as RequestedCodes;
  if (!json) Logger.warn('Loading the benefits failed', error);
  else if (product === payload.code)
    yield put(PageProductActions.keyBenefitsLoaded(ObjectMapper.deserialize(ProductDetail, json)));
}

export function* watchPageProduct(): Generator {
  yield* watchSlot();
  yield takeEvery(PageProductActions.loadLook, fetchLook);
  yield takeEvery(PageProductActions.loadKeyBenefits, fetchKeyBenefits);
}
