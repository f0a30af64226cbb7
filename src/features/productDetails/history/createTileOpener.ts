import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import type { ProductHistory } from './useProductHistory';

/** Opens the pressed product of a rail. */
export const createTileOpener =
  (history: ProductHistory, listName?: string) =>
  (product: SearchProduct, _index?: number, correlationIdCode?: string): void =>
    history.openTile(
      tileFacts(product),
      { listId: '', listName, listType: GACustomDimensionKey.pdpReco },
      { correlationIdCode },
    );
