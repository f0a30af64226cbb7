import { dispatch } from '@/store/dispatch';
import { NotificationsActions } from '../state/NotificationsActions';
import { syncPushPermission } from './messagesMayCome';

/** Loads the number of new messages with the home page, and reports whether messages are allowed. */
export async function beginInbox(): Promise<void> {
  dispatch(NotificationsActions.getNotificationsCount());
  await syncPushPermission();
}
