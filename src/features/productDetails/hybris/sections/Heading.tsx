import { View } from 'react-native';
import { InstalmentOffers } from '@/features/orders/components/InstalmentOffers';
import { createStyles } from '@/theme/createStyles';
import { EarningsStrip } from '../../components/earnings/EarningsStrip';
import { PriceBlock } from '../../components/PriceBlock';
import { ProductProofLine } from '../../components/ProductProofLine';
import { ProductTitle } from '../../components/ProductTitle';
import { WalletPrice } from '../../components/price/WalletPrice';
import { ProductRating } from '../../components/reviews/ProductRating';
import type { PageFacts } from '../pageFacts';

interface Props {
  name: string;
  brand: string;
  price: number;
  wasPrice?: number;
  rating?: number;
  reviewCount?: number;
  /** Once the product is there. */
  facts?: PageFacts;
}

/** What it is, what it costs, and the other ways to see that price. */
export function Heading({ name, brand, price, wasPrice, rating = 0, reviewCount = 0, facts }: Props) {
  return (
    <View style={styles.heading}>
      <ProductTitle
        brand={brand}
        name={name}
        rating={
          <ProductRating
            rating={rating}
            count={reviewCount}
            isInviting={facts?.page.experiments.beTheFirstOneToReview}
            onProductRatingPress={() => facts?.goTo('reviews')}
            onBeTheFirstToReviewPress={facts?.writeReview}
          />
        }
      />
      <PriceBlock price={price} wasPrice={wasPrice} />
      {facts && <PriceFacts {...facts} price={price} />}
    </View>
  );
}

function PriceFacts({ page, product, variant, article, canBeBought, price }: PageFacts & { price: number }) {
  const { tamaraEMIData: tamara, tabbyEmiData: tabby } = variant;
  return (
    <>
      {canBeBought && (
        <>
          <EarningsStrip article={article} />
          <WalletPrice price={price} />
          <InstalmentOffers offers={{ tamara, tabby }} amount={price} />
        </>
      )}
      <ProductProofLine product={page.askedOf(product)} />
    </>
  );
}

const styles = createStyles(() => ({ heading: { gap: 8 } }));
