import { listOfRail } from '@/features/recommendations/components/listOfRail';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import type { ProductHistory } from './useProductHistory';

/** Opens the pressed product of a rail. */
export const createTileOpener =
  (history: ProductHistory, title = '') =>
  (product: SearchProduct, _index?: number, correlationIdCode?: string): void =>
    history.openTile(
      tileFacts(product),
      listOfRail('pdp', title, { listId: '', listName: title, listType: 'pdp_reco' }),
      { correlationIdCode },
    );
