import { takeEvery } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import { request } from '@/store/request';
import { ProductDetailService } from '../services/ProductDetailService';
import { ProductActions } from './ProductActions';

/** The page shows the vote at once; the back end counts it later. */
const sendVote = request(ProductActions.updateReviewUsefulness, {
  call: ({ id, isUseful }) =>
    ProductDetailService.updateProductReviewUsefulness({
      appId: ConfigHelper.getAppId(),
      reviewId: id,
      useful: String(isUseful),
    }),
});

export function* watchReviewVotes(): Generator {
  yield takeEvery(ProductActions.updateReviewUsefulness, sendVote);
}
