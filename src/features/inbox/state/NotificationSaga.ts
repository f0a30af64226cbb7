import { takeEvery, takeLatest } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActionTypes } from '@/features/session/state/UserActionTypes';
import { ObjectMapper } from '@/models/ObjectMapper';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { BloomreachNotifications } from '../models/BloomreachNotifications';
import { NotificationManager } from '../services/NotificationManager';
import { type InboxMessage, NotificationRepository } from '../services/NotificationRepository';
import {
  NotificationsActions,
  type StoredMessage,
  NotificationsActionTypes as Types,
} from './NotificationsActions';

const shown = (messages: InboxMessage[]): InboxMessage[] =>
  isHybris && !ConfigHelper.shouldShowAllInbox()
    ? messages.slice(0, ConfigHelper.getMaxNotificationsCount())
    : messages;

const stored = (message: InboxMessage): StoredMessage => ({
  isEngagement: message instanceof BloomreachNotifications,
  json: ObjectMapper.serialize(message),
});

const getNotifications = request({
  name: 'The inbox',
  call: async () => shown(await NotificationRepository.getNotifications()),
  success: (messages) => NotificationsActions.getNotificationsSuccess(messages.map(stored)),
  failure: NotificationsActions.getNotificationsFailure,
});

const getCount = request({
  name: 'The number of unread messages',
  call: NotificationRepository.getNotificationsUnReadCount,
  success: NotificationsActions.getNotificationsCountSuccess,
  failure: NotificationsActions.getNotificationsCountFailure,
});

const getPermission = request({
  name: 'Whether messages may come',
  isPublic: true,
  call: async () => (await NotificationManager.getPermissionSubscriptionState()).notificationsEnabled,
  success: NotificationsActions.getNotificationsEnableStatusSuccess,
  failure: NotificationsActions.getNotificationsEnableStatusFailure,
  answer: (status) => ({ status }),
});

export function* watchNotifications(): Generator {
  yield takeLatest(Types.FETCH_NOTIFICATIONS, getNotifications);
  // The kits need the profile to know whose messages to load.
  yield takeLatest(
    [Types.FETCH_NOTIFICATIONS_COUNT, UserActionTypes.USER.FETCH_USER_PROFILE_SUCCESS],
    getCount,
  );
  yield takeEvery(Types.FETCH_NOTIFICATIONS_ENABLE, getPermission);
}
