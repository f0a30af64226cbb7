import { View } from 'react-native';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { isBundle } from '@/features/product/broadleaf/variants/options';
import { skuCodesOf } from '@/features/product/broadleaf/variants/skus';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { PackageParts } from '../../components/PackageParts';
import { addedProductOf, pricesOf } from '../choiceFacts';
import { openingChoice } from '../pageChoice';
import type { PageFacts } from '../pageFacts';

export const isPackage = ({ product }: PageFacts): boolean =>
  isBundle(product) && Boolean(product.includedProducts?.length);

const containsSku = (sku: string, { sku: ownSku, variants = [] }: CatalogueProduct): boolean =>
  ownSku === sku || variants.some((variant) => variant.sku === sku);

/** Each part as the exact variant that the package contains. */
async function loadParts({ includedProducts = [], ...product }: CatalogueProduct) {
  const skus = skuCodesOf({ ...product, includedProducts });
  const products = await BrowseRepository.getProductBySku(skus.join(','));
  return skus.flatMap((sku, at) => {
    const part = products.find((each) => containsSku(sku, each));
    if (!part) return [];
    const { choice } = openingChoice(part, { id: sku });
    return [
      {
        ...addedProductOf(choice),
        ...pricesOf(choice),
        code: sku,
        quantity: includedProducts[at].quantity ?? 1,
      },
    ];
  });
}

/** Parts of a package. */
export function Packages({ product, page: { history } }: PageFacts) {
  const parts = useOptionalData(() => loadParts(product), product.id);
  if (!parts?.length) return null;
  return (
    <View style={styles.parts} testID="packageParts">
      <PackageParts parts={parts} onPartPress={history.openTile} />
    </View>
  );
}

const styles = createStyles(() => ({ parts: { gap: 12 } }));
