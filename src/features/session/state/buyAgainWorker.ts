import { writeModel } from '@/models/model';
import { request } from '@/store/request';
import { SessionService } from '../services/SessionService';
import { UserRepository } from '../services/UserRepository';
import { UserActions } from './UserActions';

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

export const fetchBuyAgainProducts = request(UserActions.fetchBuyAgainProducts, {
  call: findBuyAgainProducts,
  success: UserActions.fetchBuyAgainProductsDone,
  failure: () => UserActions.fetchBuyAgainProductsDone(null),
});
