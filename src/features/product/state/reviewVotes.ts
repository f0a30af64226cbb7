import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail, type ProductReview } from '@/models/ProductDetail';
import type { ReviewVotes } from './productDetailReducer';

/** Shows a shopper the votes of this run: the back end counts them later. */
export function withVotes(product: ProductDetail, { useful, notUseful }: ReviewVotes): ProductDetail {
  const isVoted = ({ id }: ProductReview) => useful.includes(id) || notUseful.includes(id);
  if (!product.reviews.some(isVoted)) return product;
  const voted = ObjectMapper.deserialize(ProductDetail, ObjectMapper.serialize(product));
  voted.reviews = product.reviews.map((review) =>
    isVoted(review)
      ? {
          ...review,
          didRespond: true,
          didFindUseful: useful.includes(review.id),
          didNotFindUseful: notUseful.includes(review.id),
        }
      : review,
  );
  return voted;
}
