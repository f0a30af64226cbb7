import { UserActions } from '@/features/session/state/UserActions';
import { answerTo, successOf } from '@/store/answerTo';
import type { ReviewService as Service } from './ReviewServiceTypes';

export const ReviewService: Service = {
  async before(orderId) {
    const { found } = await successOf((callBack) => UserActions.fetchProductReviews({ orderId, callBack }));
    const { content = [] } = found as { content?: { productId: string; rating: number }[] };
    return content.map(({ productId, rating }) => ({ code: productId, rating }));
  },
  // All reviews are saved together, or none.
  async save(orderId, judgements) {
    const reviews = judgements.map(({ code, ...review }) => ({ productId: code, ...review }));
    const { status } = await answerTo((callBack) =>
      UserActions.postProductReviews({ orderId, reviews, callBack }),
    );
    return status ? [] : judgements.map(({ code }) => code);
  },
};
