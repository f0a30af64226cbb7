import { Place } from '../../components/Place';
import { ProductReviewsSection } from '../../components/reviews/ProductReviewsSection';
import { useVotedReviews } from '../../hooks/useVotedReviews';
import type { PageFacts } from '../pageFacts';

/** Reviews by shoppers. */
export function Reviews({ product, places, writeReview }: PageFacts) {
  const voted = useVotedReviews(product.reviews);
  const { averageRating: average, numberOfReviews, reviewSummary: counts } = product;
  const stars = [
    counts.oneStartRatingCount,
    counts.twoStartRatingCount,
    counts.threeStartRatingCount,
    counts.fourStartRatingCount,
    counts.fiveStartRatingCount,
  ];
  return (
    <Place name="reviews" places={places}>
      <ProductReviewsSection
        facts={{ average, stars, ratings: counts.totalReview || numberOfReviews }}
        {...voted}
        onWriteAReviewPress={writeReview}
      />
    </Place>
  );
}
