import { takeLatest } from 'redux-saga/effects';
import { SearchActions } from '@/features/search/state/SearchActions';
import { request } from '@/store/request';
import { ProductDetailRepository } from '../services/ProductDetailRepository.broadleaf';

const fetchMerchandise = request({
  name: 'Merchandised categories',
  isPublic: true,
  call: ProductDetailRepository.getMerchandisableCategories,
  success: SearchActions.getMerchandisableCategoriesSuccess,
  failure: SearchActions.getMerchandisableCategoriesFailure,
});

export function* merchandiseWatcher(): Generator {
  yield takeLatest(SearchActions.getMerchandisableCategories, fetchMerchandise);
}
