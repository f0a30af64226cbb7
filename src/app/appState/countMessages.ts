import { NotificationsActions } from '@/features/inbox/state/NotificationsActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import { isForeground, type StateChange } from './StateChange';

/** Some may have come while the app lay in the background. */
export function countMessages(change: StateChange): void {
  if (isForeground(change))
    StoreProviderService.getStore().dispatch(NotificationsActions.getNotificationsCount());
}
