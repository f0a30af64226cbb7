import { ConfigHelper } from '@/config/ConfigHelper';
import type { SizeReference } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { sizeProductsOf } from '@/features/product/broadleaf/variants/extendedSizes';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { SizeProducts } from '../components/SizeProducts';

interface Props {
  choice: VariantChoice;
  isThere: (size: SizeReference) => boolean;
  /** Gets the sku of the other product. */
  onChoose: (sku: string) => void;
}

/** Sizes that are separate products. Sold-out ones can't be opened. */
export function OtherSizes({ choice, isThere, onChoose }: Props) {
  const others = sizeProductsOf(choice);
  if (others.length === 0) return null;
  return (
    <SizeProducts
      sizes={[
        { value: '', label: choice.productData.name ?? '' },
        ...others.filter(isThere).map(({ sourceProduct, size }) => ({
          value: sourceProduct,
          label: size[ConfigHelper.getLanguage()] ?? '',
        })),
      ]}
      onChoose={onChoose}
    />
  );
}
