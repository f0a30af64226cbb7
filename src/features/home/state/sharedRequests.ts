import { takeEvery } from 'redux-saga/effects';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { areaCodeInStore } from '@/features/address/models/areaCode';
import { areaStorage } from '@/features/address/services/areaStorage';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { UserActionTypes } from '@/features/session/state/UserActionTypes';
import { request } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { HomeRepository } from '../services/HomeRepository';
import { userGroupHash } from '../services/userGroups';
import { segmentRequest } from '../transform/audience';
import { HomeActions, HomeActionTypes } from './HomeActions';
import { fetchSegmentVoucher } from './segmentVoucher';

const { HOME } = HomeActionTypes;

const fetchCMSPage = request({
  name: 'Content page',
  isPublic: true,
  async call({ pageId }: { pageId: string }) {
    const pathParams = CommonService.getBasePathParams();
    return HomeRepository.getCmsPage({
      pathParams,
      data: {
        fields: 'OPTIMIZED',
        appId: ConfigHelper.getAppId(),
        pageId: `${pathParams.siteId}-${pageId}`,
        userGrouphash: await userGroupHash(),
      },
    });
  },
  success: HomeActions.getCMSPageSuccess,
  failure: HomeActions.getCMSPageFailure,
});

/** Without a page's id there is nothing to ask for. */
function* getCMSPage(action: ReturnType<typeof HomeActions.fetchCmsPage>): Generator {
  if (action.payload) yield* fetchCMSPage(action);
}

async function tellRegion({ payload }: ReturnType<typeof HomeActions.getRegionData>): Promise<void> {
  if (!payload) return;
  try {
    const { code, name } = (await areaStorage.read()).area;
    payload.callback1(areaCodeInStore(code), name, name);
  } catch (error) {
    Logger.warn('The saved area could not be read', error);
    payload.callback1('', '', '');
  }
}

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
  yield takeEvery(HOME.FETCH_CMS_PAGE, getCMSPage);
  yield takeEvery(HOME.REGION_DATA, tellRegion);
  yield takeEvery(HOME.HOTSPOT_PRODUCTS, findHotspotProducts);
  yield takeEvery(UserActionTypes.SEGMENT_AMPLIANCE_VOCHER.FETCH, fetchSegmentVoucher);
}
