import type { RequestCallback } from '@/store/request';

const PREFIX = 'NOTIFICATIONS/';

/** A message as the store holds it, with the kit that it came from. */
export interface StoredMessage {
  isEngagement: boolean;
  json: Record<string, unknown>;
}

export const NotificationsActionTypes = {
  FETCH_NOTIFICATIONS: `${PREFIX}FETCH_NOTIFICATIONS`,
  FETCH_NOTIFICATIONS_SUCCESS: `${PREFIX}FETCH_NOTIFICATIONS_SUCCESS`,
  FETCH_NOTIFICATIONS_FAILURE: `${PREFIX}FETCH_NOTIFICATIONS_FAILURE`,
  FETCH_NOTIFICATIONS_COUNT: `${PREFIX}FETCH_NOTIFICATIONS_COUNT`,
  FETCH_NOTIFICATIONS_COUNT_SUCCESS: `${PREFIX}FETCH_NOTIFICATIONS_COUNT_SUCCESS`,
  FETCH_NOTIFICATIONS_COUNT_FAILURE: `${PREFIX}FETCH_NOTIFICATIONS_COUNT_FAILURE`,
  FETCH_NOTIFICATIONS_ENABLE: `${PREFIX}FETCH_NOTIFICATIONS_ENABLE`,
  FETCH_NOTIFICATIONS_ENABLE_SUCCESS: `${PREFIX}FETCH_NOTIFICATIONS_ENABLE_SUCCESS`,
  FETCH_NOTIFICATIONS_ENABLE_FAILURE: `${PREFIX}FETCH_NOTIFICATIONS_ENABLE_FAILURE`,
} as const;

const Types = NotificationsActionTypes;

export const NotificationsActions = {
  getNotifications: () => ({ type: Types.FETCH_NOTIFICATIONS }),
  getNotificationsSuccess: (payload: StoredMessage[]) => ({
    type: Types.FETCH_NOTIFICATIONS_SUCCESS,
    payload,
  }),
  getNotificationsFailure: (error: string) => ({ type: Types.FETCH_NOTIFICATIONS_FAILURE, error }),

  getNotificationsCount: () => ({ type: Types.FETCH_NOTIFICATIONS_COUNT }),
  getNotificationsCountSuccess: (payload: number) => ({
    type: Types.FETCH_NOTIFICATIONS_COUNT_SUCCESS,
    payload,
  }),
  getNotificationsCountFailure: (error: string) => ({ type: Types.FETCH_NOTIFICATIONS_COUNT_FAILURE, error }),

  /** Asks whether messages may come to this phone. */
  getNotificationsEnableStatus: (payload: { callback?: RequestCallback } = {}) => ({
    type: Types.FETCH_NOTIFICATIONS_ENABLE,
    payload,
  }),
  getNotificationsEnableStatusSuccess: (payload: boolean) => ({
    type: Types.FETCH_NOTIFICATIONS_ENABLE_SUCCESS,
    payload,
  }),
  getNotificationsEnableStatusFailure: (error: string) => ({
    type: Types.FETCH_NOTIFICATIONS_ENABLE_FAILURE,
    error,
  }),
};
