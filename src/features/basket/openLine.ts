import type { Entries } from '@/features/cart/models/Entries';
import { openProduct } from '@/navigation/openProduct';
import { isHybris } from '@/root';
import { GACustomDimensionKey, ListNamesForScreens } from '@/utils/AppConstants';
import { basketEvents } from './basketEvents';
import { isSoldOut } from './lineFacts';

const list = { listId: '', listName: 'cart', listType: GACustomDimensionKey.cartPage };

/** Opens the page of an article in the basket. What is sold out has none that would help. */
export function openLine(line: Entries): void {
  basketEvents.productPressed(line);
  if (isSoldOut(line)) return;
  const { productCode, sku, productId, productName: name } = line;
  openProduct(
    { code: isHybris ? productCode : productId, sku, name },
    { from: isHybris ? ListNamesForScreens.links : ListNamesForScreens.basket, list },
  );
}
