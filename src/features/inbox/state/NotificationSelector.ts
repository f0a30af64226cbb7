/*
 * Reads the inbox part of the store, and turns stored messages back into models of the class that
 * their kit mark names. The models are built anew only when the stored list changes, so repeated
 * reads return the same array.
 */
import { createSelector } from '@reduxjs/toolkit';
import { readModel } from '@/models/model';
import { BloomreachNotifications } from '../models/BloomreachNotifications';
import { Notifications } from '../models/Notifications';
import type { InboxMessage } from '../services/NotificationRepository';
import type { NotificationState } from './notificationReducer';

interface State {
  notification: NotificationState;
}

/**
 * A list that was never loaded stays null, which keeps it distinct from an empty inbox.
 */
export const NotificationSelector = {
  getNotificationsState: createSelector(
    ({ notification }: State) => notification.notifications,
    (list): InboxMessage[] | null =>
      list?.map(({ isEngagement, json }) =>
        isEngagement ? readModel(BloomreachNotifications, json) : readModel(Notifications, json),
      ) ?? null,
  ),
  getNotificationErrorState: ({ notification }: State) => notification.error.notifications,
  getNotificationCountState: ({ notification }: State) => notification.unReadCount,
  getNotificationEnable: ({ notification }: State) => notification.isEnable,
};
