import type { ListOrigin } from '@/features/productDetails/ProductParams';
import { isHybris } from '@/root';

/** The list that a page opened from a rail names as its origin. Broadleaf has names of its own. */
export function listOfRail(page: 'basket' | 'pdp', title: string, hybrisList: ListOrigin): ListOrigin {
  if (isHybris) return hybrisList;
  const name = `${page}-${title.toLowerCase()}`;
  return { listId: name, listName: name, listType: 'productlisting' };
}
