import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { OwnReview } from '../models/OwnReview';
import { OccCustomerRepository } from './OccCustomerRepository';

const params = () => ({ appId: ConfigHelper.getAppId(), fields: 'FULL' });

/** The shopper's reviews of products, which both roots keep at the same back end. */
export const ownReviews = {
  list: async (): Promise<OwnReview[]> =>
    OccCustomerRepository.getReviews({
      pathParams: await CommonService.getUserBasePathParams(),
      params: params(),
    }),
  /** Gives the reviews that are left. */
  remove: async (reviewId: string): Promise<OwnReview[]> =>
    OccCustomerRepository.deleteReview({
      pathParams: await CommonService.getUserBasePathParams(),
      params: { ...params(), reviewId, returnListFlag: true },
    }),
};
