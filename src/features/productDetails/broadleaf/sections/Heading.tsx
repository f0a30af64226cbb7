import { PriceBlock } from '../../components/PriceBlock';
import { ProductProofLine } from '../../components/ProductProofLine';
import { ProductTitle } from '../../components/ProductTitle';
import { ProductRating } from '../../components/reviews/ProductRating';
import { WalletPrice } from '../../components/WalletPrice';
import { type HeadingFacts, isGiftCard } from '../pageFacts';

export const Title = ({ brand, name, rating, ratingCount, goTo }: HeadingFacts) => (
  <ProductTitle
    brand={brand}
    name={name}
    rating={
      <ProductRating rating={rating} count={ratingCount} onProductRatingPress={() => goTo('reviews')} />
    }
  />
);

export const Price = ({ price, wasPrice, priceRange, page }: HeadingFacts) => (
  <>
    <PriceBlock price={price} wasPrice={wasPrice} range={priceRange} />
    {!isGiftCard(page) && <WalletPrice price={price} />}
  </>
);

/** Demand for the product. */
export const Proof = ({ page: { choice } }: HeadingFacts) =>
  choice && <ProductProofLine code={choice.productData.id} />;
