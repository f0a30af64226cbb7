import { takeEvery } from 'redux-saga/effects';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { UserActionTypes } from '@/features/session/state/UserActionTypes';
import { Logger } from '@/utils/Logger';
import { segmentRequest } from '../transform/audience';
import { type HomeActions, HomeActionTypes } from './HomeActions';
import { fetchSegmentVoucher } from './segmentVoucher';

const { HOME } = HomeActionTypes;

async function findHotspotProducts({
  payload: { targetList, callback },
}: ReturnType<typeof HomeActions.getHotspotProducts>): Promise<void> {
  let products: unknown[] = [];
  try {
    ({ products } = await AlgoliaService.getModularResults({ facetFilters: targetList }));
  } catch (error) {
    Logger.warn('Products of a hotspot were not found', error);
  }
  callback(products.length > 0 ? [products] : []);
}

const { FETCH_USER_SEGMENTATION, FETCH_USER_SEGMENTATION_DONE } = UserActionTypes.USER;

function followSegmentation({ type }: { type: string }): void {
  segmentRequest.isRunning = type === FETCH_USER_SEGMENTATION;
}

/** What the home screens of both roots ask for. */
export function* watchSharedRequests(): Generator {
  yield takeEvery([FETCH_USER_SEGMENTATION, FETCH_USER_SEGMENTATION_DONE], followSegmentation);
  yield takeEvery(HOME.HOTSPOT_PRODUCTS, findHotspotProducts);
  yield takeEvery(UserActionTypes.SEGMENT_AMPLIANCE_VOCHER.FETCH, fetchSegmentVoucher);
}
