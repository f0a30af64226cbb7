import { useCallback, useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { fetchAvailability } from '@/features/product/broadleaf/fetchAvailability';
import type { Choice, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { type ReferencedSku, skuCodesOf } from '@/features/product/broadleaf/variants/skus';
import {
  remainingStockOf,
  type StockRecord,
  zeroHeldBackStock,
} from '@/features/product/broadleaf/variants/stockMap';
import { stockOf } from '@/features/product/broadleaf/variants/variantChoice';
import { useParams } from '@/navigation/useAppNavigation';
import { useOptionalData } from '@/store/useOptionalData';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { loadProduct, productCodes } from './loadProduct';
import { applyStock, missingValueOf, openingChoice, type PageChoice, pickValue } from './pageChoice';

const NO_REFERENCES: ReferencedSku[] = [];

/** The page's product and choice. Late data doesn't change the shopper's choice. */
export function useProduct(onLoaded: () => void) {
  const params = useParams<'productDetails'>();
  const latest = useLatest({ params, onLoaded });
  const [status, setStatus] = useState<'loading' | 'ready' | 'missing'>('loading');
  const [pageChoice, setPageChoice] = useState<PageChoice>();
  const [records, setRecords] = useState<StockRecord[]>();
  const [isStockPending, setStockPending] = useState(true);
  const [ignoreEarlier] = useState(lateResponseGuard);

  const load = useCallback(async () => {
    const isCurrent = ignoreEarlier();
    const { params: requestedParams } = latest.current;
    setStatus('loading');
    try {
      const product = await loadProduct(requestedParams);
      if (!isCurrent()) return;
      setStatus(product ? 'ready' : 'missing');
      if (!product) return;
      setStockPending(true);
      setPageChoice(openingChoice(product, { ...requestedParams, ...productCodes(requestedParams) }));
      latest.current.onLoaded();
    } catch (error) {
      Logger.warn('Loading the product failed', error);
      if (isCurrent()) setStatus('missing');
    }
  }, [ignoreEarlier, latest]);
  useEffect(() => {
    load();
  }, [load]);

  const choice = pageChoice?.choice;
  const product = status === 'ready' ? choice?.productData : undefined;
  const loadStock = useCallback(
    async (warehouse?: string) => {
      if (!product) return;
      const isCurrent = ignoreEarlier('stock');
      // Stock of one warehouse doesn't hold for another.
      if (warehouse) setRecords(undefined);
      const showStock = (answer: StockRecord[]) => {
        if (!isCurrent()) return;
        setRecords(answer);
        setPageChoice((now) => now && applyStock(now, remainingStockOf(answer, now.choice.productData)));
      };
      setStockPending(true);
      const skus = skuCodesOf(product).join(',');
      const availability = fetchAvailability(skus);
      try {
        const answer = await BrowseRepository.getStockQuantity(skus, warehouse);
        showStock(answer);
        if (isCurrent()) setStockPending(false);
        showStock(zeroHeldBackStock(answer, await availability));
      } catch (error) {
        Logger.warn('Loading the stock failed', error);
        if (isCurrent()) setStockPending(false);
      }
    },
    [product, ignoreEarlier],
  );
  useEffect(() => {
    loadStock();
  }, [loadStock]);

  const references =
    useOptionalData(BrowseRepository.getProductReference, product?.sku ?? '') ?? NO_REFERENCES;
  const cartItems = useSelector(CartSelector.getBlCart)?.cartItems;
  const stock = useMemo(
    () => (product && records ? remainingStockOf(records, product, cartItems) : undefined),
    [records, product, cartItems],
  );

  return {
    status,
    choice,
    stock,
    /** Stock of the choice, including the pieces in the shopper's basket. */
    stockInShop: (choice && records && stockOf(choice, remainingStockOf(records, choice.productData))) ?? 0,
    /** True until the stock is known. */
    isStockPending,
    references,
    missingValueOf: (option: ProductOption) => pageChoice && missingValueOf(pageChoice, option),
    load,
    loadStock,
    /** Keeps the present choice from now on, whatever later answers say. */
    keepChoice: () => setPageChoice((now) => now && { ...now, isPicked: true }),
    choose: (option: ProductOption, value: Choice) =>
      setPageChoice((now) => now && pickValue(now, option, value, stock)),
  };
}
