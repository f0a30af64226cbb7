import { call, put, select } from 'redux-saga/effects';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { findCarrier } from '@/features/experiments/state/decisions';
import { ABTestSlotNode } from '@/features/experiments/vocabulary';
import { ObjectMapper } from '@/models/ObjectMapper';
import { messageOf } from '@/store/request';
import { visit } from '@/store/visit';
import { SegmentationTypes } from '@/utils/AppConstants';
import { Logger } from '@/utils/Logger';
import { HybrisAuthenticationService } from '../../services/HybrisAuthenticationService';
import { UserRepository } from '../../services/UserRepository';
import { type Segmentation, UserActions } from '../UserActions';
import { UserSelector } from '../UserSelector';

type Steps = Generator<unknown, void, never>;

type DepartmentTest = ReturnType<typeof UserActions.performDepartmentABTest>;

/** A newer test takes the place of an older one, and answers its callers too. */
let waiting: DepartmentTest['payload']['meta']['resolve'][] = [];

export function* performDepartmentABTest({ payload }: DepartmentTest): Steps {
  const { pageId, meta } = payload;
  waiting.push(meta.resolve);
  let result: Segmentation | null = null;
  try {
    const answer: MonetateResponse = yield call(
      RecommendationsService.engine.performDepartmentABTest,
      pageId,
    );
    const state: object = yield select();
    const shopper = UserSelector.getSegmentationExperience(state);
    const tested = UserSelector.getSegmentationExperience(state, SegmentationTypes.DEPT_AB_TESTING);
    const carrier = findCarrier(ABTestSlotNode.DEPT_AB_TESTING, answer);
    const isControl = !carrier || carrier.isControl === true;
    const value = isControl ? '' : (shopper?.segmentation[pageId] ?? '');
    result = {
      ...tested,
      segmentation: { ...tested?.segmentation, [pageId]: value },
      cachedSegmentationDepts: [...(tested?.cachedSegmentationDepts ?? []), pageId],
    };
  } catch (error) {
    Logger.info('The department test was not decided', messageOf(error));
  }
  yield put(UserActions.performDepartmentABTestDone(result));
  const callers = waiting;
  waiting = [];
  for (const resolve of callers) resolve(result);
}

/** A badge that no shopper sees. */
const BUY_AGAIN = 'badge.invisible:BUYITAGAIN';

async function findBuyAgainProducts() {
  const accessToken = await HybrisAuthenticationService.getAccessToken();
  const { productDataList = [] } = await UserRepository.fetchBuyAgainProducts<{ productDataList?: string[] }>(
    {
      pathParams: await CommonService.getUserBasePathParams(),
      params: { appId: ConfigHelper.getAppId(), accessToken, fields: 'FULL' },
    },
  );
  if (productDataList.length === 0) return null;
  const { AlgoliaService } = await import('@/features/search/services/AlgoliaService');
  const { products } = await AlgoliaService.getSearchResults({
    page: 0,
    facetFilter: [BUY_AGAIN, productDataList.map((code) => `objectID:${code}`)],
  });
  return products.length > 0 ? products.map((product) => ObjectMapper.serialize(product)) : null;
}

export function* fetchBuyAgainProducts(): Steps {
  const isOver = yield* visit();
  let products: Awaited<ReturnType<typeof findBuyAgainProducts>> = null;
  try {
    products = yield call(findBuyAgainProducts);
  } catch (error) {
    Logger.info('The products to buy again are not known', messageOf(error));
  }
  if (!(yield* isOver())) yield put(UserActions.fetchBuyAgainProductsDone(products));
}
