import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { isHybris } from '@/root';

/** Opens the page of a listed product. */
export const openListed = (product: SearchProduct, listName: string, listId = ''): void =>
  openProduct(
    {
      ...tileFacts(product),
      code: isHybris ? product.id : product.productId,
      sku: product.sku,
      picture: product.imageSquare || product.imagePortrait,
    },
    {
      from: 'Favourite',
      list: { listId, listName, listType: 'wishlist' },
      more: { isSizeChosen: product.isSizeChosen },
    },
  );
