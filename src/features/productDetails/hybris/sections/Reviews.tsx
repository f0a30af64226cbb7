import { useDispatch, useSelector } from 'react-redux';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { ProductActions } from '@/features/product/state/ProductActions';
import { ProductSelector } from '@/features/product/state/ProductSelector';
import { markVotedReviews } from '@/features/product/state/reviewVotes';
import { Logger } from '@/utils/Logger';
import { ProductReviewsSection } from '../../components/reviews/ProductReviewsSection';
import { ScrollTarget } from '../../components/ScrollTarget';
import type { PageFacts } from '../pageFacts';

/** Reviews by shoppers. */
export function Reviews({ product, scrollTargets, writeReview }: PageFacts) {
  const dispatch = useDispatch();
  const votes = useSelector(ProductSelector.getReviewVotes);
  const { averageRating: average, numberOfReviews, reviewSummary: counts } = product;
  const stars = [
    counts.oneStartRatingCount,
    counts.twoStartRatingCount,
    counts.threeStartRatingCount,
    counts.fourStartRatingCount,
    counts.fiveStartRatingCount,
  ];
  return (
    <ScrollTarget name="reviews" scrollTargets={scrollTargets}>
      <ProductReviewsSection
        facts={{ average, stars, ratings: counts.totalReview || numberOfReviews }}
        reviews={markVotedReviews(product.reviews, votes)}
        onVote={(id, isUseful) => {
          dispatch(ProductActions.reviewVoted({ id, isUseful }));
          ProductDetailService.updateProductReviewUsefulness(id, isUseful).catch((error) =>
            Logger.warn('Sending a vote failed', error),
          );
        }}
        onWriteAReviewPress={writeReview}
      />
    </ScrollTarget>
  );
}
