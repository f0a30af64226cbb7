import type { ProductDetail } from '@/models/ProductDetail';
import { RegularSizesLink } from '../components/RegularSizesLink';
import { SizeProducts } from '../components/SizeProducts';
import { areSizesProducts, isPlusSize } from './sizes';

interface Props {
  product: ProductDetail;
  /** Called when the shopper chooses a size that is a separate product. */
  onGroupedSizePress: (code: string, name: string) => void;
  onRegularSizesPress: () => void;
}

/** The sizes of this article that other products have. */
export function OtherSizes({ product, onGroupedSizePress, onRegularSizesPress }: Props) {
  if (isPlusSize(product)) {
    return <RegularSizesLink onPress={onRegularSizesPress} />;
  }
  if (!areSizesProducts(product)) return null;
  const otherSizes = product.extendedProductsReferences.map(({ target }) => target);
  return (
    <SizeProducts
      sizes={[product, ...otherSizes].map(({ code, name }) => ({ value: code, label: name }))}
      onChoose={(code) =>
        onGroupedSizePress(code, otherSizes.find((other) => other.code === code)?.name ?? '')
      }
    />
  );
}
