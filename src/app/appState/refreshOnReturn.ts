import { CartActions } from '@/features/cart/state/CartActions';
import { NotificationsActions } from '@/features/inbox/state/NotificationsActions';
import { dispatch } from '@/store/dispatch';
import { isForeground, type StateChange } from './StateChange';

/** Counts unread messages again, and reads the basket, which another phone of the shopper may have changed. */
export function refreshOnReturn(change: StateChange): void {
  if (!isForeground(change)) return;
  dispatch(NotificationsActions.getNotificationsCount());
  dispatch(CartActions.markCartDirty(true));
}
