import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import type { ProductMoves } from './useProductMoves';

/** Opens the pressed product of a rail. */
export const openFromRail =
  (moves: ProductMoves, listName?: string) =>
  (product: SearchProduct, _index?: number, correlationIdCode?: string): void =>
    moves.openTile(
      tileFacts(product),
      { listId: '', listName, listType: GACustomDimensionKey.pdpReco },
      { correlationIdCode },
    );
