import { ProductReviewsSection } from '../../components/reviews/ProductReviewsSection';
import { ScrollTarget } from '../../components/ScrollTarget';
import type { ReviewedProduct } from '../../screens/AddNewReviewScreen';
import { addedOf } from '../catalogueFacts';
import type { PageFacts } from '../pageFacts';

const NOBODY = { average: 0, ratings: 0, stars: [] };

export const isReviewed = ({ side: { reviewed } }: PageFacts): boolean => reviewed !== undefined;

/** Reviews of the product. The rating at the top scrolls to them. */
export function Reviews({ side: { reviewed }, navigation, choice, name, scrollTargets }: PageFacts) {
  const write = () =>
    navigation.push('addANewReview', {
      productToReview: {
        code: choice.productData.id,
        name,
        picture: addedOf(choice).picture,
      } satisfies ReviewedProduct,
    });
  return (
    <ScrollTarget name="reviews" scrollTargets={scrollTargets}>
      <ProductReviewsSection
        facts={reviewed?.facts ?? NOBODY}
        reviews={reviewed?.reviews ?? []}
        onWriteAReviewPress={write}
      />
    </ScrollTarget>
  );
}
