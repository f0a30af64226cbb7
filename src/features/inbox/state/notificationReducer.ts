/*
 * Holds the inbox messages, the unread count and whether messages may come to this phone. The
 * answers of three requests are each kept under the field that is named beside the action, and
 * resetting the user clears all but the permission.
 */
import { createReducer } from '@reduxjs/toolkit';
import { CommonActions } from '@/store/CommonActions';
import { keepResponses } from '@/store/requestAction';
import { NotificationsActions, type StoredMessage } from './NotificationsActions';

export interface NotificationState {
  /** Null until they have been loaded once. */
  notifications: StoredMessage[] | null;
  /**
   * Comes from a request of its own, so it can briefly disagree with the list.
   */
  unReadCount: number;
  isEnable: boolean;
  loaders: { notifications?: boolean; isEnable?: boolean };
  error: { notifications?: string };
}

const initialNotificationState: NotificationState = {
  notifications: null,
  unReadCount: 0,
  isEnable: false,
  loaders: {},
  error: {},
};

export const notificationReducer = createReducer(initialNotificationState, (builder) => {
  keepResponses(builder, {
    notifications: NotificationsActions.getNotifications,
    unReadCount: NotificationsActions.getNotificationsCount,
    isEnable: NotificationsActions.getNotificationsEnableStatus,
  });
  // Permission for messages belongs to the phone, so it survives a sign-out.
  builder.addCase(CommonActions.resetUserState, ({ isEnable }) => ({
    ...initialNotificationState,
    isEnable,
  }));
});
