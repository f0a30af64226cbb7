import type { ListOrigin } from '@/features/productDetails/ProductParams';
import { isHybris } from '@/root';

/** The list that a page opened from a rail names as its origin. Broadleaf has names of its own. */
export function listOfRail<HybrisList extends ListOrigin | undefined>(
  page: 'basket' | 'pdp',
  title: string,
  hybrisList: HybrisList,
): HybrisList | Required<Omit<ListOrigin, 'listQuery'>> {
  if (isHybris) return hybrisList;
  const name = `${page}-${title.toLowerCase()}`;
  return { listId: name, listName: name, listType: 'productlisting' };
}
