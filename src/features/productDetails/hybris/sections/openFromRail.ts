import type { SearchProduct } from '@/models/SearchProduct';
import { GACustomDimensionKey } from '@/utils/AppConstants';
import type { ProductMoves } from '../../hooks/useProductMoves';

/** Opens what was pressed in a rail of that name. */
export const openFromRail =
  (moves: ProductMoves, listName?: string) =>
  (
    { id, name, imagePortrait, price, wasPrice }: SearchProduct,
    _index?: number,
    correLationIDCode?: string,
  ): void =>
    moves.openTile(
      { code: id, name, picture: imagePortrait, price, wasPrice },
      { listId: '', listName, listType: GACustomDimensionKey.pdpReco },
      { correLationIDCode },
    );
