import type { SearchProduct } from '@/models/SearchProduct';
import { shownFacts } from '@/models/shownFacts';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import type { ProductMoves } from './useProductMoves';

/** Opens the pressed product of a rail. */
export const openFromRail =
  (moves: ProductMoves, listName?: string) =>
  (product: SearchProduct, _index?: number, correlationIdCode?: string): void =>
    moves.openTile(
      shownFacts(product),
      { listId: '', listName, listType: GACustomDimensionKey.pdpReco },
      { correlationIdCode },
    );
