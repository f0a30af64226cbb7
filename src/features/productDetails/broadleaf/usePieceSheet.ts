import { useState } from 'react';
import { heldCart } from '@/features/cart/broadleaf/keepCart';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { Choice, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { getSKUCodesForProduct } from '@/features/product/broadleaf/variants/skus';
import { getStockData, type StockMap } from '@/features/product/broadleaf/variants/stockMap';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { begun, type Picked, pickNext, withStock } from './pageChoice';

interface Piece extends Picked {
  stock: StockMap;
}

/** Colour and size of a piece of the look, chosen without leaving the page. */
export function usePieceSheet() {
  const [piece, setPiece] = useState<Piece>();
  const [isOpen, setOpen] = useState(false);
  return {
    piece,
    isOpen,
    /** It makes room for the size guide, and comes back. */
    setOpen,
    close: () => setOpen(false),
    async open(choice: VariantChoice): Promise<void> {
      const { productData } = choice;
      const records = await BrowseRepository.getStockQuantity(getSKUCodesForProduct(productData).join(','));
      const stock = getStockData(records, productData, heldCart()?.cartItems);
      setPiece({ ...withStock(begun(choice), stock), stock });
      setOpen(true);
    },
    choose: (option: ProductOption, value: Choice) =>
      setPiece((now) => now && { ...now, ...pickNext(now, option, value, now.stock) }),
  };
}

export type PieceSheetState = ReturnType<typeof usePieceSheet>;
