import { Place } from '../../components/Place';
import { ProductReviewsSection } from '../../components/reviews/ProductReviewsSection';
import type { ReviewedProduct } from '../../screens/AddNewReviewScreen';
import { addedOf } from '../catalogueFacts';
import type { PageFacts } from '../pageFacts';

const NOBODY = { average: 0, ratings: 0, stars: [] };

export const isReviewed = ({ side: { reviewed } }: PageFacts): boolean => reviewed !== undefined;

/** Reviews of the product. The rating at the top scrolls to them. */
export function Reviews({ side: { reviewed }, navigation, choice, name, places }: PageFacts) {
  const write = () =>
    navigation.push('addANewReview', {
      productToReview: {
        code: choice.productData.id,
        name,
        picture: addedOf(choice).picture,
      } satisfies ReviewedProduct,
    });
  return (
    <Place name="reviews" places={places}>
      <ProductReviewsSection
        facts={reviewed?.facts ?? NOBODY}
        reviews={reviewed?.reviews ?? []}
        onWriteAReviewPress={write}
      />
    </Place>
  );
}
