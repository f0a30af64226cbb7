import { sizeProductsOf } from '@/features/product/broadleaf/variants/extendedSizes';
import { isSizeProductInStock, type StockMap } from '@/features/product/broadleaf/variants/stockMap';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { toLocalText } from '@/features/search/services/hits/readers';
import { SizeProducts } from '../components/SizeProducts';

interface Props {
  choice: VariantChoice;
  stock?: StockMap;
  /** Gets the sku of the other product. */
  onChoose: (sku: string) => void;
}

/** Sizes that are separate products. Sold-out ones can't be opened. */
export function OtherSizes({ choice, stock, onChoose }: Props) {
  const sizeProducts = sizeProductsOf(choice);
  if (sizeProducts.length === 0) return null;
  const availableSizes = sizeProducts.filter((size) => !stock || isSizeProductInStock(size, stock));
  return (
    <SizeProducts
      sizes={[
        { value: '', label: choice.productData.name ?? '' },
        ...availableSizes.map(({ sourceProduct, size }) => ({
          value: sourceProduct,
          label: toLocalText(size),
        })),
      ]}
      onChoose={onChoose}
    />
  );
}
