import { useCallback, useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useParams } from '@/app/navigation/useAppNavigation';
import { useLatest } from '@/components/base/useLatest';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { AllowedValue, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { getSKUCodesForProduct, type ReferencedSku } from '@/features/product/broadleaf/variants/skus';
import { getStockData, type StockRecord } from '@/features/product/broadleaf/variants/stockMap';
import { beginChoice, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import type { BLProductParams } from './BLProductParams';
import { loadProduct } from './loadProduct';
import { chosenOf, openingChoice, pick, secondOption, withAvailableSize } from './pageChoice';

interface Chosen {
  choice?: VariantChoice;
  /** From now on nothing that arrives changes the choice. */
  hasPicked: boolean;
  /** The size last chosen, also while the colour on the page does not have it. */
  wished?: string;
}

const listed = ({ consolidatedProductData }: BLProductParams): VariantChoice | undefined =>
  consolidatedProductData?.initalPayload && beginChoice(consolidatedProductData.initalPayload);

const sizeIn = (choice: VariantChoice): string | undefined => {
  const option = secondOption(choice);
  return option && chosenOf(choice, option)?.value;
};

/** The product on the page and the shopper's choice of it. What comes late leaves a choice that was made alone. */
export function useBLProduct(onLoaded: () => void) {
  const params = useParams<BLProductParams>();
  const latest = useLatest({ params, onLoaded });
  const [status, setStatus] = useState<'loading' | 'ready' | 'missing'>('loading');
  const [{ choice, wished }, setChosen] = useState<Chosen>(() => ({
    choice: listed(params),
    hasPicked: false,
  }));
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
      const opened = openingChoice(product, { ...asked, id: asked.skuId || asked.objectId });
      setChosen({ choice: opened, hasPicked: false, wished: sizeIn(opened) });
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
        setChosen((now) =>
          now.hasPicked || !now.choice
            ? now
            : { ...now, choice: withAvailableSize(now.choice, getStockData(answer, now.choice.productData)) },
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
    /** The size that the shopper wants and this colour does not have. */
    missingSize: choice && wished && !sizeIn(choice) ? wished : undefined,
    load,
    loadStock,
    choose: (option: ProductOption, value: AllowedValue) =>
      setChosen((now) => {
        if (!now.choice) return now;
        const next = pick(now.choice, option, value, now.wished);
        return { choice: next, hasPicked: true, wished: sizeIn(next) ?? now.wished };
      }),
  };
}
