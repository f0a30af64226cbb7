import { useState } from 'react';
import { blAddFlow } from '@/features/cart/broadleaf/blAddFlow';
import { heldCart } from '@/features/cart/broadleaf/keepCart';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { AllowedValue, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { getSKUCodesForProduct } from '@/features/product/broadleaf/variants/skus';
import { getStockData, type StockMap } from '@/features/product/broadleaf/variants/stockMap';
import { begun, type Picked, pickNext, withAvailableSize } from './pageChoice';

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
    close: () => setOpen(false),
    async open(sku: string): Promise<void> {
      const choice = await blAddFlow.begin(sku);
      if (!choice) throw new Error('The catalogue has no such product');
      const { productData } = choice;
      const records = await BrowseRepository.getStockQuantity(getSKUCodesForProduct(productData).join(','));
      const stock = getStockData(records, productData, heldCart()?.cartItems);
      setPiece({ ...begun(withAvailableSize(choice, stock)), stock });
      setOpen(true);
    },
    choose: (option: ProductOption, value: AllowedValue) =>
      setPiece((now) => now && { ...now, ...pickNext(now, option, value) }),
  };
}

export type PieceSheetState = ReturnType<typeof usePieceSheet>;
