import { createReducer } from '@reduxjs/toolkit';

export const initialOrderState = {};

export const orderReducer = createReducer(initialOrderState, () => {});
