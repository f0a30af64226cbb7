import type { RequestCallback } from '@/store/request';
import { requestAction } from '@/store/requestAction';

/** A message as the store holds it, with the kit that it came from. */
export interface StoredMessage {
  isEngagement: boolean;
  json: Record<string, unknown>;
}

const PREFIX = 'NOTIFICATIONS/';

export const NotificationsActions = {
  getNotifications: requestAction<void, StoredMessage[]>(`${PREFIX}FETCH_NOTIFICATIONS`),
  getNotificationsCount: requestAction<void, number>(`${PREFIX}FETCH_NOTIFICATIONS_COUNT`),
  /** Asks whether messages may come to this phone. */
  getNotificationsEnableStatus: requestAction<{ callback?: RequestCallback } | undefined, boolean>(
    `${PREFIX}FETCH_NOTIFICATIONS_ENABLE`,
  ),
};
