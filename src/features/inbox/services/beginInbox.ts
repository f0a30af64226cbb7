import { StoreProviderService } from '@/store/StoreProviderService';
import { NotificationsActions } from '../state/NotificationsActions';
import { followPermission } from './messagesMayCome';

/** With the home page: how many messages are new, and who may send further ones. */
export async function beginInbox(): Promise<void> {
  StoreProviderService.getStore().dispatch(NotificationsActions.getNotificationsCount());
  await followPermission();
}
