import { call, put } from 'redux-saga/effects';
import { writeModel } from '@/models/model';
import { messageOf } from '@/store/request';
import { rememberShopper } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { SessionService } from '../services/SessionService';
import { UserRepository } from '../services/UserRepository';
import { UserActions } from './UserActions';

type Steps = Generator<unknown, void, never>;

/** A badge that no shopper sees. */
const BUY_AGAIN = 'badge.invisible:BUYITAGAIN';

async function findBuyAgainProducts() {
  const accessToken = await SessionService.getAccessToken();
  const params = { accessToken, fields: 'FULL' };
  const answer = await UserRepository.fetchBuyAgainProducts<{ productDataList?: string[] }>({ params });
  const codeFilters = (answer.productDataList ?? []).map((code) => `objectID:${code}`);
  if (codeFilters.length === 0) return null;
  const { AlgoliaService } = await import('@/features/search/services/AlgoliaService');
  const { products } = await AlgoliaService.getSearchResults({ facetFilter: [BUY_AGAIN, codeFilters] });
  return products.length > 0 ? products.map((product) => writeModel(product)) : null;
}

export function* fetchBuyAgainProducts(): Steps {
  const hasShopperChanged = yield* rememberShopper();
  let products: Awaited<ReturnType<typeof findBuyAgainProducts>> = null;
  try {
    products = yield call(findBuyAgainProducts);
  } catch (error) {
    Logger.info('The products to buy again are not known', messageOf(error));
  }
  if (!(yield* hasShopperChanged())) yield put(UserActions.fetchBuyAgainProductsDone(products));
}
