import { NotificationsActions } from '@/features/inbox/state/NotificationsActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import { isForeground, type StateChange } from './StateChange';

/** Counts unread messages again when the shopper returns. */
export function countMessages(change: StateChange): void {
  if (isForeground(change))
    StoreProviderService.getStore().dispatch(NotificationsActions.getNotificationsCount());
}
