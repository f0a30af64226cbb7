import { useCallback, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { fetchSaleableStock } from '@/features/product/broadleaf/fetchSaleableStock';
import type {
  CatalogueProduct,
  Choice,
  ProductOption,
} from '@/features/product/broadleaf/variants/CatalogueProduct';
import { skuCodesOf } from '@/features/product/broadleaf/variants/skus';
import { remainingStockOf, type StockMap } from '@/features/product/broadleaf/variants/stockMap';
import { I18nService } from '@/i18n/I18nService';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { applyStock, labelsWithSize, openingChoice, type PageChoice, pickValue } from './pageChoice';

interface Piece extends PageChoice {
  /** Missing until it is known. */
  stock?: StockMap;
  /** Includes the pieces in the shopper's basket. */
  stockInShop?: StockMap;
}

async function loadStock(product: CatalogueProduct, warehouse?: string) {
  const records = await fetchSaleableStock(skuCodesOf(product).join(','), warehouse);
  return {
    stock: remainingStockOf(records, product, getCurrentCart()?.cartItems),
    stockInShop: remainingStockOf(records, product),
  };
}

/** Colour and size of a product, chosen without opening its page. */
export function usePieceSheet() {
  const [piece, setPiece] = useState<Piece>();
  const [isOpen, setOpen] = useState(false);
  const [isStockPending, setStockPending] = useState(false);
  const [ignoreEarlier] = useState(lateResponseGuard);
  const product = piece?.choice.productData;

  /** Limits the stock to one warehouse. Without an answer everything is offered, as on the page. */
  const showStock = useCallback(
    async (catalogueProduct: CatalogueProduct, warehouse?: string): Promise<void> => {
      const isCurrent = ignoreEarlier();
      setStockPending(true);
      try {
        const loadedStock = await loadStock(catalogueProduct, warehouse);
        // The stock of a chosen city's warehouse doesn't change the choice.
        const next = (now: Piece) => (warehouse ? now : applyStock(now, loadedStock.stock));
        if (isCurrent()) setPiece((now) => now && { ...next(now), ...loadedStock });
      } catch (error) {
        Logger.info('Loading the stock of a piece failed', messageOf(error));
        if (isCurrent()) setPiece((now) => now && { ...now, stock: undefined, stockInShop: undefined });
      } finally {
        if (isCurrent()) setStockPending(false);
      }
    },
    [ignoreEarlier],
  );

  /** Opens the sheet. Its button waits for the stock. */
  function open(pageChoice: PageChoice): void {
    setPiece(pageChoice);
    setOpen(true);
    showStock(pageChoice.choice.productData);
  }

  return {
    piece,
    isOpen,
    isStockPending,
    loadWarehouse: useCallback(
      (warehouse: string) => product && showStock(product, warehouse),
      [product, showStock],
    ),
    /** Hides the sheet behind the size guide, and shows it again. */
    setOpen,
    close(): void {
      // Otherwise another product that is still loading would open the sheet again.
      ignoreEarlier();
      setOpen(false);
    },
    open,
    /** Shows the article in a size that another product has, in the same colour if possible. */
    async exchange(sku: string, size?: string): Promise<void> {
      const isCurrent = ignoreEarlier();
      setStockPending(true);
      try {
        const [sizeProduct] = await BrowseRepository.getProductBySku(sku);
        if (!isCurrent()) return;
        const productOptions = piece && labelsWithSize(piece.choice, size);
        if (sizeProduct) open(openingChoice(sizeProduct, { id: sku, productOptions }));
        else setStockPending(false);
      } catch (error) {
        Logger.info('Loading a further size failed', messageOf(error));
        if (!isCurrent()) return;
        AlertHelper.error({ message: I18nService.t('common:genericError') });
        setStockPending(false);
      }
    },
    choose: (option: ProductOption, value: Choice) =>
      setPiece((now) => now && { ...now, ...pickValue(now, option, value, now.stock) }),
  };
}

export type PieceSheetState = ReturnType<typeof usePieceSheet>;
