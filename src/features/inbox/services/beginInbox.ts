import { StoreProviderService } from '@/store/StoreProviderService';
import { NotificationsActions } from '../state/NotificationsActions';
import { followPermission } from './messagesMayCome';

/** Loads the number of new messages with the home page, and who may send more. */
export async function beginInbox(): Promise<void> {
  StoreProviderService.getStore().dispatch(NotificationsActions.getNotificationsCount());
  await followPermission();
}
