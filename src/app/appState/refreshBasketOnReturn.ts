import { CartActions } from '@/features/cart/state/CartActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import { isForeground, type StateChange } from './StateChange';

/** Reads the basket again after a pause, because another phone of the shopper may have changed it. */
export function refreshBasketOnReturn(change: StateChange): void {
  if (isForeground(change)) StoreProviderService.getStore().dispatch(CartActions.markCartDirty(true));
}
