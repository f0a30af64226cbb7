import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OccCustomerRepository as repository } from '@/features/account/services/OccCustomerRepository';

const params = () => ({ appId: ConfigHelper.getAppId() });
const full = () => ({ ...params(), fields: 'FULL' });

/** The shopper's letters and reviews, which both roots keep at the same back end. */
export const customerCare = {
  fetchReviews: async () =>
    repository.getReviews({ pathParams: await CommonService.getUserBasePathParams(), params: full() }),
  deleteReviews: async (reviewId: string) =>
    repository.deleteReview({
      pathParams: await CommonService.getUserBasePathParams(),
      params: { ...full(), reviewId, returnListFlag: true },
    }),
  getFeedback: async () =>
    repository.getFeedback({ pathParams: CommonService.getBasePathParams(), params: params() }),
};
