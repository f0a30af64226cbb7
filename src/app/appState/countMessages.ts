import { NotificationsActions } from '@/features/inbox/state/NotificationsActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import { isForeground, type StateChange } from './StateChange';

/** Counts unread messages again after a return: new ones may have come meanwhile. */
export function countMessages(change: StateChange): void {
  if (isForeground(change))
    StoreProviderService.getStore().dispatch(NotificationsActions.getNotificationsCount());
}
