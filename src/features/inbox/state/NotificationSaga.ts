/*
 * Connects the inbox actions with the services that answer them. Each worker wraps one service
 * call in a request, and the watcher decides which actions start it. Messages leave here as plain
 * data with a mark of their kit, from which the selector builds the models again.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { writeModel } from '@/models/model';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { BloomreachNotifications } from '../models/BloomreachNotifications';
import { NotificationManager } from '../services/NotificationManager';
import { type InboxMessage, NotificationRepository } from '../services/NotificationRepository';
import { NotificationsActions, type StoredMessage } from './NotificationsActions';

/**
 * Cuts the list but not the unread count: with a maximum of 20 and 35 unread messages, 20 are
 * listed and 35 are counted.
 */
const limitMessages = (messages: InboxMessage[]): InboxMessage[] =>
  isHybris && !ConfigHelper.shouldShowAllInbox()
    ? messages.slice(0, ConfigHelper.getMaxNotificationsCount())
    : messages;

/**
 * The class is lost in plain data, so it must be noted beside it.
 */
const serializeMessage = (message: InboxMessage): StoredMessage => ({
  isEngagement: message instanceof BloomreachNotifications,
  json: writeModel(message),
});

const getNotifications = request(NotificationsActions.getNotifications, {
  call: async () => limitMessages(await NotificationRepository.getNotifications()).map(serializeMessage),
});

const getCount = request(NotificationsActions.getNotificationsCount, {
  call: NotificationRepository.getNotificationsUnReadCount,
});

const getPermission = request(NotificationsActions.getNotificationsEnableStatus, {
  isPublic: true,
  call: async () => (await NotificationManager.getPermissionSubscriptionState()).notificationsEnabled,
  // syncPushPermission waits for an object with this "status" key.
  resultData: (status) => ({ status }),
});

export function* watchNotifications(): Generator {
  yield takeLatest(NotificationsActions.getNotifications, getNotifications);
  // The kits need the profile to know whose messages to load.
  yield takeLatest(
    [NotificationsActions.getNotificationsCount, UserActions.fetchUserProfile.done],
    getCount as () => Generator,
  );
  // Every request runs to its end, since its sender may be waiting for the callback. With
  // takeLatest, a second request would cancel the first.
  yield takeEvery(NotificationsActions.getNotificationsEnableStatus, getPermission);
}
