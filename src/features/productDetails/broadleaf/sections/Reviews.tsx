import { ProductReviewsSection } from '../../components/reviews/ProductReviewsSection';
import { ScrollTarget } from '../../components/ScrollTarget';
import type { ReviewedProduct } from '../../screens/AddNewReviewScreen';
import { addedProductOf } from '../choiceFacts';
import type { PageFacts } from '../pageFacts';

const UNKNOWN = { average: 0, stars: [] };

export const isReviewed = ({ side: { productReviews } }: PageFacts): boolean => productReviews !== undefined;

/** Reviews of the product. The rating at the top scrolls to them. */
export function Reviews({
  side: { productReviews },
  navigation,
  product,
  choice,
  name,
  scrollTargets,
}: PageFacts) {
  const write = () =>
    navigation.push('addANewReview', {
      productToReview: {
        code: product.id,
        name,
        picture: addedProductOf(choice).picture,
      } satisfies ReviewedProduct,
    });
  return (
    <ScrollTarget name="reviews" scrollTargets={scrollTargets}>
      <ProductReviewsSection
        facts={productReviews?.facts ?? UNKNOWN}
        reviews={productReviews?.reviews ?? []}
        onWriteAReviewPress={write}
      />
    </ScrollTarget>
  );
}
