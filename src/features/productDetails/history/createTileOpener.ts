import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { isHybris } from '@/root';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import type { ProductHistory } from './useProductHistory';

/** The rail as the list that the opened page names as its origin. Each root has its own names. */
const listOfRail = (title = '') => {
  if (isHybris) return { listId: '', listName: title, listType: GACustomDimensionKey.pdpReco };
  const name = `pdp-${title.toLowerCase()}`;
  return { listId: name, listName: name, listType: 'productlisting' };
};

/** Opens the pressed product of a rail. */
export const createTileOpener =
  (history: ProductHistory, title?: string) =>
  (product: SearchProduct, _index?: number, correlationIdCode?: string): void =>
    history.openTile(tileFacts(product), listOfRail(title), { correlationIdCode });
