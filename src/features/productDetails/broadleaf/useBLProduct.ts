import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { AllowedValue, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { getSKUCodesForProduct, type ReferencedSku } from '@/features/product/broadleaf/variants/skus';
import { getStockData, type StockRecord } from '@/features/product/broadleaf/variants/stockMap';
import { beginChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { useParams } from '@/navigation/useAppNavigation';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import type { BLProductParams } from './BLProductParams';
import { loadProduct } from './loadProduct';
import { begun, missingSizeOf, openingChoice, type Picked, pickNext, withAvailableSize } from './pageChoice';

const listed = ({ consolidatedProductData }: BLProductParams): Picked | undefined =>
  consolidatedProductData?.initalPayload && begun(beginChoice(consolidatedProductData.initalPayload));

/** The product on the page and the shopper's choice of it. What comes late leaves a choice that was made alone. */
export function useBLProduct(onLoaded: () => void) {
  const params = useParams<BLProductParams>();
  const latest = useLatest({ params, onLoaded });
  const [status, setStatus] = useState<'loading' | 'ready' | 'missing'>('loading');
  const [picked, setPicked] = useState(() => listed(params));
  /** From the shopper's first pick on nothing that arrives changes the choice. */
  const hasPicked = useRef(false);
  const [records, setRecords] = useState<StockRecord[]>();
  const [references, setReferences] = useState<ReferencedSku[]>([]);
  const [begin] = useState(latestOnly);

  const load = useCallback(async () => {
    const isCurrent = begin();
    const { params: asked } = latest.current;
    setStatus('loading');
    try {
      const product = await loadProduct(asked);
      if (!isCurrent()) return;
      setStatus(product ? 'ready' : 'missing');
      if (!product) return;
      hasPicked.current = false;
      setPicked(begun(openingChoice(product, { ...asked, id: asked.skuId || asked.objectId })));
      latest.current.onLoaded();
    } catch (error) {
      Logger.warn('The product did not come', error);
      if (isCurrent()) setStatus('missing');
      return;
    }
  }, [begin, latest]);
  useEffect(() => {
    load();
  }, [load]);

  const choice = picked?.choice;
  const product = status === 'ready' ? choice?.productData : undefined;
  const loadStock = useCallback(
    async (warehouse?: string) => {
      if (!product) return;
      const isCurrent = begin('stock');
      try {
        const skus = getSKUCodesForProduct(product);
        const answer = await BrowseRepository.getStockQuantity(skus.join(','), warehouse);
        if (!isCurrent()) return;
        setRecords(answer);
        setPicked((now) =>
          hasPicked.current || !now
            ? now
            : begun(withAvailableSize(now.choice, getStockData(answer, now.choice.productData))),
        );
      } catch (error) {
        Logger.warn('The stock did not come', error);
      }
    },
    [product, begin],
  );
  useEffect(() => {
    loadStock();
  }, [loadStock]);

  useEffect(() => {
    if (!product?.sku) return;
    const isCurrent = begin('references');
    BrowseRepository.getProductReference(product.sku).then(
      ({ data = [] }) => isCurrent() && setReferences(data),
      (error) => Logger.warn('What belongs to the product did not come', error),
    );
  }, [product, begin]);

  const cartItems = useSelector(CartSelector.getBlCart)?.cartItems;
  const stock = useMemo(
    () => (product && records ? getStockData(records, product, cartItems) : undefined),
    [records, product, cartItems],
  );

  return {
    status,
    choice,
    stock,
    references,
    missingSize: picked && missingSizeOf(picked),
    load,
    loadStock,
    choose(option: ProductOption, value: AllowedValue): void {
      hasPicked.current = true;
      setPicked((now) => now && pickNext(now, option, value));
    },
  };
}
