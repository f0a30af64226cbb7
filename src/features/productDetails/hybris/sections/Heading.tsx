import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { createStyles } from '@/theme/createStyles';
import { PriceBlock } from '../../components/PriceBlock';
import { ProductProofLine } from '../../components/ProductProofLine';
import { ProductTitle } from '../../components/ProductTitle';
import { ProductRating } from '../../components/reviews/ProductRating';
import type { PageFacts } from '../pageFacts';

interface Props {
  name: string;
  brand: string;
  price: number;
  wasPrice?: number;
  rating?: number;
  reviewCount?: number;
  /** Missing until the product has loaded. */
  facts?: PageFacts;
}

/** Name, rating and price. */
export function Heading({ name, brand, price, wasPrice, rating = 0, reviewCount = 0, facts }: Props) {
  return (
    <View style={styles.heading}>
      <ProductTitle
        brand={ConfigHelper.isShowingBrandNameInTitleRevamp() ? brand : ''}
        name={name}
        rating={
          <ProductRating
            rating={rating}
            count={reviewCount}
            onProductRatingPress={() => facts?.goTo('reviews')}
            onBeTheFirstToReviewPress={
              facts?.page.experiments.beTheFirstOneToReview ? facts.writeReview : undefined
            }
          />
        }
      />
      <PriceBlock price={price} wasPrice={wasPrice} />
      {facts && <ProductProofLine code={facts.product.code} />}
    </View>
  );
}

const styles = createStyles(() => ({ heading: { gap: 4 } }));
