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
import { ProductActions, ProductActionTypes, pageSlot } from './ProductActions';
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
const fetchLook = request({
  name: 'Look',
  isPublic: true,
  call: (code: string) =>
    ProductDetailRepository.getModularProducts(
      productRequest(code, { isBasicReq: false, options: 'PRODUCT_REFERENCES' }),
    ),
  // What came for a product that the page has left is of no use to the next one.
  *after(look, code): Steps<void> {
    const { product } = (yield select(ProductSelector.getAsked)) as Asked;
    if (product === code) yield put(ProductActions.getModularLookProductsForPDPSuccess(look));
  },
  failure: ProductActions.getModularLookProductsForPDPFailure,
});

/** The page shows the vote at once; the back end counts it in its own time. */
const sendVote = request({
  name: 'Review vote',
  call: ({ id, isUseful }: { id: string; isUseful: boolean }) =>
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

type Basic = ReturnType<typeof ProductActions.getBasicProduct>;

/** Tells whether there is a product of that code, scanned or typed. */
const fetchBasic = request({
  name: 'Basic product',
  isPublic: true,
  call: ({ code }: Omit<Basic['payload'], 'onCallback'>) =>
    ProductDetailRepository.getStaticProduct(productRequest(code, { isBasicReq: true, options: 'BASIC' })),
});

function* findBasic({ payload: { code, onCallback } }: Basic): Steps<void> {
  const callback = ({ status }: { status: boolean }) => onCallback?.(status, code);
  yield* fetchBasic({ type: '', payload: { code, callback } as { code: string } });
}

const { PRODUCT, MODULAR, SIZE_GUIDE, SVI, PRODUCT_REVIEW } = ProductActionTypes;

export function* watchGetProductData(): Generator {
  yield takeEvery(PRODUCT.FETCH, page.loadProduct);
  if (isHybris) yield takeEvery(PRODUCT.UPDATE_GROUPED_KEYBENIFITS, fetchKeyBenefits);
  yield takeEvery(MODULAR.FETCH, fetchLook);
  yield takeEvery(PRODUCT.FETCH_VARIANT_DETAILS, page.loadVariant);
  yield takeEvery(SIZE_GUIDE.FETCH_SIZE_GUIDE, page.loadSizeGuide);
  yield takeEvery(SVI.FETCH, page.loadStock);
  yield takeEvery(PRODUCT_REVIEW.UPDATE_USEFULNESS, sendVote);
  if (isHybris) yield takeEvery(PRODUCT.FETCH_BASIC, findBasic);
}
