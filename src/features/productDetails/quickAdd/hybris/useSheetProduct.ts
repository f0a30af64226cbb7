import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { applyChosenSize } from '@/features/product/hybris/chosenSize';
import { createProductLoader } from '@/features/product/hybris/createProductLoader';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import type { SearchProduct } from '@/models/SearchProduct';
import { useOptionalData } from '@/store/useOptionalData';
import { IPDPDataSource } from '@/utils/constants/catalogue';
import { codeFinder, isSameProduct } from '@/utils/productCodes';

/** Stock by colour and size, as far as it is known. */
function stockByArticle(parts: readonly (ProductDetail | undefined)[]) {
  const loadedParts = parts.filter((part) => part && part.pdpDataSource !== IPDPDataSource.STATIC);
  const articles = loadedParts
    .flatMap((part) => part?.variants ?? [])
    .flatMap((one) => [one, ...one.variants]);
  const levels = new Map(articles.flatMap(({ code, stock }) => (stock ? [[code, stock.stockLevel]] : [])));
  const findCode = codeFinder(levels.keys());
  return (code: string): number | undefined => levels.get(findCode(code) ?? '');
}

/** The product in the sheet. Until it arrives, or when it fails, the sheet shows the search's data. */
export function useSheetProduct({ id }: SearchProduct) {
  const [{ loader, firstId }] = useState(() => ({ loader: createProductLoader(id), firstId: id }));
  useEffect(() => {
    // The first colour brings the product.
    if (id === firstId && !loader.get().product) loader.load();
    else loader.loadColour(id);
  }, [id, firstId, loader]);

  const { product, variant } = useSyncExternalStore(loader.subscribe, loader.get);
  const stockOf = useMemo(() => stockByArticle([product, variant]), [product, variant]);
  return {
    product,
    /** The colour that is shown. */
    variant: variant && isSameProduct(variant.productCode, id) ? variant : undefined,
    /** The search only has the name of the colour's family: "Red" for "Ruby Hour". */
    colourNameOf: (code: string): string | undefined =>
      product?.variants.find((one) => isSameProduct(one.code, code))?.color,
    isInStock: (code: string): boolean | undefined => {
      const level = stockOf(code);
      return level === undefined ? undefined : level > 0;
    },
  };
}

/** Price and possible offers of the chosen article. Until they are known, it has the price of its colour. */
export function useArticleFacts(
  { price, wasPrice, employeePrice }: SearchProduct,
  article = '',
  variant?: ProductDetail,
) {
  const answer = useOptionalData(ProductDetailService.getPricePromotionData, article);
  const articlePrice = article && answer && answer.price.value > 0 ? answer : undefined;
  const size = variant?.variants.find(({ code }) => isSameProduct(code, article));
  const chosen = variant && applyChosenSize(variant, { code: size?.code ?? '', prices: articlePrice });
  return {
    /** The chosen article as a product's page has it, once its price is known. */
    chosen: chosen?.priceValue ? chosen : undefined,
    price: articlePrice?.price.value ?? price,
    wasPrice: articlePrice?.basePrice.value ?? wasPrice,
    employeePrice: articlePrice?.price.employeePrice ?? employeePrice,
    offers: ((article && answer) || variant)?.potentialPromotions.filter(({ title }) => title !== '') ?? [],
  };
}
