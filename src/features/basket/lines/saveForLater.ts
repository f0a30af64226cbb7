import { apiErrorMessage } from '@/api/apiErrorMessage';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { CartService } from '@/features/cart/services/CartService';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { type Listed, listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { I18nService } from '@/i18n/I18nService';
import { signInFirst } from '@/navigation/signInFirst';
import { getState } from '@/store/getState';
import { messageOf } from '@/store/request';
import { shopperNow } from '@/store/shopperNow';
import { pendingLines } from './pendingLines';

/**
 * Asks a guest to sign in. The lines are then in the shopper's own basket, under other numbers, except for those that
 * have sold out. Undefined without a sign-in.
 */
async function signInAndFindLines(lines: readonly CartLine[]): Promise<readonly CartLine[] | undefined> {
  const outcome = await signInFirst('BASKET', { showFavourites: true, fromBasket: true });
  if (outcome !== 'signed in') return undefined;
  await CartService.mergeOrOpen('FULL');
  const basket = CartSelector.getBasketData(getState());
  const articleIds = new Set(lines.map(({ articleId }) => articleId));
  return flattenEntries(basket?.entries).filter(
    (entry) => entry.updateable && articleIds.has(entry.articleId),
  );
}

function toFavourite(line: CartLine): Listed {
  const { product, productId, sku, productCode, productName: name } = line;
  const id = product?.colorVariantCode || product?.code || productCode;
  return listedOf({ id, productId, sku, name, price: line.cartEntry?.unitPrice, described: line });
}

async function addToFavourites(lines: readonly CartLine[]): Promise<void> {
  const favourites = lines.map(toFavourite);
  const { success, message } =
    favourites.length === 1
      ? await listCore.setFavourite(favourites[0], true, 'cart')
      : await listCore.addFavourites(favourites, 'cart');
  if (!success) throw new ErrorForShopper(message);
}

/** Moves lines to the favourites. They leave the basket once the favourites have all of them. */
export async function saveForLater(...lines: CartLine[]): Promise<void> {
  try {
    const currentLines = shopperNow() ? lines : await signInAndFindLines(lines);
    if (!currentLines) return;
    let saving: Promise<void> | undefined;
    const save = () => {
      saving ??= addToFavourites(lines);
      return saving;
    };
    for (const line of currentLines) pendingLines.startRemoval(line, save);
    if (currentLines.length === 0) {
      await save();
      AlertHelper.success({ title: I18nService.t('checkOut:movedToFavorites') });
    } else if (!ConfigHelper.isEnableSaveUndo || lines.length > 1) await pendingLines.flush();
  } catch (error) {
    AlertHelper.error({ title: apiErrorMessage(messageOf(error)) });
  }
}
