import { HybrisUtils } from '@/api/HybrisUtils';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Entries } from '@/features/cart/models/Entries';
import { CartGateway } from '@/features/cart/services/CartGateway';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { LoginOriginSource } from '@/features/session/AuthConstants';
import { signInFirst } from '@/navigation/signInFirst';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperNow } from '@/store/visit';
import { IVueEventPageTypes } from '@/utils/AppConstants';
import { pendingLines } from './pendingLines';

const articleOf = ({ sku, productCode }: Entries): string => sku || productCode;

/** Whoever signs in finds the line in the shopper's own basket, where it may have another number. */
async function lineAfterSignIn(line: Entries): Promise<Entries | undefined> {
  const outcome = await signInFirst(LoginOriginSource.BASKET, { showFavourites: true, fromBasket: true });
  if (outcome !== 'signed in') return undefined;
  await CartGateway.open({ basketLogin: true });
  const { entries = [] } = CartSelector.getBasketData(StoreProviderService.getStore().getState()) ?? {};
  return entries.find((entry) => entry.updateable && articleOf(entry) === articleOf(line));
}

async function keep({ product, sku, productCode, productName: name }: Entries): Promise<void> {
  const id = product?.colorVariantCode || product?.code || productCode;
  const listed = listedOf({ id, sku, name });
  const { success, message } = await listCore.setFavourite(listed, true, IVueEventPageTypes.cart);
  if (!success) throw new Error(message);
}

/** Moves a line to the favourites. It leaves the basket once it is there. */
export async function saveForLater(line: Entries): Promise<void> {
  try {
    const own = shopperNow() ? line : await lineAfterSignIn(line);
    if (!own) return;
    pendingLines.start(own, () => keep(own));
    if (!ConfigHelper.isEnableSaveUndo) await pendingLines.flush();
  } catch (error) {
    AlertHelper.error({ title: HybrisUtils.apiErrorMessage(messageOf(error)) });
  }
}
