import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { CommonActionTypes } from '@/store/CommonActions';
import { type StoredMessage, NotificationsActionTypes as Types } from './NotificationsActions';

export interface NotificationState {
  /** Null until they have been loaded once. */
  notifications: StoredMessage[] | null;
  unReadCount: number;
  isEnable: boolean;
  loaders: { notifications: boolean; isEnable: boolean };
  error: { notifications: string | null };
}

const initialNotificationState: NotificationState = {
  notifications: null,
  unReadCount: 0,
  isEnable: false,
  loaders: { notifications: false, isEnable: false },
  error: { notifications: null },
};

interface Outcome<Payload> extends UnknownAction {
  payload: Payload;
}
interface Failure extends UnknownAction {
  error: string;
}

export const notificationReducer = createReducer(initialNotificationState, (builder) => {
  builder
    .addCase(Types.FETCH_NOTIFICATIONS, ({ loaders, error }) => {
      loaders.notifications = true;
      error.notifications = null;
    })
    .addCase<string, Outcome<StoredMessage[]>>(Types.FETCH_NOTIFICATIONS_SUCCESS, (state, { payload }) => {
      state.notifications = payload;
      state.loaders.notifications = false;
    })
    .addCase<string, Failure>(Types.FETCH_NOTIFICATIONS_FAILURE, (state, { error }) => {
      state.error.notifications = error;
      state.loaders.notifications = false;
    })
    .addCase<string, Outcome<number>>(Types.FETCH_NOTIFICATIONS_COUNT_SUCCESS, (state, { payload }) => {
      state.unReadCount = payload;
    })
    .addCase(Types.FETCH_NOTIFICATIONS_ENABLE, ({ loaders }) => {
      loaders.isEnable = true;
    })
    .addCase<string, Outcome<boolean>>(Types.FETCH_NOTIFICATIONS_ENABLE_SUCCESS, (state, { payload }) => {
      state.isEnable = payload;
      state.loaders.isEnable = false;
    })
    .addCase(Types.FETCH_NOTIFICATIONS_ENABLE_FAILURE, ({ loaders }) => {
      loaders.isEnable = false;
    })
    // Permission for messages belongs to the phone, so it survives a sign-out.
    .addCase(CommonActionTypes.RESET_USER_STATE, ({ isEnable }) => ({
      ...initialNotificationState,
      isEnable,
    }));
});
