import { createReducer } from '@reduxjs/toolkit';

export const initialUserState = {};

export const userReducer = createReducer(initialUserState, () => {});
