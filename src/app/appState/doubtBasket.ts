import { CartActions } from '@/features/cart/state/CartActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import { isForeground, type StateChange } from './StateChange';

/** While this phone lay aside, the shopper may have filled the basket on another one. */
export function doubtBasket(change: StateChange): void {
  if (isForeground(change)) StoreProviderService.getStore().dispatch(CartActions.markCartDirty(true));
}
