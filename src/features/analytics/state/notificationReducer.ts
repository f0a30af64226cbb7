import { createReducer } from '@reduxjs/toolkit';

export const initialNotificationState = {};

export const notificationReducer = createReducer(initialNotificationState, () => {});
