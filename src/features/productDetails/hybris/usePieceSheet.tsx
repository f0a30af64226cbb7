import { type ReactNode, useState } from 'react';
import { loadProducts } from '@/features/content/services/railProducts';
import type { SearchProduct } from '@/models/SearchProduct';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { singleFlight } from '@/utils/singleFlight';
import type { LookItem } from '../components/LookList';
import { AddToBasketModal } from '../quickAdd/AddToBasketModal';
import { recommendationSource } from './recommendationSource';

async function findPiece({ listedAs }: LookItem): Promise<SearchProduct | undefined> {
  if (!listedAs) return undefined;
  try {
    return (await loadProducts([listedAs]))[0];
  } catch (error) {
    Logger.info('A piece of the look is not known to the search', messageOf(error));
    return undefined;
  }
}

const findOnce = singleFlight(findPiece, ({ listedAs }) => listedAs);

/** Lets the shopper choose a piece of the look in a sheet. Pieces unknown to the search open their own page. */
export function usePieceSheet(openPage: (piece: LookItem) => void, onAdded?: (piece: LookItem) => void) {
  const navigation = useAppNavigation();
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [piece, setPiece] = useState<{ pressed: LookItem; searchProduct: SearchProduct }>();
  const sheet: ReactNode = piece && (
    <AddToBasketModal
      key={piece.searchProduct.id}
      product={piece.searchProduct}
      list={recommendationSource()}
      onAdded={() => onAdded?.(piece.pressed)}
      onClose={() => setPiece((now) => (now === piece ? undefined : now))}
    />
  );
  return {
    sheet,
    async open(pressed: LookItem): Promise<void> {
      const isCurrent = ignoreEarlier();
      const searchProduct = await findOnce(pressed);
      // A shopper who has left the page stays where they are.
      if (!isCurrent() || !navigation.isFocused()) return;
      if (searchProduct) setPiece({ pressed, searchProduct });
      else openPage(pressed);
    },
  };
}
