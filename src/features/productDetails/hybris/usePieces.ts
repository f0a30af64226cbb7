import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { pricesFor } from '@/models/employeePrice';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { Piece } from './pieces';
import { usePieceColours } from './usePieceColours';

type Cost = Pick<Piece, 'price' | 'wasPrice' | 'employeePrice'>;
type By<Value> = Partial<Record<string, Value>>;

/** Pieces in their chosen colours and sizes, at each size's price. */
export function usePieces(references: readonly Piece[], warehouse?: string) {
  const isEmployee = useSelector(UserSelector.isEmployee);
  const [chosenSizes, setChosenSizes] = useState<By<string>>({});
  const [costs, setCosts] = useState<By<Cost>>({});
  const { pieces, showColour } = usePieceColours(references, warehouse);
  return {
    pieces: useMemo(
      () =>
        pieces.map((piece) => {
          const size = piece.sizes.find(({ code }) => code === chosenSizes[piece.code]);
          if (!size) return { ...piece, ...pricesFor(piece, isEmployee) };
          const pieceInSize = { ...piece, ...costs[size.code], most: size.most, choice: size.label };
          return {
            ...pieceInSize,
            ...pricesFor(pieceInSize, isEmployee),
            size: size.code,
            needsChoice: false,
          };
        }),
      [pieces, chosenSizes, costs, isEmployee],
    ),
    showColour,
    async chooseSize(code: string, size: string): Promise<void> {
      setChosenSizes((others) => ({ ...others, [code]: size }));
      try {
        const { price, basePrice } = await ProductDetailService.getPricePromotionData(size);
        const cost = { price: price.value, wasPrice: basePrice.value, employeePrice: price.employeePrice };
        if (price.value > 0) setCosts((others) => ({ ...others, [size]: cost }));
      } catch (error) {
        Logger.info('Loading the price of a piece failed', messageOf(error));
      }
    },
  };
}
