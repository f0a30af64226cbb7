import { createReducer } from '@reduxjs/toolkit';

export const initialCartState = {};

export const cartReducer = createReducer(initialCartState, () => {});
