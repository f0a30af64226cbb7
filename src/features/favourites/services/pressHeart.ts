import { AlertHelper } from '@/components/notice/AlertHelper';
import { signInFirst } from '@/navigation/signInFirst';
import { getState } from '@/store/getState';
import { shopperNow } from '@/store/shopperNow';
import type { Listed } from '../models/Listed';
import { FavouriteSelector } from '../state/FavouriteSelector';
import { listCore } from './listCore';

const isFavourite = (product: Listed): boolean => FavouriteSelector.isFavourite(getState(), product);

/** Guests sign in first. Then the heart is lit, even if the product was a favourite already. */
export async function pressHeart(product: Listed, page?: string): Promise<void> {
  if (!shopperNow()) {
    const outcome = await signInFirst('FAVOURITES', { showFavourites: true });
    if (outcome !== 'signed in') return;
    await listCore.refresh();
    if (isFavourite(product)) return;
  }
  const { success, message } = await listCore.setFavourite(product, !isFavourite(product), page);
  if (!success && message) AlertHelper.error({ message });
}
