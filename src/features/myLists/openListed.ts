import type { SearchProduct } from '@/models/SearchProduct';
import { openProduct } from '@/navigation/openProduct';
import { isHybris } from '@/root';
import { GACustomDimensionKey, ListNamesForScreens } from '@/utils/AppConstants';

/** Opens the page of a listed product. */
export const openListed = (product: SearchProduct, listName: string, listId = ''): void =>
  openProduct(
    {
      code: isHybris ? product.id : product.productId,
      sku: product.sku,
      name: product.name,
      picture: product.imageSquare || product.imagePortrait,
      brand: product.manufacturer,
      price: product.price,
      wasPrice: product.wasPrice,
    },
    {
      from: ListNamesForScreens.favourite,
      list: { listId, listName, listType: GACustomDimensionKey.wishlist },
    },
  );
