import { useEffect, useId, useMemo } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { SheetProductActions } from '@/features/product/hybris/SheetProductActions';
import { SheetProductSelector } from '@/features/product/hybris/SheetProductSelector';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import type { SearchProduct } from '@/models/SearchProduct';
import { useOptionalData } from '@/store/useOptionalData';
import { IPDPDataSource } from '@/utils/constants/catalogue';
import { numberInCode } from '@/utils/numberInCode';

/** Stock by colour and size, as far as it is known. */
function stockByArticle(parts: readonly (ProductDetail | null)[]): Partial<Record<string, number>> {
  const loadedParts = parts.filter((part) => part && part.pdpDataSource !== IPDPDataSource.STATIC);
  const articles = loadedParts
    .flatMap((part) => part?.variants ?? [])
    .flatMap((one) => [one, ...one.variants]);
  return Object.fromEntries(
    articles.flatMap(({ code, stock }) => (stock ? [[numberInCode(code), stock.stockLevel]] : [])),
  );
}

/**
 * Loads a listed product into the sheet's own slot, because a product page may be open below. Until it arrives, or
 * when it fails, the sheet shows the search's data.
 */
export function useSheetProduct({ id }: SearchProduct) {
  const { dispatch, getState } = useStore<RootState>();
  const page = useId();
  const isInSlot = (state: RootState): boolean => SheetProductSelector.getRequested(state).page === page;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first colour brings the product
  useEffect(() => {
    dispatch(
      isInSlot(getState())
        ? SheetProductActions.loadVariant({ productCode: id })
        : SheetProductActions.load({ code: id, page }),
    );
  }, [id]);

  const isOwn = useSelector(isInSlot);
  const product = useSelector(SheetProductSelector.getProduct);
  const variant = useSelector(SheetProductSelector.getSelectedVariant);
  const stock = useMemo(() => (isOwn ? stockByArticle([product, variant]) : {}), [isOwn, product, variant]);
  return {
    product: isOwn && product ? product : undefined,
    /** The colour that is shown. */
    variant: isOwn && variant && numberInCode(variant.productCode) === numberInCode(id) ? variant : undefined,
    /** The search only has the name of the colour's family: "Red" for "Ruby Hour". */
    colourNameOf: (code: string): string | undefined =>
      isOwn
        ? product?.variants.find((one) => numberInCode(one.code) === numberInCode(code))?.color
        : undefined,
    isInStock: (code: string): boolean | undefined => {
      const level = stock[numberInCode(code)];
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
  return {
    price: articlePrice?.price.value ?? price,
    wasPrice: articlePrice?.basePrice.value ?? wasPrice,
    employeePrice: articlePrice?.price.employeePrice ?? employeePrice,
    offers: ((article && answer) || variant)?.potentialPromotions.filter(({ title }) => title !== '') ?? [],
  };
}
