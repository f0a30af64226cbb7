import { put, select, takeEvery } from 'redux-saga/effects';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { ProductDetailRepository } from '../services/ProductDetailRepository';
import { productRequest } from '../services/productRequests';
import { ProductActions, pageSlot } from './ProductActions';
import { ProductSelector } from './ProductSelector';
import { pageFollowUps } from './pageFollowUps';
import { askStaticPart, productFlow, type Steps } from './productFlow';
import type { Asked } from './slotReducer';

const page = productFlow(
  {
    actions: pageSlot,
    getAsked: ProductSelector.getAsked,
    getProduct: ProductSelector.getProductDataReselect,
    getSelectedVariant: ProductSelector.getSelectedVariantReselect,
  },
  pageFollowUps,
);

/** The pieces of a product's look. */
const fetchLook = request(ProductActions.getModularLookProductsForPDP, {
  isPublic: true,
  call: (code) =>
    ProductDetailRepository.getModularProducts(
      productRequest(code, { isBasicReq: false, options: 'PRODUCT_REFERENCES' }),
    ),
  // Answers about a product that the page has left are dropped.
  *after(look, code): Steps<void> {
    const { product } = (yield select(ProductSelector.getAsked)) as Asked;
    if (product === code) yield put(ProductActions.getModularLookProductsForPDPSuccess(look));
  },
});

/** The page shows the vote at once; the back end counts it in its own time. */
const sendVote = request(ProductActions.updateReviewUsefulness, {
  call: ({ id, isUseful }) =>
    ProductDetailRepository.updateProductReviewUsefulness({
      pathParams: CommonService.getBasePathParams(),
      data: { appId: ConfigHelper.getAppId(), reviewId: id, useful: String(isUseful) },
    }),
});

type KeyBenefits = ReturnType<typeof ProductActions.getGroupedKeyBenefits>;

function* fetchKeyBenefits({ payload }: KeyBenefits): Steps<void> {
  const { json, error } = yield* askStaticPart(payload);
  const { product } = (yield select(ProductSelector.getAsked)) as Asked;
  if (!json) Logger.warn('The benefits did not come', error);
  else if (product === payload.code)
    yield put(ProductActions.updateKeyBenifits2Success(ObjectMapper.deserialize(ProductDetail, json)));
}

export function* watchGetProductData(): Generator {
  yield takeEvery(pageSlot.load, page.loadProduct);
  if (isHybris) yield takeEvery(ProductActions.getGroupedKeyBenefits, fetchKeyBenefits);
  yield takeEvery(ProductActions.getModularLookProductsForPDP, fetchLook);
  yield takeEvery(pageSlot.loadVariant, page.loadVariant);
  yield takeEvery(pageSlot.loadStock, page.loadStock);
  yield takeEvery(ProductActions.updateReviewUsefulness, sendVote);
}
