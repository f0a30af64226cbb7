import { useCallback, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { blAddFlow } from '@/features/cart/broadleaf/blAddFlow';
import { heldCart } from '@/features/cart/broadleaf/keepCart';
import { askAvailability } from '@/features/product/broadleaf/askAvailability';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type {
  CatalogueProduct,
  Choice,
  ProductOption,
} from '@/features/product/broadleaf/variants/CatalogueProduct';
import { getSKUCodesForProduct } from '@/features/product/broadleaf/variants/skus';
import { getStockData, type StockMap, withoutHeldBack } from '@/features/product/broadleaf/variants/stockMap';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { I18nService } from '@/i18n/I18nService';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import { begun, type Picked, pickNext, withStock } from './pageChoice';

interface Piece extends Picked {
  /** Nothing while it is not known. */
  stock?: StockMap;
}

async function loadStock(product: CatalogueProduct, warehouse?: string): Promise<StockMap> {
  const skus = getSKUCodesForProduct(product).join(',');
  const [records, availability] = await Promise.all([
    BrowseRepository.getStockQuantity(skus, warehouse),
    askAvailability(skus),
  ]);
  return getStockData(withoutHeldBack(records, availability), product, heldCart()?.cartItems);
}

/** Colour and size of a piece of the look, chosen without leaving the page. */
export function usePieceSheet() {
  const [piece, setPiece] = useState<Piece>();
  const [isOpen, setOpen] = useState(false);
  const [isStockPending, setStockPending] = useState(false);
  const [begin] = useState(latestOnly);
  const product = piece?.choice.productData;

  async function open(choice: VariantChoice): Promise<void> {
    const isCurrent = begin('opening');
    const stock = await loadStock(choice.productData);
    if (!isCurrent()) return;
    setPiece({ ...withStock(begun(choice), stock), stock });
    setOpen(true);
  }

  /** Only what lies in that warehouse counts. The choice stays as the shopper sees it. */
  const loadWarehouse = useCallback(
    async (warehouse: string): Promise<void> => {
      if (!product) return;
      const isCurrent = begin();
      const show = (stock?: StockMap) => setPiece((now) => now && { ...now, stock });
      setStockPending(true);
      try {
        const stock = await loadStock(product, warehouse);
        if (isCurrent()) show(stock);
      } catch (error) {
        Logger.info('The stock of a city did not come', messageOf(error));
        if (isCurrent()) show();
      } finally {
        if (isCurrent()) setStockPending(false);
      }
    },
    [product, begin],
  );

  return {
    piece,
    isOpen,
    isStockPending,
    loadWarehouse,
    /** It makes room for the size guide, and comes back. */
    setOpen,
    close: () => setOpen(false),
    open,
    /** The same article in a size that another product has. */
    async exchange(sku: string): Promise<void> {
      setStockPending(true);
      try {
        const choice = await blAddFlow.begin(sku);
        if (choice) await open(choice);
      } catch (error) {
        Logger.info('A further size did not come', messageOf(error));
        AlertHelper.error({ message: I18nService.t('common:genericError') });
      } finally {
        setStockPending(false);
      }
    },
    choose: (option: ProductOption, value: Choice) =>
      setPiece((now) => now && { ...now, ...pickNext(now, option, value, now.stock) }),
  };
}

export type PieceSheetState = ReturnType<typeof usePieceSheet>;
