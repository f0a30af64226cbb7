import { call, put } from 'redux-saga/effects';
import { LocaleService } from '@/i18n/LocaleService';
import type { ProductDetail } from '@/models/ProductDetail';
import { getSameDayDeliveryMessage, ProductActions } from './ProductActions';
import type { ProductPayload } from './slotActions';

/** Once the page shows: whether the product comes today, and how many are left this minute. */
export function* afterwards(product: ProductDetail, { code }: ProductPayload): Generator {
  const { country } = (yield call(LocaleService.getLocaleHelper)) as { country: string };
  if (country === 'ae') yield put(getSameDayDeliveryMessage(code));
  if (product.atpEnable) yield put(ProductActions.getStockData('product'));
}
